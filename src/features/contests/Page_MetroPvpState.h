#pragma once
// The contest for a county city: how the clans stand, and the search for a battle, against a player or the city's keeper.
#include "features/contests/ContestRanking.h"
#include "protocol/world/Metro.h"
#include "ui/MatchingWindow.h"

class Page_MetroPvpState : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_MetroTitle{this, "Tran_MetroTitle"};
  Button Btn_Begin{this, "Btn_Begin"};
  Control<ContestRanking> Tran_CalnList{this, "Tran_CalnList"};
  Control<MatchingWindow> Tran_matching{this, "Tran_matching"};

  void OnMatchingClick();
  void Receive_Metro_RankDetail(const G2C_Metro_TopScore& ranking);
  void Receive_Metro_NotifyMatchingNPC(const G2C_Metro_NotifyMatchingNpc& pairing);
  void CloseMetro();
};
