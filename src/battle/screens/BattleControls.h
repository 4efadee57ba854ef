#pragma once
// How the battle runs: by itself or not, how fast, paused, given up or skipped.
#include "ui/UIBase.h"

class BattleControls {
public:
  explicit BattleControls(UIBase& screen) : screen(screen) {}
  void load();
  void SetPassBtnStart();  // the fight begins: soon it may be skipped

  bool mIsGuide = false;  // what the tutorial switches isn't the player's choice
  Node* automaticButton() const { return &Btn_Automatic.node(); }
  void ClickAutomatic() { OnAutoFightClick(); }

private:
  UIBase& screen;
  Button Btn_Automatic{&screen, "Tran_BattleMain/Tran_top/Btn_Automatic"};
  Button Btn_Speedup{&screen, "Tran_BattleMain/Tran_top/Btn_Speedup"};
  Tran Tran_Image1{&screen, "Tran_BattleMain/Tran_top/Btn_Speedup/Tran_Image1"};
  Tran Tran_Image2{&screen, "Tran_BattleMain/Tran_top/Btn_Speedup/Tran_Image2"};
  Button Btn_pause{&screen, "Tran_BattleMain/Tran_top/Btn_pause"};
  Tran Tran_pause{&screen, "Tran_pause"};
  Button Btn_pause_exit{&screen, "Tran_pause/Btn_pause_exit"}, Btn_pause_cancel{&screen, "Tran_pause/Btn_pause_cancel"};
  Button Btn_pass{&screen, "Tran_BattleMain/Tran_top/Btn_pass"};
  Tran Tran_PassTime{&screen, "Tran_BattleMain/Tran_top/Tran_PassTime"};
  Text Txt_passTime{&screen, "Tran_BattleMain/Tran_top/Tran_PassTime/Txt_passTime"};
  Button Btn_Close{&screen, "Tran_BattleMain/Btn_Close"};
  Tran Tran_GM{&screen, "Tran_GM"};
  Button Btn_v{&screen, "Tran_GM/Btn_v"}, Btn_Record{&screen, "Tran_GM/Btn_Record"}, Btn_Log{&screen, "Tran_GM/Btn_Log"};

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
