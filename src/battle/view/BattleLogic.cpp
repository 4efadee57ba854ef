#include "battle/view/BattleLogic.h"

#include "engine/log.h"

void BattleLogic::CreateSoldiers() { notBuilt("BattleLogic.CreateSoldiers"); }
void BattleLogic::PlayAim(const std::string&) { notBuilt("BattleLogic.PlayAim"); }
void BattleLogic::Move() { notBuilt("BattleLogic.Move"); }
void BattleLogic::NormalAttack() { notBuilt("BattleLogic.NormalAttack"); }
void BattleLogic::Hit() { notBuilt("BattleLogic.Hit"); }
void BattleLogic::ClearAct() { notBuilt("BattleLogic.ClearAct"); }
void BattleLogic::ClearTarget() { notBuilt("BattleLogic.ClearTarget"); }
void BattleLogic::NormalSkill(int, const std::vector<Formation*>&, std::function<void()>, SkillTriggerHandle) {
  notBuilt("BattleLogic.NormalSkill");
}
void BattleLogic::NormalSkill(int, Node&, std::function<void()>, SkillTriggerHandle) { notBuilt("BattleLogic.NormalSkill"); }
