#pragma once
// A bandit army in their list.
#include "ui/Countdown.h"
#include "protocol/world/Bandits.h"

class SolBanditsInfo : public UIBase {
public:
  void Init(const CLS_BanditsArmyInfo& data);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_BanditsIcon{this, "Img_BanditsIcon"};
  Text Txt_Level{this, "Txt_Level"}, Txt_BanditsName{this, "Txt_BanditsName"}, Txt_Power{this, "Txt_Power"};
  Text Txt_Time{this, "Txt_Time"};
  Countdown Txt_Info_Time{this, "Txt_Time/Txt_Info_Time"};
  Button Btn_Open{this, "Btn_Open"};
  Text Txt_Open{this, "Btn_Open/Txt_Open"};

  CLS_BanditsArmyInfo army_;

  void locate() const;
};
