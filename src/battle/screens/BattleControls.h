#pragma once
// Buttons of the battle screen: automatic fighting, speed, pause, giving up, and skipping the battle.
#include "battle/screens/BattlePart.h"

class BattleControls : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void SetPassBtnStart();  // starts the countdown of the skip button, if the battle has one

  bool mIsGuide = false;  // true during the tutorial, which must not change the player's saved settings
  Node* automaticButton() const { return &screen.Btn_Automatic.node(); }
  void ClickAutomatic() { OnAutoFightClick(); }

private:
  Ref<Node> effTuoguan;  // visual effect on Btn_Automatic; shown during automatic fighting
  bool isCanPass = false;
  bool mBattleLog = false;

  void loadAutomatic();
  void OnAutoFightClick();
  void AutoTypeByText();
  void RefreshSpeedupBtn();
  void OnPauseClick();
  void showPause();
  void hidePause();
  void showExitPop();
  void exitGame();
  static void giveUp();  // asks the player if he wants to give up; only used in battles between players
  void PassDownTime(int seconds);
  void OnPassClick();
  void loadDeveloperButtons();
};
