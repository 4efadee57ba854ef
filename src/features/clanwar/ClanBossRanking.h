#pragma once
// A window of the boss's screen: what the ranks win, or who has done it most harm.
#include "protocol/battle/MansionBoss.h"
#include "ui/AwardIcons.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigBossRank;

class SolHarmRankingAwardItem : public UIBase {
public:
  void SetHarmRankingAwardItem(const ConfigBossRank& configItem);

private:
  Image Img_RankingNum{this, "Img_RankingNum"};
  Text Txt_RankingNum{this, "Txt_RankingNum"}, Txt_Ranks{this, "Txt_Ranks"};
  AwardIcons Tran_ItemLsit3{this, "Tran_ItemLsit3"};
};

class SolPlayerHarmRankingItem : public UIBase {
public:
  void SetPlayerHarmRankingItem(const CLS_MansionBoss_PlayerInfo& player, int RankingNum);

private:
  Text Txt_PlayerRankingNum{this, "Txt_PlayerRankingNum"}, Txt_PlayerName{this, "Txt_PlayerName"};
  Text Txt_PlayerHarm{this, "Txt_PlayerHarm"}, Txt_PlayerHarmRatio{this, "Txt_PlayerHarmRatio"};
};

class ClanBossRanking : public UIBase {
public:
  void showAwards(int bossLevel);
  void showHarm(const G2C_MansionBoss_Top& top);

protected:
  void OnLoadedUIObj() override;

private:
  Image Tran_Tran_ClanBossRankingBg{this, "Tran_Tran_ClanBossRankingBg"};
  Button Btn_Tran_ClanBossRankingClose{this, "Window/Btn_Tran_ClanBossRankingClose"};
  Text Txt_title_name{this, "Window/Title/Txt_title_name"};

  Tran Tran_HarmRankingAward{this, "Tran_HarmRankingAward"};
  RowTemplate<SolHarmRankingAwardItem> Sol_HarmRankingAwardItem{this, "Tran_HarmRankingAward/Sol_HarmRankingAwardItem"};
  Rows<SolHarmRankingAwardItem> harmRankingAwardItemList{Sol_HarmRankingAwardItem};

  Tran Tran_HarmRanking{this, "Tran_HarmRanking"}, list_{this, "Tran_HarmRanking/Tran_PlayerHarmRankingItemPar"};
  Control<SolPlayerHarmRankingItem> own_{this, "Tran_HarmRanking/Img_firstBg"};
  Image Img_PlayerThisIcon{this, "Tran_HarmRanking/Img_PlayerThisIcon"};
  RowTemplate<SolPlayerHarmRankingItem> Sol_PlayerHarmRankingItem{this, "Tran_HarmRanking/Sol_PlayerHarmRankingItem"};
  ScrollList<SolPlayerHarmRankingItem> ScrollHarmRanking{*this, list_, Sol_PlayerHarmRankingItem};

  void open(const Tran& panel, const char* title);
};
