#pragma once
// Formulas for what a skill does to a target.
#include "battle/control/battle_types.h"

class Formation;
class SkillInfo;

namespace FormationStrategy {

// Returns Discard if the formula can't be used with these armies.
HurtInfo GetHurtBySkill(Formation& src, const SkillInfo& useSkill, Formation& target);
HurtInfo GetHurtToCity(Formation& src, const SkillInfo& useSkill);
int GetReflexHurt(const Formation& other, int hurt);

// Returns the factor by which the stronger side deals more damage. `target` is null for a wall.
float GetPowerNum(const Formation& src, const Formation* target);

}  // namespace FormationStrategy
