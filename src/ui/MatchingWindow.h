#pragma once
// Shows how long the search for an opponent has taken, with a button that cancels the search. The search is also cancelled when
// the screen closes.
#include <functional>

#include "app/prompt.h"
#include "handlers/Battle.h"
#include "handlers/Login.h"
#include "layouts/MatchingWindow.h"
#include "net/ReconnetManager.h"
#include "ui/Com_SequentialTimer.h"

class MatchingWindow : public layout::MatchingWindow<> {
public:
  std::function<void()> cancel;  // must tell the server to cancel the search

  void show(bool searching) {
    searching_ = searching;
    node().setActive(searching);
    Com_SequentialTimer::SetSequentialTimer(*this, *Txt_matchingtime, searching);
  }
  bool searching() const { return searching_; }  // also true while the player has hidden the window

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
