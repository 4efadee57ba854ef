#pragma once
// All that is to be known of a general at a glance. A skill tells more when it is tapped.
#include "protocol/core/WarriorRecords.h"
#include "ui/Rows.h"
#include "ui/SolTalentAttributeSkill.h"
#include "ui/SolTrivaldWarriorStars.h"

class WarriorCard : public UIBase {
public:
  void show(const CLS_WarriorInfo& warrior, bool onMarket);

private:
  Image Img_WarHeadFrame{this, "Img_WarHeadFrame"}, Img_WarHeadIcon{this, "Img_WarHeadFrame/Img_WarHeadIcon"};
  Text Txt_WarName{this, "Txt_WarName"}, Txt_WarLv{this, "Txt_WarLv"};
  Image Img_WarProfessional{this, "Img_WarProfessional"};
  Text Txt_WarProfessional{this, "Txt_WarProfessional"};
  RowTemplate<SolTrivaldWarriorStars> Sol_TrivaldWarriorStars{this, "Tran_StarsHorGroup/Sol_TrivaldWarriorStars"};
  Text Txt_WarAtk{this, "Tran_Attributes/WarAtk/Txt_WarAtk"},
      Txt_WarSiegeCity{this, "Tran_Attributes/WarSiegeCity/Txt_WarSiegeCity"};
  Text Txt_WarDef{this, "Tran_Attributes/WarDef/Txt_WarDef"},
      Txt_WarStrategy{this, "Tran_Attributes/WarStrategy/Txt_WarStrategy"};
  Text Txt_WarHp{this, "Tran_Attributes/WarHp/Txt_WarHp"};
  Text Txt_SkillDes{this, "Txt_SkillDes"};
  RowTemplate<SolTalentAttributeSkill> Sol_TalentAttributeSkill{this, "Tran_Skill/Sol_TalentAttributeSkill"};

  Rows<SolTrivaldWarriorStars> stars_{Sol_TrivaldWarriorStars};
  Rows<SolTalentAttributeSkill> skills_{Sol_TalentAttributeSkill};
};
