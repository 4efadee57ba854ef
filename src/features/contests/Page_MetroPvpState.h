#pragma once
// The clans' contest for a county city: their ranking, and the search for an opponent, who is a player or the city's keeper.
#include "features/contests/ContestRanking.h"
#include "layouts/Page_MetroPvpState.h"
#include "protocol/world/Metro.h"
#include "ui/MatchingWindow.h"

class Page_MetroPvpState : public layout::Page_MetroPvpState<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  DateTime day_{0};  // day of the shown scores

  void OnMatchingClick();
  void Receive_Metro_RankDetail(const G2C_Metro_TopScore& ranking);
  void Receive_Metro_NotifyMatchingNPC(const G2C_Metro_NotifyMatchingNpc& pairing);
  void CloseMetro();
};
