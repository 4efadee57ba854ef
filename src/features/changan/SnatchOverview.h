#pragma once
// First tab of Page_Changansnatch: the gold in the treasury and its sources, the event's schedule, and the button to take part.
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
