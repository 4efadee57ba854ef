#pragma once
// Creates generals and equipment, and calculates their attributes.
#include <cmath>

#include "Player.h"

namespace generals {

inline constexpr int soldiersPerPower = 5;  // number of soldiers that add 1 to the combat power

CLS_WarriorInfo* find(Player& player, std::int64_t id);  // null if the player has no such general
CLS_WarriorInfo& of(Player& player, std::int64_t id);    // refuses the request if the player has no such general
// Call it before generals are sold or used up. Refuses the request if one of them is locked, equipped or busy, or if the player
// has no other general who can fight.
void checkFree(Player& player, const std::vector<std::int64_t>& ids);

CLS_WarriorInfo make(std::int32_t configId);
CLS_EquipInfo makeEquip(std::int32_t configId);
CLS_EquipSuffix rollAffix();
void refresh(CLS_EquipInfo& piece);  // recalculates the piece's attributes and score
// Recalculates a general's attributes and power from his level, stars and equipment, and from his lord's bonuses.
void refresh(Player& lord, CLS_WarriorInfo& general);
// Cuts off an attribute's decimals, as the client does with the general's own values, so that their difference is his bonus.
// Values such as 860.9999 become 861.
inline float cutDecimals(float attribute) { return std::floor(attribute + 0.01f); }
void updateBonds(Player& lord);  // bond: a group of generals who get bonuses if the lord owns all of them
// Adds experience, unless the general has reached the highest level for his number of stars.
void teach(Player& lord, CLS_WarriorInfo& general, std::int64_t experience);

}  // namespace generals
