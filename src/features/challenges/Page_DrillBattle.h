#pragma once
// Screen of the drill hall, where players fight each other. It has three tabs: battles for practice or for points in the
// ranking, reports of the latest battles, and the ranking.

#include "features/challenges/SolPlayerRankBattle.h"
#include "features/challenges/SolPlayerReport.h"
#include "layouts/Page_DrillBattle.h"
#include "ui/ChestBar.h"
#include "ui/MatchingWindow.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SolBtnTag.h"

enum class DrillBattle { 对战, 战报, 排名 };  // tabs: battles, reports, ranking
using SolLeftTipsBattle = SolBtnTag;

class Page_DrillBattle : public layout::Page_DrillBattle<> {
public:
  void SetMainFlag(DrillBattle mainFlag);

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { FreshAwardBox(); }
  void onUpdate() override;

private:
  RowTemplate<SolLeftTipsBattle> Sol_LeftTipsBattle{this, "Tran_ScrollView_Title/Sol_LeftTipsBattle"};
  Rows<SolLeftTipsBattle> _mainTitles{Sol_LeftTipsBattle};

  ChestBar chests_{this, "Tran_PvpBattleChoose/Sld_starPro"};

  ScrollList<SolPlayerReport> reports_{*this, Tran_ScrollView_Zhanbao, Sol_PlayerReport};

  ScrollList<SolPlayerRankBattle> ranks_{*this, Tran_ScrollView_WanJiaBang, Sol_PlayerRankBattle};
  Widget<SolPlayerRankBattle> selfInfo{this, "Tran_WanJiaBang/Tran_UserPlayerItem"};

  DrillBattle _currentSelectedMainFlag{};
  std::string clock_;  // server time at the last frame, such as "11:59"

  void showTabs();
  void showStanding();
  void FreshAwardBox();
  void showReports();
  void showRanking();
};
