#pragma once
// When the royal city is fought over, who holds it, and the way there while the contest runs.
#include "protocol/world/King.h"
#include "ui/UIBase.h"

class RoyalCityContest : public UIBase {
  Text Txt_OpenTimeT{this, "Tran_Right/Tran_City/Txt_OpenTimeT"};
  Text Txt_FirstStageTime{this, "Tran_Right/Tran_Stage/Txt_FirstStageTime"};
  Text Txt_SecondStageTime{this, "Tran_Right/Tran_Stage/Txt_SecondStageTime"};
  Text Txt_LastCity{this, "Tran_Right/Tran_LastInfo/Txt_LastCity"}, Txt_LastClan{this, "Tran_Right/Tran_LastInfo/Txt_LastClan"};
  Text Txt_LastWinner{this, "Tran_Right/Tran_LastInfo/Txt_LastWinner"};
  Button Btn_GotoBattle{this, "Tran_Right/Btn_GotoBattle"};

  G2C_King_InfoAcitvity _data;
  bool runningWhenTold_ = false;

  void OnLoadedUIObj() override;
  bool running() const;  // the pause between its stages included
  void LoadCityInfo();
  void LoadLastInfo();
  void ClickBtnGotoBattle();
};
