#pragma once
// Buttons for automatic fighting, speed, pause, giving up and skipping.
#include "battle/screens/BattlePart.h"

class BattleControls : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void SetPassBtnStart();  // call at the start of the fight; a few seconds later it can be skipped

  bool mIsGuide = false;  // true during the tutorial, whose changes aren't saved as the player's choice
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
