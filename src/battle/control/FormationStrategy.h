#pragma once
// Formulas for what a skill does to a target.
#include "battle/control/battle_types.h"

class Formation;
class SkillInfo;

namespace FormationStrategy {

// Calculates the damage or healing of a skill. The type is None if the skill does neither. A hotfix can return the type Discard,
// which also cancels the hits on the remaining targets.
HurtInfo GetHurtBySkill(Formation& src, const SkillInfo& useSkill, Formation& target);
HurtInfo GetHurtToCity(Formation& src, const SkillInfo& useSkill);
int GetReflexHurt(const Formation& other, int hurt);

// Returns the factor by which the stronger side deals more damage. `target` is null for a wall.
float GetPowerNum(const Formation& src, const Formation* target);

}  // namespace FormationStrategy
