#pragma once
// A skill that a talent brings, and from when on.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

class SolTalentAttributeSkill : public UIBase {
public:
  // `unlockLv`: the stage of awakening that brings it; -1: it is there from the start. Without a skill the row hides.
  void SetProTalentAttri(std::int32_t skillLV, PointerCallback clickEnt, std::int32_t unlockLv, std::int32_t skillId);
  std::int32_t GetSkillId() const { return SkillId; }
  std::int32_t GetSkillLv() const { return SkillLv; }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_SkillFrame{this, "Img_SkillFrame"}, Img_SkillIcon{this, "Img_SkillIcon"};
  Text Txt_SkillUnlockingConditions{this, "Txt_SkillUnlockingConditions"};

  std::int32_t SkillId = 0, SkillLv = 0;
  PointerAction ClickWarSkill;
};
