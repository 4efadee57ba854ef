#include "battle/control/FormationStrategy.h"

#include "engine/log.h"

using Battle::AttackResultType;

HurtInfo FormationStrategy::GetHurtBySkill(Formation&, const SkillInfo&, Formation&) {
  return notBuilt("FormationStrategy.GetHurtBySkill", HurtInfo{AttackResultType::Discard});
}
HurtInfo FormationStrategy::GetHurtToCity(Formation&, const SkillInfo&) {
  return notBuilt("FormationStrategy.GetHurtToCity", HurtInfo{AttackResultType::Discard});
}
int FormationStrategy::GetReflexHurt(const Formation&, int) { return notBuilt("FormationStrategy.GetReflexHurt", 0); }
