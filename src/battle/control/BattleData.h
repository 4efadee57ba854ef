#pragma once
// Constants and helpers for all parts of a battle.
#include <glm/vec3.hpp>
#include <string>

class Node;

namespace BattleData {

inline constexpr int gInvalid = 255;
inline int gMaxAnger = 0;  // maximum anger of an army

std::string gSoldierTypeIcon(int job);                 // returns the name of the sprite for a troop type
std::string TransTimeSecondIntToString(float second);  // minutes and seconds, such as "02:05"

void UpdateHpItem(Node& item, glm::vec3 point);  // places an HP bar over a point of the field

}  // namespace BattleData
