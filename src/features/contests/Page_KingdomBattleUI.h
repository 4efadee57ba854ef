#pragma once
// Screen of the contest for the royal city. In the first stage, the player fights the city's keepers (computer-controlled
// armies); in the second stage, he fights other players.
#include "features/contests/ContestRanking.h"
#include "layouts/Page_KingdomBattleUI.h"
#include "net/current_request.h"
#include "ui/ChestBar.h"
#include "ui/MatchingWindow.h"

class Page_KingdomBattleUI : public layout::Page_KingdomBattleUI<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;
  void onUpdate() override;

private:
  SlidingPanel city_{Tran_CityDesContent, Tran_open, Tran_close, Img_State_CityDes, Img_Arrow_CityDes};

  ChestBar chests_{this, "Tran_BoxAward/Img_starPro"};

  enum class Stage { None, First, Pause, Second };
  std::optional<Stage> stage_;  // the stage that is shown

  static Stage stageOf(const G2C_King_Info& data);
  // True if the contest is over and a background refresh is handled. Its answers already contain the next contest's data.
  bool keepsResult() const { return stage_ == Stage::None && isBackgroundRefresh(); }

  void announceEnd();  // says that the contest is over, then closes the screen
  void LoadStageInfo(const G2C_King_Info& data);
  void ReceiveDetailedRankInfo(const G2C_King_TopScore& ranking);
  void FreshAwardBox();
  void OpenPreBattle();
  void ClickBtnCityDes();
  void CloseKingdomBattle();
};
