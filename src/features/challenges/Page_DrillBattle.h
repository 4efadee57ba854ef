#pragma once
// The drill hall: battles against other lords, for practice or on a ladder; the player's last ones; and the ladder's best.
#include <optional>

#include "features/challenges/SolPlayerRankBattle.h"
#include "features/challenges/SolPlayerReport.h"
#include "ui/ChestBar.h"
#include "ui/MatchingWindow.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SolBtnTag.h"

enum class DrillBattle { 对战, 战报, 排名 };  // the tabs: battles, reports, ranking
using SolLeftTipsBattle = SolBtnTag;

class Page_DrillBattle : public UIBase {
public:
  void SetMainFlag(DrillBattle mainFlag);

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { FreshAwardBox(); }

private:
  Tran Tran_titlespace{this, "Tran_titlespace"};
  RowTemplate<SolLeftTipsBattle> Sol_LeftTipsBattle{this, "Tran_ScrollView_Title/Sol_LeftTipsBattle"};
  Rows<SolLeftTipsBattle> _mainTitles{Sol_LeftTipsBattle};

  Tran Tran_PvpBattleChoose{this, "Tran_PvpBattleChoose"};
  Button Btn_PipeiPaiwei{this, "Tran_PvpBattleChoose/Img_Ladder/Btn_PipeiPaiwei"};
  Button Btn_PipeiLianxi{this, "Tran_PvpBattleChoose/Img_Practice/Btn_PipeiLianxi"};
  Text Txt_TimeBatt{this, "Tran_PvpBattleChoose/Img_Ladder/Txt_TimeBatt"};
  Text Txt_BatPart{this, "Tran_PvpBattleChoose/Tran_Self/Txt_BatPart"};
  Text Txt_AtkPArtNum{this, "Tran_PvpBattleChoose/Tran_Self/Txt_AtkPArtNum"};
  Text Txt_SelfRank{this, "Tran_PvpBattleChoose/Tran_Self/Txt_SelfRank"};
  Text Txt_SelfScore{this, "Tran_PvpBattleChoose/Tran_Self/Txt_SelfScore"};
  ChestBar chests_{this, "Tran_PvpBattleChoose/Sld_starPro"};

  Tran Tran_PvpZhanBao{this, "Tran_PvpZhanBao"}, Tran_ScrollView_Zhanbao{this, "Tran_PvpZhanBao/Tran_ScrollView_Zhanbao"};
  Text Txt_NoReports{this, "Tran_PvpZhanBao/Txt_NoReports"};
  RowTemplate<SolPlayerReport> Sol_PlayerReport{this, "Tran_PvpZhanBao/Sol_PlayerReport"};
  ScrollList<SolPlayerReport> reports_{*this, Tran_ScrollView_Zhanbao, Sol_PlayerReport};

  Tran Tran_WanJiaBang{this, "Tran_WanJiaBang"}, Tran_ScrollView_WanJiaBang{this, "Tran_WanJiaBang/Tran_ScrollView_WanJiaBang"};
  RowTemplate<SolPlayerRankBattle> Sol_PlayerRankBattle{this, "Tran_WanJiaBang/Sol_PlayerRankBattle"};
  ScrollList<SolPlayerRankBattle> ranks_{*this, Tran_ScrollView_WanJiaBang, Sol_PlayerRankBattle};
  Control<SolPlayerRankBattle> selfInfo{this, "Tran_WanJiaBang/Tran_UserPlayerItem"};

  Control<MatchingWindow> Tran_matching{this, "Tran_matching"};

  std::optional<DrillBattle> _currentSelectedMainFlag;

  void showTabs();
  void showStanding();
  void FreshAwardBox();
  void showReports();
  void showRanking();
};
