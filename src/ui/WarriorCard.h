#pragma once
// A card with a general's attributes and skills. A tap on a skill opens a tooltip that describes the skill.
#include "layouts/WarriorCard.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/Rows.h"
#include "ui/SolTalentAttributeSkill.h"
#include "ui/SolTrivaldWarriorStars.h"

class WarriorCard : public layout::WarriorCard<> {
public:
  void show(const CLS_WarriorInfo& warrior, bool onMarket);

private:
  StarRow stars_{this, "Tran_StarsHorGroup", "Sol_TrivaldWarriorStars"};
  Rows<SolTalentAttributeSkill> skills_{Sol_TalentAttributeSkill};
};
