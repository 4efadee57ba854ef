#pragma once
// Contest for the royal city: its schedule, the current owner, and a button to the city while the contest runs.
#include "layouts/Page_SpecialActivity.h"
#include "protocol/world/King.h"

class RoyalCityContest : public layout::RoyalCityContest<> {
  G2C_King_InfoAcitvity _data;
  bool wasRunning_ = false;

  void OnLoadedUIObj() override;
  bool running() const;  // true also during the pause between the two stages
  void LoadCityInfo();
  void LoadLastInfo();
  void ClickBtnGotoBattle();
};
