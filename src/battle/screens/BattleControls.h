#pragma once
// Buttons for automatic fighting, speed, pause, giving up and skipping.
#include "battle/screens/BattlePart.h"

class BattleControls : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void SetPassBtnStart();  // call at the start of the fight; a few seconds later the player can skip the battle

  bool mIsGuide = false;  // true during the tutorial, which must not change the player's saved settings
  Node* automaticButton() const { return &screen.Btn_Automatic.node(); }
  void ClickAutomatic() { OnAutoFightClick(); }

private:
  Ref<Node> effTuoguan;  // effect on the button during automatic fighting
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
  static void giveUp();  // for battles between players
  void PassDownTime(int seconds);
  void OnPassClick();
  void loadDeveloperButtons();
};
