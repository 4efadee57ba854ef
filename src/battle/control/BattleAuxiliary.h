#pragma once
// Hits as they land, taps on the field, and armies as they enter it.
#include <glm/vec2.hpp>

#include "battle/control/battle_types.h"
#include "engine/world/ray.h"

class Bartizan;
class Formation;
struct GroupInfo;

namespace BattleAuxiliary {

void DoAttackByHp(Formation* src, Formation& def, Battle::AttackResultType type,
                  int hurt);  // `src` is who did it, for the log of harm
void doAttack(const Bartizan& att, Formation& def);
void DoAttackCitadel(Formation& att, int most);  // never more than the camp has left

void ArmyGoingFighting(GroupInfo& group, int armyIndex);  // its figures take their places

void tap(glm::vec2 pixels);                      // of the player: selects an army, or tells the selected one where to go
void OnTargetRaycast(const world::RayHit& hit);  // what he tapped in the world

}  // namespace BattleAuxiliary
