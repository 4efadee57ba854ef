#pragma once
// The exile maps. Players have their homes there, and send armies to other players or to treasures.
#include "Player.h"
#include "protocol/world/Exile.h"

void tellExile(Player& player);  // sends the player's home and armies to his client

// Protects a new player from attacks for some hours, or until he attacks somebody. The practice attack of the tutorial renews it.
struct NewcomersTruce {
  static constexpr int buff = 1004;
  DateTime Ends = DateTime::Now().AddSeconds(8 * 3600);

  bool holds() const { return DateTime::Now() < Ends; }
};

namespace exile {

inline constexpr int slotsOnMap = slotsPerExileMap;

CLS_ExileInfoSimple baseOf(Player& player);                             // creates the player's home if he has none
const OrderedMap<std::int32_t, std::int64_t>& guardOf(Player& player);  // generals who defend the player's fort
std::int32_t garrisonOf(Player& player);                                // number of soldiers in the player's fort
void moveAtRandom(Player& player);
// Notifies all other online players that the player's home has changed, so that their clients request the map again. Call it when
// he has joined or left a clan, and before he is deleted.
void refreshHome(Player& player);
void giveFort(Player& player);  // testers only: raises the player's fort by one level

struct Army {
  CLS_ExileInfoArmyAtt Info;
  std::int64_t Treasure{};
};
std::vector<Army>& armiesOf(Player& player);
void recall(Player& player, Army& army);
// Recalls armies that help a player outside their clan, or that attack or scout a player of their own clan. Call it when a player
// has joined or left a clan.
void followClans(World& world);

// Starts an army's march. To get `army` from a request, call armyOf().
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
bool seize(Player& player, const exile::Army& army);  // the army fights for its treasure; returns true if it wins
// Gives the treasure to the player who has held it longest. Skips players who can't win more treasures today.
void dig(Player& player, const exile::Army& army);
void leave(Player& player, const exile::Army& army);  // records how long the army has held its treasure

}  // namespace hunt
