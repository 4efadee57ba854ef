#pragma once
// What all of a battle looks up.
#include <glm/vec3.hpp>
#include <string>

class Node;

namespace BattleData {

inline constexpr int gInvalid = 255;
inline int gMaxAnger = 0;  // of each army

std::string gSoldierTypeIcon(int job);                 // a sprite
std::string TransTimeSecondIntToString(float second);  // "02:05"

void UpdateHpItem(Node& item, glm::vec3 point);  // places it over a point of the field

}  // namespace BattleData
