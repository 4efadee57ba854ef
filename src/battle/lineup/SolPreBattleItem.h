#pragma once
// A backup position: locked, free, or with a general.
#include "battle/lineup/SolPreBattleWarriorItem.h"
#include "data/tables/teams.h"

class SolPreBattleItem : public UIBase {
public:
  void InitData(const ConfigTeamNnlocked& config, const Warrior& general);
  bool CheckIsUnlock() const;

  Control<SolPreBattleWarriorItem> WarriorItem{this, "Tran_Warrior/Tran_WarriorItem"};
  Tran Tran_Warrior{this, "Tran_Warrior"};

private:
  Text Txt_WarriorName{this, "Tran_Warrior/Txt_WarriorName"}, Txt_FightForce{this, "Tran_Warrior/Txt_FightForce"};
  Tran Tran_Leisure{this, "Tran_Leisure"}, Tran_Lock{this, "Tran_Lock"};
  Text Txt_Lock{this, "Tran_Lock/Txt_Lock"};

  ConfigTeamNnlocked Config;
};
