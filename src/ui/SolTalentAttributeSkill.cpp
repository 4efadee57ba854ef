/*
 * Fills a skill row, or hides it if there is no skill, and passes taps on the icon to the caller's
 * callback.
 */
#include "ui/SolTalentAttributeSkill.h"

#include "app/Util.h"
#include "data/tables/skills.h"

constexpr std::int32_t fullyAwake = 7;

void SolTalentAttributeSkill::OnLoadedUIObj() {
  // Registered once; the lambda looks up ClickWarSkill at each tap, so a refilled row uses its
  // newest callback.
  setOnClick([this](const ui::PointerEvent& event) { ClickWarSkill(event, node()); }, Img_SkillIcon);
}

void SolTalentAttributeSkill::SetProTalentAttri(std::int32_t skillLV, PointerCallback clickEnt, std::int32_t unlockLv,
                                                std::int32_t skillId) {
  node().setActive(skillId != 0);
  if (skillId == 0) return;
  SkillId = skillId;
  SkillLv = skillLV;
  ClickWarSkill = std::move(clickEnt);
  Txt_SkillUnlockingConditions.setActive(unlockLv != -1);
  // Stage 3 gives a plus sign and a text with the number 3; stage 7 or higher gives a fixed text.
  Txt_SkillUnlockingConditions.show(unlockLv < fullyAwake ? "+" + Util::StringFormat("LangIns_20190628_003", unlockLv)
                                                          : LanguageManager::GetTextByKey("LangIns_20190701_002"));
  Img_SkillFrame.show("ui_common_icon_di");
  if (const auto* skill = ConfigUtil::mConfigSkillData[skillId]) Img_SkillIcon.show(skill->Icon);
}
