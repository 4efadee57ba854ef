#pragma once
// The first tab: how much gold the treasury holds and where it came from, the event's times, and the way in.
#include "layouts/Page_Changansnatch.h"
#include "protocol/world/Bank.h"
#include "ui/Rows.h"

class SolGoldSource : public layout::SolGoldSource<> {};

class SnatchOverview : public layout::SnatchOverview<> {
public:
  void show(const CLS_BankInfo& info);

private:
  Rows<SolGoldSource> sources_{Sol_Source};

  void SetPartialSlider(const CLS_BankConf& gold);
};
