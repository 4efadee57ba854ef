// Rewards for being online. After each reward, the player must wait some time before he can claim the next one.
#include "answers.h"
#include "data/tables/events.h"
#include "protocol/activity/Sign.h"
#include "tables.h"

namespace {

const Answers onlineRewards{
    answer([](Player& player, const C2G_Sign_OnlineReward& request) {
      auto& taken = player.misc.OnlineRewardInfo;
      const auto* reward = row<ConfigOnLineReward>(request.ConfigId);
      if (!reward || request.ConfigId != taken.ConfigId + 1 || DateTime::Now() < taken.DtNextGet) refuse(EProtocolResult::失败);
      const auto awards = player.give(reward->Award);
      const auto* next = row<ConfigOnLineReward>(request.ConfigId + 1);
      taken = {.ConfigId = request.ConfigId, .DtNextGet = DateTime::Now().AddSeconds(next ? next->OnLineTime : 0)};
      return G2C_Sign_OnlineReward{.ConfigId = request.ConfigId, .ListAward = awards, .OnlineRewardInfo = taken};
    }),
};

}  // namespace
