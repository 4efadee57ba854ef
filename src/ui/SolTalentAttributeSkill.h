#pragma once
// A skill that a talent gives, and the stage that unlocks it.
#include "layouts/WarriorCard.h"
#include "ui/PointerCallback.h"

class SolTalentAttributeSkill : public layout::SolTalentAttributeSkill<> {
public:
  // `unlockLv` is the stage of awakening that unlocks the skill; -1: unlocked from the start. Without a skill, the row is hidden.
  void SetProTalentAttri(std::int32_t skillLV, PointerCallback clickEnt, std::int32_t unlockLv, std::int32_t skillId);
  std::int32_t GetSkillId() const { return SkillId; }
  std::int32_t GetSkillLv() const { return SkillLv; }

protected:
  void OnLoadedUIObj() override;

private:
  std::int32_t SkillId = 0, SkillLv = 0;
  PointerAction ClickWarSkill;
};
