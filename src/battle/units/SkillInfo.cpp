#include "battle/units/SkillInfo.h"

#include "battle/units/SkillHurtEvent.h"
#include "engine/log.h"

std::unique_ptr<SkillInfo> SkillInfo::NewSkill(int) { return notBuilt("SkillInfo.NewSkill", std::unique_ptr<SkillInfo>()); }
SkillInfo::~SkillInfo() = default;
bool SkillInfo::IsAnger() const { return notBuilt("SkillInfo.IsAnger", false); }
bool SkillInfo::IsPassIve() const { return notBuilt("SkillInfo.IsPassIve", false); }
void SkillInfo::Play() { notBuilt("SkillInfo.Play"); }
void SkillInfo::Stop() { notBuilt("SkillInfo.Stop"); }
void SkillInfo::OnUpdate() { notBuilt("SkillInfo.OnUpdate"); }
void SkillInfo::OnLateUpdate() { notBuilt("SkillInfo.OnLateUpdate"); }
float SkillInfo::ProgressUse() const { return notBuilt("SkillInfo.ProgressUse", 0.f); }
