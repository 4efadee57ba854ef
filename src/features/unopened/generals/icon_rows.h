#pragma once
// Icons for lists on screens that show a general. No screen uses them yet.
#include <optional>

#include "features/unopened/generals/TapRelay.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

class SolStars : public UIBase {
public:
  void SetStarsItem(bool bright) { Tran_BrightStars.setActive(bright); }

  Tran Tran_BrightStars{this, "Tran_BrightStars"};
};

// --- icons on the card of a general. The screen must set their images
struct SolGPDTalentAttributeEquip : UIBase {
  Image Img_PZkuang{this, "Img_PZkuang"}, Img_EquipIcon{this, "Img_EquipIcon"};
};
struct SolGPDTalentAttributeSkill : UIBase {
  Image Img_SkillIcon{this, "Img_SkillIcon"};
};
struct SolGPDTalentAttributeTalent : UIBase {
  Image Img_TalentIcon{this, "Img_TalentIcon"};
};

class SolStudySkillItem : public UIBase {  // a skill book in the player's bag
public:
  void SetStudySkillItem(const CLS_ItemInfo& skillItem, int indexData, PointerCallback clickEvent,
                         PointerCallback clickSkillIconEvent);

  CLS_ItemInfo SkillInfo;
  int IndexData = 0;
  Tran Tran_ChooseFrame{this, "Tran_ChooseFrame"};

private:
  Image Img_StudySkillItemIcon{this, "SkillFrame/Img_StudySkillItemIcon"};
  Text Txt_StudySkillItemName{this, "Txt_StudySkillItemName"}, Txt_StudySkillItemNum{this, "Txt_StudySkillItemNum"};
  TapRelay ClickStudySkillItem, ClickStudySkillIcon;

  void OnLoadedUIObj() override;
};

// --- synthesis, which combines generals. Taps on empty icons do nothing
class SolSynMateItem : public UIBase {
public:
  void SetSynMateItem(std::optional<CLS_WarriorInfo> warData, PointerCallback click = {});

  std::optional<CLS_WarriorInfo> WarData;

private:
  Tran Tran_AddSymbol{this, "Tran_AddSymbol"};
  Image Tran_SynMateIcon{this, "Tran_SynMateIcon"};
  TapRelay click_;

  void OnLoadedUIObj() override { click_.bind(*this, node()); }
};

class SolSyntPrevSkillItem : public UIBase {
public:
  void SetSynPrevSkill(PointerCallback clickSynPreSkill, std::optional<CLS_SkillInfo> skillData);

  std::optional<CLS_SkillInfo> SkillData;

private:
  Image Img_SynPrevFrame{this, "Img_SynPrevFrame"}, Img_SynPrevIcon{this, "Img_SynPrevIcon"};
  TapRelay click_;

  void OnLoadedUIObj() override { click_.bind(*this, node()); }
};
