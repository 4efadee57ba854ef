#pragma once
// While the server looks for an opponent: how long it has taken, and two ways out. It ends with the link. A layout for it is
// MatchingWindow.
#include "handlers/Login.h"
#include "ui/Com_SequentialTimer.h"

class MatchingWindow : public UIBase {
public:
  void show(bool searching) {
    node().setActive(searching);
    Com_SequentialTimer::SetSequentialTimer(*this, *Txt_matchingtime, searching);
  }

  Button Btn_matchingCancle{this, "Btn_matchingCancle"}, Btn_closeMatching{this, "Btn_closeMatching"};

protected:
  void OnLoadedUIObj() override {
    listen(DispatcherName::Net_CameBack, [this] { show(false); });
  }

private:
  Tran Txt_matchingtime{this, "Txt_matchingtime"};
};
