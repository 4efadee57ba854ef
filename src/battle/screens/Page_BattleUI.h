#pragma once
// Screen of a running battle. Sends the player's commands to the battle, and shows the battle's events. Each part of the screen
// has its own file.
#include "battle/screens/ArmyBars.h"
#include "battle/screens/ArmyHeader.h"
#include "battle/screens/BattleControls.h"
#include "battle/screens/BattleGenerals.h"
#include "battle/screens/BattleLog.h"
#include "battle/screens/InspireButton.h"
#include "battle/screens/SolLocation.h"
#include "layouts/Page_BattleUI.h"

class Page_BattleUI : public layout::Page_BattleUI<> {
public:
  // --- for the tutorial, Page_BattleGuide
  void BegineGuide() { setGuided(true); }
  void EndGuide() { setGuided(false); }
  BattleGenerals& generals() { return generals_; }
  InspireButton& buffs() { return inspire_; }
  BattleControls& controls() { return controls_; }
  Node* barOfStrongestEnemy() const;
  void UseFocusSelectWarrior() const;

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onLateUpdate() override { bars_.place(); }

private:
  ArmyHeader header_{*this};
  BattleGenerals generals_{*this};
  ArmyBars bars_{*this};
  InspireButton inspire_{*this};
  BattleLog log_{*this};
  BattleControls controls_{*this};
  Ref<SolLocation> LocalFlag;

  void setGuided(bool guided);
  void FightStart();
  void openFight();
  void showThreatened(Battle::BattleCamp camp);
};
