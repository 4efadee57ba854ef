// Time can be bought: with speed-ups from the bag, or with gold for all that is left.
#include "speedups.h"

#include <algorithm>
#include <cmath>

#include "answers.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "fief.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Speedup.h"
#include "sciences.h"
#include "tables.h"
#include "wares.h"

namespace {

constexpr std::int32_t timeEffect = 31;  // of the items that save time

Work& workOf(Player& player, ESpeedup kind, std::int32_t id) {
  auto& work = kind == ESpeedup::兵法   ? sciences::scienceOf(player, id).Research
               : kind == ESpeedup::募兵 ? fief::buildingAt(player, id).Training
                                        : fief::buildingAt(player, id).Growth;
  if (work.Running) return work;
  refuse(kind == ESpeedup::兵法   ? EProtocolResult::计策不在学习中
         : kind == ESpeedup::募兵 ? EProtocolResult::不在募兵中
                                  : EProtocolResult::建筑不在建造中);
}

// What ends by it ends here: the answer tells of it, and no notice is needed.
void end(Player& player, ESpeedup kind, std::int32_t id) {
  if (kind == ESpeedup::兵法) sciences::learns(player, sciences::scienceOf(player, id));
  else if (kind == ESpeedup::募兵) fief::trains(player, fief::buildingAt(player, id));
  else fief::grows(player, fief::buildingAt(player, id));
}

// The last minutes are free, and ingots make up for what gold is lacking.
void finish(Player& player, ESpeedup kind, std::int32_t id) {
  auto& work = workOf(player, kind, id);
  const auto& rights = *row<ConfigVipPrivilege>(player.base.VipLevel);
  const auto free = kind == ESpeedup::兵法 ? 0 : kind == ESpeedup::募兵 ? rights.FreeConscription : rights.FreeBiuld;
  if (work.left() > free) {
    const auto price = priceOf(work), gold = std::min(price, player.base.Gold), rate = std::int64_t(number(EGlobalId::元宝转换金币比例));
    player.pay({{.Type = EAwardType::金币, .Count = gold}, {.Type = EAwardType::元宝, .Count = (price - gold + rate - 1) / rate}});
  }
  work.Done = DateTime::Now();
  end(player, kind, id);
}

const Answers speedups{
    answer([](Player& player, const C2G_Player_SpeedupInfo& request) {
      const auto& work = workOf(player, ESpeedup(request.Type), request.Id);
      return G2C_Player_SpeedupInfo{work.left(), priceOf(work), wares::listed(player, timeEffect)};
    }),

    answer([](Player& player, const C2G_Player_SpeedupBuy& request) {
      wares::buy(player, request.Id, request.Amount);
      return G2C_Player_SpeedupBuy{wares::listed(player, timeEffect)};
    }),

    answer([](Player& player, const C2G_Player_Speedup& request) {
      const auto kind = ESpeedup(request.Type);
      auto& work = workOf(player, kind, request.Id);
      work.Done = work.Done.AddMilliseconds(-double(wares::use(player, timeEffect, request.Items)));
      end(player, kind, request.Id);
      G2C_Player_Speedup reply{.Type = request.Type, .ListItem = wares::listed(player, timeEffect), .EndMs = work.left(), .CompleteNeed = priceOf(work)};
      if (kind == ESpeedup::兵法) {
        reply.ScienceInfo = sciences::tell(sciences::scienceOf(player, request.Id));
      } else {
        const auto& building = fief::buildingAt(player, request.Id);
        reply.Building = fief::tell(player, building);
        reply.RecruitInfo = reply.Building.RecruitInfo;
      }
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_SpeedupComplete& request) {
      finish(player, ESpeedup::建筑, request.Id);
      return G2C_BuildingPlayer_SpeedupComplete{fief::tell(player, fief::buildingAt(player, request.Id))};
    }),
    answer([](Player& player, const C2G_Recruit_Speedup& request) {
      finish(player, ESpeedup::募兵, request.Id);
      return G2C_Recruit_Speedup{request.Id, fief::recruitsOf(fief::buildingAt(player, request.Id))};
    }),
    answer([](Player& player, const C2G_Science_Fast& request) {
      finish(player, ESpeedup::兵法, request.Id);
      return G2C_Science_Fast{sciences::tell(sciences::scienceOf(player, request.Id))};
    }),
};

}  // namespace

// Each range of minutes has a price at its beginning, and one for each further minute.
std::int64_t priceOf(const Work& work) {
  const double minutes = std::ceil(double(work.left()) / 60'000);
  double price = 0;
  for (const auto& range : table<ConfigTimeCost>())
    if (range.Id < minutes) price = range.GoldQuickCount + (minutes - range.Id) * range.GoldPrice;
  return std::int64_t(std::ceil(price));
}
