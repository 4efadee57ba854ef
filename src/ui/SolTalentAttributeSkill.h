#pragma once
// Shows a general's skill. Can also show at which stage of awakening (an upgrade of the general) the skill is unlocked.
#include "layouts/WarriorCard.h"
#include "ui/PointerCallback.h"

class SolTalentAttributeSkill : public layout::SolTalentAttributeSkill<> {
public:
  // `unlockLv`: the stage of awakening that unlocks the skill, or -1 to show no stage. If `skillId` is 0, the row is hidden.
  void SetProTalentAttri(std::int32_t skillLV, PointerCallback clickEnt, std::int32_t unlockLv, std::int32_t skillId);
  std::int32_t GetSkillId() const { return SkillId; }
  std::int32_t GetSkillLv() const { return SkillLv; }

protected:
  void OnLoadedUIObj() override;

private:
  std::int32_t SkillId = 0, SkillLv = 0;
  PointerAction ClickWarSkill;
};
