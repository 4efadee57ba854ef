#include "battle/units/Formation.h"

#include "battle/units/BattleBuffInfo.h"
#include "battle/units/BuffExecut.h"
#include "battle/units/FormationState.h"
#include "engine/engine.h"
#include "engine/log.h"

Formation::Formation() = default;
Formation::~Formation() = default;

Formation& Formation::Initialization(GroupInfo& group) {
  auto& formation = engine().activeScene().addChild("Formation_").add<Formation>();
  formation.ID = group.ID;
  formation.mSolFormatInfo = &group.soldierFormation;
  return formation;
}
bool Formation::IsSelf() const { return notBuilt("Formation.IsSelf", false); }
glm::vec3 Formation::mFlockCenter() const { return notBuilt("Formation.mFlockCenter", glm::vec3(0)); }
void Formation::JoinTheFight(const std::vector<Node*>&) { notBuilt("Formation.JoinTheFight"); }
void Formation::AgainTheFight(Node*) { notBuilt("Formation.AgainTheFight"); }
void Formation::OnZero_HP() { notBuilt("Formation.OnZero_HP"); }
void Formation::Die() { notBuilt("Formation.Die"); }
void Formation::clear() { notBuilt("Formation.clear"); }
void Formation::SetFormationState(std::shared_ptr<FormationState>) { notBuilt("Formation.SetFormationState"); }
void Formation::SetIdle() { notBuilt("Formation.SetIdle"); }
void Formation::SetAwait() { notBuilt("Formation.SetAwait"); }
void Formation::SetFighting() { notBuilt("Formation.SetFighting"); }
void Formation::SetCitadel() { notBuilt("Formation.SetCitadel"); }
void Formation::SetMove() { notBuilt("Formation.SetMove"); }
void Formation::SetDel() { notBuilt("Formation.SetDel"); }
void Formation::Stop() { notBuilt("Formation.Stop"); }
void Formation::OnPauseGame() { notBuilt("Formation.OnPauseGame"); }
void Formation::OnResumeGame() { notBuilt("Formation.OnResumeGame"); }
void Formation::setTargetPos(Formation*, Bartizan*) { notBuilt("Formation.setTargetPos"); }
void Formation::SetCitadel(Node*) { notBuilt("Formation.SetCitadel"); }
void Formation::MandatoryPos(glm::vec3) { notBuilt("Formation.MandatoryPos"); }
glm::vec3 Formation::mTargetPos() const { return notBuilt("Formation.mTargetPos", glm::vec3(0)); }
Formation* Formation::FindNearTarget() const { return notBuilt("Formation.FindNearTarget", (Formation*)nullptr); }
void Formation::OnLoseedTarget_Formation() { notBuilt("Formation.OnLoseedTarget_Formation"); }
void Formation::LookAtTargetRotation(Node&) const { notBuilt("Formation.LookAtTargetRotation"); }
void Formation::CheckHPLoss() { notBuilt("Formation.CheckHPLoss"); }
void Formation::CheckHPAdd() { notBuilt("Formation.CheckHPAdd"); }
void Formation::AllSoldierToidle() { notBuilt("Formation.AllSoldierToidle"); }
void Formation::AllSoldierTomove() { notBuilt("Formation.AllSoldierTomove"); }
void Formation::AllSoldierToFindemove() { notBuilt("Formation.AllSoldierToFindemove"); }
void Formation::AllSoldierTolineDef() { notBuilt("Formation.AllSoldierTolineDef"); }
void Formation::eachSoldierTo(const std::function<std::shared_ptr<SoldierState>(Soldier&)>&, bool) {
  notBuilt("Formation.eachSoldierTo");
}
void Formation::AddAgner(int) { notBuilt("Formation.AddAgner"); }
void Formation::BuffJudgment(Formation*, const ConfigBuff&) { notBuilt("Formation.BuffJudgment"); }
void Formation::ThisGotAddBuff(int) { notBuilt("Formation.ThisGotAddBuff"); }
int Formation::BuffGain() const { return notBuilt("Formation.BuffGain", 0); }
int Formation::BuffReduction() const { return notBuilt("Formation.BuffReduction", 0); }
void Formation::buffEffect(const BattleBuffInfo&, bool) { notBuilt("Formation.buffEffect"); }
void Formation::ShowBuffEffectFollow(BattleBuffInfo&, const std::string&) { notBuilt("Formation.ShowBuffEffectFollow"); }
void Formation::RemoveBuffs(std::function<bool(const BattleBuffInfo&)>) { notBuilt("Formation.RemoveBuffs"); }
void Formation::RemoveAllRemoveUseful() { notBuilt("Formation.RemoveAllRemoveUseful"); }
void Formation::RemoveAllRemoveweak() { notBuilt("Formation.RemoveAllRemoveweak"); }
void Formation::RemoveAllBuff() { notBuilt("Formation.RemoveAllBuff"); }
void Formation::CheckSkillBuffs(Formation&, const SkillInfo&, const Formations&, const HurtInfo&) {
  notBuilt("Formation.CheckSkillBuffs");
}
void Formation::SetOneBuff(Formation&, const Formations&, int, BuffMountType) { notBuilt("Formation.SetOneBuff"); }
void Formation::SendBuff(const Formations&, int, BuffMountType) { notBuilt("Formation.SendBuff"); }
void Formation::SendDispelBuffByType(int) { notBuilt("Formation.SendDispelBuffByType"); }
void Formation::onLateUpdate() { notBuilt("Formation.onLateUpdate"); }
void Formation::AddSoldier(Node&, int) { notBuilt("Formation.AddSoldier"); }
void Formation::joinFrames() { notBuilt("Formation.joinFrames"); }
void Formation::OnUpdate() { notBuilt("Formation.OnUpdate"); }
void Formation::OnFixedUpdate() { notBuilt("Formation.OnFixedUpdate"); }
void Formation::BuffMonitor() { notBuilt("Formation.BuffMonitor"); }
