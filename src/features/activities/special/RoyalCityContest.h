#pragma once
// When the royal city is fought over, who holds it, and the way there while the contest runs.
#include "layouts/Page_SpecialActivity.h"
#include "protocol/world/King.h"

class RoyalCityContest : public layout::RoyalCityContest<> {
  G2C_King_InfoAcitvity _data;
  bool runningWhenTold_ = false;

  void OnLoadedUIObj() override;
  bool running() const;  // the pause between its stages included
  void LoadCityInfo();
  void LoadLastInfo();
  void ClickBtnGotoBattle();
};
