#pragma once
// The formulas: what one use of a skill does to one target.
#include "battle/control/battle_types.h"

class Formation;
class SkillInfo;

namespace FormationStrategy {

// Discard where the formula makes no sense with these armies.
HurtInfo GetHurtBySkill(Formation& src, const SkillInfo& useSkill, Formation& target);
HurtInfo GetHurtToCity(Formation& src, const SkillInfo& useSkill);
int GetReflexHurt(const Formation& other, int hurt);

float GetPowerNum(const Formation& src,
                  const Formation* target);  // by how much the stronger side harms more; without a target: a wall

}  // namespace FormationStrategy
