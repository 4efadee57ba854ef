#include "battle/units/SkillManager.h"

#include "battle/units/SkillInfo.h"
#include "engine/log.h"

SkillManager::SkillManager(Formation&) {}

SkillInfo* SkillManager::GetSkillInfoById(int) const { return notBuilt("SkillManager.GetSkillInfoById", (SkillInfo*)nullptr); }
SkillInfo* SkillManager::GetAngerSkillInfo() const { return notBuilt("SkillManager.GetAngerSkillInfo", (SkillInfo*)nullptr); }
SkillInfo* SkillManager::GetDefultSkillInfo() const { return notBuilt("SkillManager.GetDefultSkillInfo", (SkillInfo*)nullptr); }
void SkillManager::UseSkill(int) { notBuilt("SkillManager.UseSkill"); }
void SkillManager::UseSkillCompel(int) { notBuilt("SkillManager.UseSkillCompel"); }
void SkillManager::UseSkillCompel(SkillInfo&) { notBuilt("SkillManager.UseSkillCompel"); }
void SkillManager::UseDefultSkill() { notBuilt("SkillManager.UseDefultSkill"); }
void SkillManager::StopSkill() { notBuilt("SkillManager.StopSkill"); }
void SkillManager::OnUpdate() { notBuilt("SkillManager.OnUpdate"); }
void SkillManager::OnLateUpdate() { notBuilt("SkillManager.OnLateUpdate"); }
void SkillManager::OnTrrigerHurt(Formation&, const SkillInfo&, Formation&, const HurtInfo&) {
  notBuilt("SkillManager.OnTrrigerHurt");
}
void SkillManager::OnSkill_Completed(SkillInfo&) { notBuilt("SkillManager.OnSkill_Completed"); }
void SkillManager::InitPassiveData() { notBuilt("SkillManager.InitPassiveData"); }
TempRollSkillData* SkillManager::FindPassiveAction(int, int) {
  return notBuilt("SkillManager.FindPassiveAction", (TempRollSkillData*)nullptr);
}
void SkillManager::RemovePassiveSkill(int) { notBuilt("SkillManager.RemovePassiveSkill"); }
