// Time can be bought: with speed-ups from the bag, or with gold for all that is left.
#include "speedups.h"

#include <algorithm>
#include <cmath>

#include "answers.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "fief.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Speedup.h"
#include "sciences.h"
#include "tables.h"
#include "wares.h"

namespace {

constexpr std::int32_t timeEffect = 31;  // of the items that save time

// Each range of minutes has a price at its beginning, and one for each further minute.
std::int64_t timeCost(std::int64_t milliseconds, double ConfigTimeCost::*beginning, double ConfigTimeCost::*further) {
  const double minutes = std::ceil(double(milliseconds) / 60'000);
  double price = 0;
  for (const auto& range : table<ConfigTimeCost>())
    if (range.Id < minutes) price = range.*beginning + (minutes - range.Id) * (range.*further);
  return std::int64_t(std::ceil(price));
}
std::int64_t ingotsFor(std::int64_t milliseconds) {
  return timeCost(milliseconds, &ConfigTimeCost::QuickCount, &ConfigTimeCost::Price);
}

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

// The last minutes are free.
std::int64_t priceFor(const Player& player, ESpeedup kind, const Work& work) {
  const auto& rights = *row<ConfigVipPrivilege>(player.base.VipLevel);
  const auto free = kind == ESpeedup::兵法 ? 0 : kind == ESpeedup::募兵 ? rights.FreeConscription : rights.FreeBiuld;
  if (work.left() <= free) return 0;
  return kind == ESpeedup::募兵 ? ingotsFor(work.left()) : priceOf(work.left());  // soldiers: as many coins as others take ingots
}

void finish(Player& player, ESpeedup kind, std::int32_t id) {
  auto& work = workOf(player, kind, id);
  player.payGold(priceFor(player, kind, work));
  work.Done = DateTime::Now();
  end(player, kind, id);
}

// In ingots: the time, and the resources that are lacking for what hasn't begun.
void buildAtOnce(Player& player, Building& building) {
  std::int64_t lacking = 0;
  const auto timePrice = [&](std::int64_t left) {
    return left > row<ConfigVipPrivilege>(player.base.VipLevel)->FreeBiuld ? ingotsFor(left) : 0;
  };
  if (!building.Growth.Running) {
    const auto& config = fief::configOf(building);
    if (!config.CanUp) refuse(EProtocolResult::建筑升级已满级);
    if (player.base.Level < config.RoleLevel) refuse(EProtocolResult::封地建筑需求玩家等级不足);
    auto price = fief::costOf(player, config);
    for (auto& part : price) {
      const auto owned = std::min(part.Count, player.owned(part));
      lacking += std::exchange(part.Count, owned) - owned;
    }
    const auto forResources = std::int64_t(std::ceil(double(lacking) * number(EGlobalId::一万资源花费元宝) / 10'000));
    price.push_back({.Type = EAwardType::元宝, .Count = forResources + timePrice(fief::secondsOf(player, config) * 1000LL)});
    player.pay(price);
  } else {
    player.pay({{.Type = EAwardType::元宝, .Count = timePrice(building.Growth.left())}});
  }
  building.Growth = {true, DateTime::Now(), DateTime::Now()};
  fief::grows(player, building);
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
      for (auto* time : {&work.Begun, &work.Done}) *time = time->AddMilliseconds(-saved);  // it has come so much further
      end(player, kind, request.Id);
      G2C_Player_Speedup reply{.Type = request.Type,
                               .ListItem = wares::listed(player, timeEffect),
                               .EndMs = work.left(),
                               .CompleteNeed = priceFor(player, kind, work)};
      if (kind == ESpeedup::兵法) {
        reply.ScienceInfo = sciences::tell(player, sciences::scienceOf(player, request.Id));
      } else {
        const auto& building = fief::buildingAt(player, request.Id);
        reply.Building = fief::tell(player, building);
        reply.RecruitInfo = reply.Building.RecruitInfo;
      }
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_SpeedupComplete& request) {
      if (request.SpeedupType == ESpeedupType::立即完成) buildAtOnce(player, fief::buildingAt(player, request.Id));
      else finish(player, ESpeedup::建筑, request.Id);
      return G2C_BuildingPlayer_SpeedupComplete{fief::tell(player, fief::buildingAt(player, request.Id))};
    }),
    answer([](Player& player, const C2G_Recruit_Speedup& request) {
      finish(player, ESpeedup::募兵, request.Id);
      return G2C_Recruit_Speedup{request.Id, fief::recruitsOf(fief::buildingAt(player, request.Id))};
    }),
    answer([](Player& player, const C2G_Science_Fast& request) {
      finish(player, ESpeedup::兵法, request.Id);
      return G2C_Science_Fast{sciences::tell(player, sciences::scienceOf(player, request.Id))};
    }),
};

}  // namespace

std::int64_t priceOf(std::int64_t milliseconds) {
  return timeCost(milliseconds, &ConfigTimeCost::GoldQuickCount, &ConfigTimeCost::GoldPrice);
}
