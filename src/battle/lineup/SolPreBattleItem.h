#pragma once
// A slot for a reserve general on the line-up screen: locked, free or occupied.
#include "battle/lineup/SolPreBattleWarriorItem.h"
#include "data/tables/teams.h"
#include "layouts/Page_PreBattle.h"

class SolPreBattleItem : public layout::SolPreBattleItem<> {
public:
  void InitData(const ConfigTeamNnlocked& config, const Warrior& general);
  bool CheckIsUnlock() const;

  Widget<SolPreBattleWarriorItem> WarriorItem{this, "Tran_Warrior/Tran_WarriorItem"};

private:
  ConfigTeamNnlocked Config;
};
