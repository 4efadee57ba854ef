#pragma once
// List of the battle's latest events, newest first: a general has used a skill (not a normal attack), or has been defeated.
#include <string>
#include <vector>

#include "battle/screens/BattlePart.h"
#include "battle/units/Formation.h"
#include "ui/Rows.h"

class SolSkillTextItem : public UIBase {
public:
  Text Txt_txt{this, "Txt_txt"};
};

class BattleLog : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;

private:
  RowTemplate<SolSkillTextItem> Sol_SkillTextItem{&screen, "Tran_Skillflag_Left/Tran_SkillLeftTextList/Sol_SkillTextItem"};
  Rows<SolSkillTextItem> textList{Sol_SkillTextItem};
  std::vector<std::string> textLog;

  void SkillLog(const Formation& army, const SkillInfo& skill);
  void ArmyFaildLog(const Formation& army);
  void AddOneMsg(std::string text);
  void RefreshLog();
};
