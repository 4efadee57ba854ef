#pragma once
// One army's numbers, skills and buffs as they are now.
#include "ui/UIBase.h"

struct SoldierFormationInfo;
class Formation;

class SolBattlePlayerMsg : public UIBase {
public:
  void refresh(const SoldierFormationInfo& army, const Formation* onTheField);

private:
  Text Txt_Text1{this, "Txt_Text1"};  // copied for each skill and buff
  Text Txt_Name{this, "Tran_Name/Txt_Name"}, Txt_Hp{this, "Tran_Name/Txt_Hp"};
  Text Txt_Att{this, "Tran_Name/Txt_Att"}, Txt_Def{this, "Tran_Name/Txt_Def"};
  Tran Tran_Skill{this, "Tran_Skill"}, Tran_Buff{this, "Tran_Buff"};

  void showLines(Node& list, const std::vector<std::string>& lines) const;
};
