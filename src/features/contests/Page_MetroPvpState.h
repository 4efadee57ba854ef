#pragma once
// Screen of the clans' daily contest for a county city. Shows the ranking and searches for an opponent: another player, or the
// city's keeper (a computer-controlled army).
#include "features/contests/ContestRanking.h"
#include "layouts/Page_MetroPvpState.h"
#include "protocol/world/Metro.h"
#include "ui/MatchingWindow.h"

class Page_MetroPvpState : public layout::Page_MetroPvpState<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  DateTime day_{0};  // day of the displayed ranking

  void OnMatchingClick();
  void Receive_Metro_RankDetail(const G2C_Metro_TopScore& ranking);
  void Receive_Metro_NotifyMatchingNPC(const G2C_Metro_NotifyMatchingNpc& pairing);
  void CloseMetro();
};
