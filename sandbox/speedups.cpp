// Speed-ups: players pay to skip a waiting time, or shorten it with items from the bag.
#include "speedups.h"

#include <algorithm>

#include "answers.h"
#include "constants.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "fief.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Speedup.h"
#include "rules/prices.h"
#include "sciences.h"
#include "tables.h"
#include "wares.h"

namespace {

constexpr std::int32_t timeEffect = 31;  // ConfigItem::UseEffect of items that shorten a waiting time

rules::TimePrices pricesFor(const Player& player) {
  const auto& rights = player.privileges();
  return {table<ConfigTimeCost>(), rights.FreeBiuld, rights.FreeConscription, float(number(EGlobalId::一万资源花费元宝))};
}
// Ignores fractions of a second, as the client does. Otherwise the price could differ from the displayed one.
float minutes(std::int64_t milliseconds) { return float(milliseconds / 1000) / 60; }

Work& workOf(Player& player, ESpeedup kind, std::int32_t id) {
  auto& work = kind == ESpeedup::兵法   ? sciences::scienceOf(player, id).Research
               : kind == ESpeedup::募兵 ? fief::buildingAt(player, id).Training
                                        : fief::buildingAt(player, id).Growth;
  if (work.Running) return work;
  refuse(kind == ESpeedup::兵法   ? EProtocolResult::计策不在学习中
         : kind == ESpeedup::募兵 ? EProtocolResult::不在募兵中
                                  : EProtocolResult::建筑不在建造中);
}

// Finishes the work if its time is over. Sends no notification, because the answer to the request contains the result.
void finishIfDue(Player& player, ESpeedup kind, std::int32_t id) {
  if (kind == ESpeedup::兵法) sciences::finishResearchIfDue(player, sciences::scienceOf(player, id));
  else if (kind == ESpeedup::募兵) fief::finishTrainingIfDue(player, fief::buildingAt(player, id));
  else fief::finishUpgradeIfDue(player, fief::buildingAt(player, id));
}

std::int64_t priceFor(const Player& player, ESpeedup kind, const Work& work) {
  return pricesFor(player).priceToFinish(kind, minutes(work.left()));
}

void finish(Player& player, ESpeedup kind, std::int32_t id, std::int64_t price) {
  auto& work = workOf(player, kind, id);
  player.payGold(price);
  work.Done = DateTime::Now();
  finishIfDue(player, kind, id);
}
void finish(Player& player, ESpeedup kind, std::int32_t id) {
  finish(player, kind, id, priceFor(player, kind, workOf(player, kind, id)));
}

// Completes a building's upgrade at once. The player pays ingots for the remaining time. If the upgrade hasn't begun, he also
// pays its cost, and ingots replace the resources that he lacks.
void buildAtOnce(Player& player, Building& building) {
  const auto& config = fief::configOf(building);
  const bool begun = building.Growth.Running;
  if (!begun && !fief::canRise(config)) refuse(EProtocolResult::建筑升级已满级);
  if (!begun && player.base.Level < config.RoleLevel) refuse(EProtocolResult::封地建筑需求玩家等级不足);
  const auto left = begun ? building.Growth.left() : fief::secondsOf(player, config) * 1000LL;
  const auto ingots = pricesFor(player).ingotsToFinish(minutes(left), fief::describe(player, building), player.base);
  auto price = begun ? std::vector<CLS_AwardItem>() : fief::costOf(player, config);
  for (auto& part : price) part.Count = std::min(part.Count, player.owned(part));
  price.push_back({.Type = EAwardType::元宝, .Count = ingots});
  player.pay(price);
  building.Growth = {true, DateTime::Now(), DateTime::Now()};
  fief::finishUpgradeIfDue(player, building);
}

const Answers speedups{
    answer([](Player& player, const C2G_Player_SpeedupInfo& request) {
      const auto& work = workOf(player, ESpeedup(request.Type), request.Id);
      return G2C_Player_SpeedupInfo{work.left(), priceFor(player, ESpeedup(request.Type), work),
                                    wares::listed(player, timeEffect)};
    }),

    answer([](Player& player, const C2G_Player_SpeedupBuy& request) {
      wares::buy(player, request.Id, request.Amount);
      return G2C_Player_SpeedupBuy{wares::listed(player, timeEffect)};
    }),

    answer([](Player& player, const C2G_Player_Speedup& request) {
      const auto kind = ESpeedup(request.Type);
      auto& work = workOf(player, kind, request.Id);
      const auto saved = double(wares::use(player, timeEffect, request.Items));
      for (auto* time : {&work.Begun, &work.Done}) *time = time->AddMilliseconds(-saved);  // as if the work had begun earlier
      finishIfDue(player, kind, request.Id);
      G2C_Player_Speedup reply{.Type = request.Type,
                               .ListItem = wares::listed(player, timeEffect),
                               .EndMs = work.left(),
                               .CompleteNeed = priceFor(player, kind, work)};
      if (kind == ESpeedup::兵法) {
        reply.ScienceInfo = sciences::describe(player, sciences::scienceOf(player, request.Id));
      } else {
        const auto& building = fief::buildingAt(player, request.Id);
        reply.Building = fief::describe(player, building);
        reply.RecruitInfo = reply.Building.RecruitInfo;
      }
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_SpeedupComplete& request) {
      if (request.SpeedupType == ESpeedupType::立即完成) buildAtOnce(player, fief::buildingAt(player, request.Id));
      else finish(player, ESpeedup::建筑, request.Id);
      return G2C_BuildingPlayer_SpeedupComplete{fief::describe(player, fief::buildingAt(player, request.Id))};
    }),
    answer([](Player& player, const C2G_Recruit_Speedup& request) {
      const auto& barracks = fief::buildingAt(player, request.Id);
      // The client sends a count if the player starts the training and skips it at once. The player then pays for the whole
      // training time, because the client has shown him this price.
      const bool ordered = request.Count > 0;
      const auto minutes = rules::minutesToTrain(barracks.Recruits, fief::configOf(barracks).Yield);
      finish(player, ESpeedup::募兵, request.Id,
             ordered ? pricesFor(player).priceToRecruit(minutes) : priceFor(player, ESpeedup::募兵, barracks.Training));
      return G2C_Recruit_Speedup{request.Id, fief::recruitsOf(barracks)};
    }),
    answer([](Player& player, const C2G_Science_Fast& request) {
      finish(player, ESpeedup::兵法, request.Id);
      return G2C_Science_Fast{sciences::describe(player, sciences::scienceOf(player, request.Id))};
    }),
};

}  // namespace

std::int64_t goldToSkip(std::int64_t milliseconds) {
  return rules::TimePrices{.ranges = table<ConfigTimeCost>()}.goldForTime(minutes(milliseconds));
}
