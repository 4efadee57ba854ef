#pragma once
// How the battle runs: by itself or not, how fast, paused, given up or skipped.
#include "battle/screens/BattlePart.h"

class BattleControls : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void SetPassBtnStart();  // the fight begins: soon it may be skipped

  bool mIsGuide = false;  // what the tutorial switches isn't the player's choice
  Node* automaticButton() const { return &screen.Btn_Automatic.node(); }
  void ClickAutomatic() { OnAutoFightClick(); }

private:
  Ref<Node> effTuoguan;  // turns while the battle runs by itself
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
  static void giveUp();  // between players
  void PassDownTime(int seconds);
  void OnPassClick();
  void loadDeveloperButtons();
};
