#pragma once
// Details of a bandit army: its generals, the awards for a victory, and a button to attack.
#include "layouts/Page_BanditsInfo.h"
#include "protocol/world/Bandits.h"
#include "ui/AwardIcons.h"
#include "ui/Countdown.h"

class Page_BanditsInfo : public layout::Page_BanditsInfo<> {
protected:
  void OnLoadedUIObj() override;

private:
  void refreshData();
  void show(const CLS_BanditsArmyInfo& army);
  void goBattle(std::int32_t uid);
  void close();
};
