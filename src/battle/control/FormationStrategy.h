#pragma once
// Formulas for the damage and the healing of skills.
#include "battle/control/battle_types.h"

class Formation;
class SkillInfo;

namespace FormationStrategy {

// Calculates the damage or healing of a skill. The returned type is None if the skill does neither. A hotfix (a script that
// replaces this function) can return the type Discard; then the skill hits neither this target nor the remaining ones.
HurtInfo GetHurtBySkill(Formation& src, const SkillInfo& useSkill, Formation& target);
HurtInfo GetHurtToCity(Formation& src, const SkillInfo& useSkill);
int GetReflexHurt(const Formation& other, int hurt);

// Returns a factor for the damage that `src` deals. It is higher if the side of `src` has much more combat power than the enemy.
// `target` is null for buildings.
float GetPowerNum(const Formation& src, const Formation* target);

}  // namespace FormationStrategy
