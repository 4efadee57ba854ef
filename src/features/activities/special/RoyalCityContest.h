#pragma once
// Panel about the contest for the royal city (a country's capital): its schedule, the city's owner, and a button that shows the
// city on the map while the contest runs.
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
