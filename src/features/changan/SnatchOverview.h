#pragma once
// The first tab: how much gold the treasury holds and where it came from, the event's times, and the way in.
#include "protocol/world/Bank.h"
#include "ui/Rows.h"

class SolGoldSource : public UIBase {
public:
  Text Txt_partialname{this, "Txt_partialname"}, Txt_Handlecount{this, "Txt_Handlecount"};
  Slider Sld_Partical{this, "Sld_Partical"};
};

class SnatchOverview : public UIBase {
public:
  void show(const CLS_BankInfo& info);

  Button Btn_ParticipateInActivities{this, "Tran_limitTime/Btn_ParticipateInActivities"};

private:
  Text Txt_yuanjianum{this, "Txt_yuanjianum"};
  RowTemplate<SolGoldSource> Sol_Source{this, "Tran_Sources/Sol_Source"};
  Rows<SolGoldSource> sources_{Sol_Source};
  Text Txt_baomingsj{this, "Tran_limitTime/Txt_baomingsj"}, Txt_huodongsj{this, "Tran_limitTime/Txt_huodongsj"};
  Text Txt_ParticipateInActivities{this, "Tran_limitTime/Btn_ParticipateInActivities/Txt_ParticipateInActivities"};

  void SetPartialSlider(const CLS_BankConf& gold);
};
