#pragma once
// The exile maps: where the players live, and their armies under way.
#include "Player.h"
#include "protocol/world/Exile.h"

void tellExile(Player& player);  // his place on the exile maps

// Nobody attacks a newcomer, unless he attacks others.
struct NewcomersTruce {
  static constexpr int buff = 1004;
  DateTime Ends = DateTime::Now().AddSeconds(8 * 3600);

  bool holds() const { return DateTime::Now() < Ends; }
};

namespace exile {

inline constexpr int slotsOnMap = 40;

CLS_ExileInfoSimple baseOf(Player& player);                             // who has none yet settles in his state
const OrderedMap<std::int32_t, std::int64_t>& guardOf(Player& player);  // the generals in his fort
void moveAtRandom(Player& player);
void showAnew(Player& player);  // to whoever looks at his map: he is gone for good, or in another clan
void giveFort(Player& player);  // for testers: a level of it, at once

struct Army {
  CLS_ExileInfoArmyAtt Info;
  std::int64_t Treasure{};
};
std::vector<Army>& armiesOf(Player& player);
void recall(Player& player, Army& army);
void followClans(World& world);  // who helps a lord of another clan by now, or attacks a fellow, marches home

// With what every request for a march says.
Army& setOut(Player& player, const CLS_ExileInfoArmyAtt& army);
template <class Request>
CLS_ExileInfoArmyAtt armyOf(const Request& request, EExileArmyState state) {
  CLS_ExileInfoArmyAtt army{.ArmyState = state,
                            .VectorMy = request.VectorMy,
                            .VectorMyExit = request.VectorMyExit,
                            .VectorOpp = request.VectorOpp,
                            .VectorOppEntry = request.VectorOppEntry};
  if constexpr (requires { request.DictWarriorUid; }) army.DictWarriorUid = request.DictWarriorUid;
  return army;
}

OrderedMap<std::int32_t, CLS_WarriorInfo> generalsOf(Player& player, const OrderedMap<std::int32_t, std::int64_t>& ids);
std::int32_t powerOf(const OrderedMap<std::int32_t, CLS_WarriorInfo>& generals);

}  // namespace exile

namespace hunt {

void keepOpen(Player& player);
bool seize(Player& player, const exile::Army& army);  // whether it has beaten the defenders
void dig(Player& player, const exile::Army& army);    // it has held its treasure long enough
void leave(Player& player, const exile::Army& army);  // or goes before

}  // namespace hunt
