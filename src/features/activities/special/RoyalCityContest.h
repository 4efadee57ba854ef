#pragma once
// Panel about the contest for the royal city (a country's capital): its schedule, the city's owner, and a button that shows the
// city on the map while the contest runs.
#include <optional>

#include "layouts/Page_SpecialActivity.h"
#include "protocol/world/King.h"

class RoyalCityContest : public layout::RoyalCityContest<> {
  G2C_King_InfoAcitvity _data;
  std::optional<bool> wasRunning_;  // empty until the server has sent the data

  void OnLoadedUIObj() override;
  bool running() const;  // true also during the pause between the two stages
  void LoadCityInfo();
  void LoadLastInfo();
  void ClickBtnGotoBattle();
};
