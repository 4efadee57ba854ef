#pragma once
// While the server looks for an opponent: how long it has taken, and two ways out. The search ends with an opponent, with the
// link, and with the screen that shows it: nobody is matched who has gone elsewhere. A layout for it is MatchingWindow.
#include <functional>

#include "app/prompt.h"
#include "handlers/Battle.h"
#include "handlers/Login.h"
#include "layouts/MatchingWindow.h"
#include "net/ReconnetManager.h"
#include "ui/Com_SequentialTimer.h"

class MatchingWindow : public layout::MatchingWindow<> {
public:
  std::function<void()> cancel;  // tells the server

  void show(bool searching) {
    searching_ = searching;
    node().setActive(searching);
    Com_SequentialTimer::SetSequentialTimer(*this, *Txt_matchingtime, searching);
  }
  bool searching() const { return searching_; }  // also while the player has put the window aside

protected:
  void OnLoadedUIObj() override {
    setOnClick([this] { cancel(); }, Btn_matchingCancle);
    listen(DispatcherName::Match_Found, [this] { show(false); });
    listen(DispatcherName::Net_CameBack, [this] {
      if (searching_) prompt("Match_SearchEnded");
      leave();
      show(false);
    });
  }
  void OnRelease() override { leave(); }

private:
  bool searching_ = false;

  void leave() {
    const bool online = MainManager::Reconnet().session() != ReconnetManager::Session::Outside;
    if (std::exchange(searching_, false) && online) cancel();
  }
};
