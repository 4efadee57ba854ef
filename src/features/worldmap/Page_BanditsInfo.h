#pragma once
// One bandit army: who leads it, what it hoards, and the way into the fight.
#include "protocol/world/Bandits.h"
#include "ui/AwardIcons.h"
#include "ui/Countdown.h"

class Page_BanditsInfo : public UIBase {
public:
  bool back() override { return close(), true; }

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_CheckpointInformationClose{this, "Btn_CheckpointInformationClose"};
  Text Txt_CheckpointInformationTitle{this, "Title/Txt_CheckpointInformationTitle"};
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Desc{this, "Txt_Desc"}, Txt_Power{this, "Txt_Power"}, Txt_Num{this, "Txt_Num"};
  Text Txt_Time{this, "Txt_Time"};
  Countdown Txt_Info_Time{this, "Txt_Time/Txt_Info_Time"};
  Tran Tran_WarriorList{this, "Tran_WarriorList"};
  AwardIcons Tran_ItemLsit{this, "Tran_ItemLsit"};
  Button Btn_Add{this, "Btn_Add"}, Btn_GoBattle{this, "Btn_GoBattle"};

  void show(const CLS_BanditsArmyInfo& army);
  void goBattle(std::int32_t uid);
  void close();
};
