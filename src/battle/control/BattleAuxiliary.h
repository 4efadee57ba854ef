#pragma once
// Applies damage, handles the player's taps on the field, and places armies that enter the field.
#include <glm/vec2.hpp>

#include "battle/control/battle_types.h"
#include "engine/world/ray.h"

class Bartizan;
class Formation;
struct GroupInfo;

namespace BattleAuxiliary {

// `src`: the attacker; null for a tower.
void DoAttackByHp(Formation* src, Formation& def, Battle::AttackResultType type, int hurt);
void doAttack(const Bartizan& att, Formation& def);
void DoAttackCitadel(Formation& att, int most);  // damages the enemy's camp by `most` HP, or by fewer if it has fewer left

void ArmyGoingFighting(GroupInfo& group, int armyIndex);  // places the army on the field; the first time, also creates its models

void tap(glm::vec2 pixels);                      // selects an army, or gives the selected army an order
void OnTargetRaycast(const world::RayHit& hit);  // handles a tap on an object of the field

}  // namespace BattleAuxiliary
