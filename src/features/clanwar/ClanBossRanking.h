#pragma once
// Window for the clan's fight against a boss. Shows the award for each rank, or the players who did the most damage to the boss.
#include "layouts/Page_ClanMilitary.h"
#include "layouts/boss_harm.h"
#include "protocol/battle/MansionBoss.h"
#include "ui/Panels.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigBossRank;

class SolHarmRankingAwardItem : public layout::SolHarmRankingAwardItem<> {
public:
  void SetHarmRankingAwardItem(const ConfigBossRank& configItem);
};

class SolPlayerHarmRankingItem : public layout::boss_harm<> {
public:
  void SetPlayerHarmRankingItem(const CLS_MansionBoss_PlayerInfo& player, int RankingNum);
};

class ClanBossRanking : public layout::ClanBossRanking<> {
public:
  void showAwards(int bossLevel);
  void showHarm(const G2C_MansionBoss_Top& top);

protected:
  void OnLoadedUIObj() override;

private:
  const Panels panels_{&Tran_HarmRankingAward, &Tran_HarmRanking};
  Rows<SolHarmRankingAwardItem> harmRankingAwardItemList{Sol_HarmRankingAwardItem};

  Tran list_{this, "Tran_HarmRanking/Tran_PlayerHarmRankingItemPar"};
  Widget<SolPlayerHarmRankingItem> own_{this, "Tran_HarmRanking/Img_firstBg"};
  ScrollList<SolPlayerHarmRankingItem> ScrollHarmRanking{*this, list_, Sol_PlayerHarmRankingItem};
};
