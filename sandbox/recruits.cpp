// The barracks train soldiers. This costs resources and time. The soldiers stay in the barracks until the player collects them.
#include <cmath>

#include "answers.h"
#include "constants.h"
#include "deeds.h"
#include "fief.h"
#include "protocol/economy/Recruit.h"
#include "rules/prices.h"
#include "rules/recruiting.h"
#include "tables.h"

namespace {

// Starts training in a barracks, reports its state, and ends the training when its time is up.
// Requests go through barracksAt(), which accepts only built barracks. Starting sets both Recruits
// and the timer, and the check in EverySecond later stops the timer through finishTrainingIfDue().
// Recruits stays above zero after that, which marks the soldiers as ready and blocks another
// start.
Building& barracksAt(Player& player, std::int32_t place) {
  auto& building = fief::buildingAt(player, place);
  if (!fief::troopTypeOf(building) || building.Level == 0) refuse(EProtocolResult::ID错误);
  return building;
}

// Returns the cost of training soldiers.
std::vector<CLS_AwardItem> costOf(EAwardType troopType, std::int32_t soldiers) {
  // The table starts with the infantry and follows the order of the enum, so troopType must be one
  // of the troop types.
  const auto& each = rules::soldierCosts.at(std::size_t(troopType) - std::size_t(EAwardType::步兵兵力));
  const auto all = [&](EAwardType resource, EGlobalId perSoldier) {
    // Rounds the total, not the cost of each soldier: 10 soldiers at 0.25 cost 3, not 0 or 10.
    return CLS_AwardItem{.Type = resource, .Count = std::llround(soldiers * decimal(perSoldier))};
  };
  return {all(EAwardType::粮草, each.food), all(EAwardType::木材, each.wood), all(EAwardType::铁矿, each.iron)};
}

const Answers recruits{
    answer([](Player& player, const C2G_Recruit_Info& request) {
      return G2C_Recruit_Info{.Id = request.Id, .RecruitInfo = fief::recruitsOf(barracksAt(player, request.Id))};
    }),

    answer([](Player& player, const C2G_Recruit_Start& request) {
      auto& barracks = barracksAt(player, request.Id);
      const auto& config = fief::configOf(barracks);
      const auto troopType = *fief::troopTypeOf(barracks);
      // Recruits is also positive during training, so this test must come first to give the right
      // error.
      if (barracks.Training.Running) refuse(EProtocolResult::正在募兵中);
      if (barracks.Recruits > 0) refuse(EProtocolResult::募兵已经完成);
      if (request.Count < 1) refuse(EProtocolResult::募兵数量过少);
      // The first limit is for one batch, the second for all soldiers of this type. With a
      // capacity of 1000 and 900 owned, 101 more are refused.
      if (request.Count > config.Recruit || player.owned({.Type = troopType}) + request.Count > config.Capacity)
        refuse(EProtocolResult::募兵数量过多);
      // Payment comes before any change, so a failed payment leaves the barracks idle.
      player.pay(costOf(troopType, request.Count));
      barracks.Recruits = request.Count;
      barracks.Training.begin(60.0 * rules::minutesToTrain(request.Count, config.Yield));  // the client shows the same time
      return G2C_Recruit_Start{request.Id, request.Count, fief::recruitsOf(barracks)};
    }),
};

const EverySecond training{[](Player& player) {
  for (auto& building : fief::buildingsOf(player))
    if (fief::finishTrainingIfDue(player, building))
      player.tell(G2C_Recruit_NotifyComplete{.Building = fief::describe(player, building)});
}};

}  // namespace

// An empty result means that the building isn't a barracks.
std::optional<EAwardType> fief::troopTypeOf(const Building& building) {
  switch (EBuildingType(building.Type)) {
    case EBuildingType::步兵营: return EAwardType::步兵兵力;
    case EBuildingType::骑兵营: return EAwardType::骑兵兵力;
    case EBuildingType::弓兵营: return EAwardType::弓兵兵力;
    default: return {};
  }
}

// Counts the whole batch as recruited when training ends, not when the player collects it.
// Recruits is left as it is.
bool fief::finishTrainingIfDue(Player& player, Building& barracks) {
  if (!barracks.Training.finishIfDue()) return false;
  did(player, Deed::SoldiersRecruited, barracks.Recruits, barracks.Type);
  return true;
}

CLS_RecruitInfo fief::recruitsOf(const Building& barracks) {
  // Running is tested first. Otherwise soldiers still in training would be reported as complete.
  const auto status = barracks.Training.Running ? ERecruitStatus::募兵中
                      : barracks.Recruits > 0   ? ERecruitStatus::募兵完成
                                                : ERecruitStatus::不在募兵;
  return {barracks.Place, std::uint8_t(status), barracks.Training.Begun, barracks.Training.Done};
}
