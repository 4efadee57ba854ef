#pragma once
// Row for a bandit army in Page_BanditsList.
#include "layouts/Page_BanditsList.h"
#include "protocol/world/Bandits.h"
#include "ui/Countdown.h"

class SolBanditsInfo : public layout::SolBanditsInfo<> {
public:
  void Init(const CLS_BanditsArmyInfo& data);

protected:
  void OnLoadedUIObj() override;

private:
  CLS_BanditsArmyInfo army_;

  void locate() const;
};
