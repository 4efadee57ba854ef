/*
 * Fills one window with either the awards for each bracket of ranks, read from the config tables,
 * or the damage ranking that the server sent. Loading connects the two ways to close the window
 * and then hides it. The show methods only fill and switch panels, so the caller opens the window
 * itself.
 */
#include "features/clanwar/ClanBossRanking.h"

#include "data/tables/clans.h"
#include "engine/format.h"
#include "stores/clan_boss.h"
#include "ui/LordHead.h"

void SolHarmRankingAwardItem::SetHarmRankingAwardItem(const ConfigBossRank& configItem) {
  const bool medal = configItem.RankMin <= 3;
  Img_RankingNum.setActive(medal);
  Txt_RankingNum.setActive(!medal);
  Txt_Ranks.setActive(medal && configItem.RankMax > configItem.RankMin);
  Txt_Ranks.say("Boss_Ranks", configItem.RankMin, configItem.RankMax);
  // The first rank of the bracket also picks the medal picture: a bracket that starts at 2 shows
  // ui_sl_2.
  if (medal) Img_RankingNum.show("ui_sl_" + std::to_string(configItem.RankMin));
  Tran_ItemLsit3.show(configItem.Award);
}

void SolPlayerHarmRankingItem::SetPlayerHarmRankingItem(const CLS_MansionBoss_PlayerInfo& player, int RankingNum) {
  // A rank below 1 means that the player has none, so a dash is shown. This matters for the
  // player's own row, because the rows of the list count from 1.
  Txt_PlayerRankingNum.show(RankingNum > 0 ? std::to_string(RankingNum) : "-");
  Txt_PlayerName->setPlain(player.Name);
  Txt_PlayerHarm.show(player.Hurt);
  // HurtPer is a fraction of 1, so 0.25 is shown as 25%.
  Txt_PlayerHarmRatio.show(numberText(player.HurtPer * 100) + "%");
}

void ClanBossRanking::OnLoadedUIObj() {
  const auto close = [this] { node().setActive(false); };
  setOnClick(close, Tran_Tran_ClanBossRankingBg);
  setOnClick(close, Btn_Tran_ClanBossRankingClose);
  close();
}

void ClanBossRanking::showAwards(int bossLevel) {
  panels_.show(Tran_HarmRankingAward);
  Txt_title_name.say("LangIns_20190628_040");
  const auto brackets = ClanBossAwakeInfo(bossLevel).brackets();
  harmRankingAwardItemList.show(
      int(brackets.size()), [&](SolHarmRankingAwardItem& row, int i) { row.SetHarmRankingAwardItem(*brackets[std::size_t(i)]); });
}

void ClanBossRanking::showHarm(const G2C_MansionBoss_Top& top) {
  panels_.show(Tran_HarmRanking);
  if (Tran_HarmRanking->activeSelf()) Txt_title_name.say("LangIns_20190628_039");
  // The player's own row takes its rank from the message. The rows of the list below take theirs
  // from their position (entry 0 is rank 1), so TopPlayers must already be sorted.
  own_->SetPlayerHarmRankingItem(top.player, top.Rank);
  Img_PlayerThisIcon.show(lordHead(top.player.Headindex));
  Txt_Empty.setActive(top.TopPlayers.empty());
  ScrollHarmRanking.show(top.TopPlayers, [](SolPlayerHarmRankingItem& row, const auto& entry, int i) {
    row.SetPlayerHarmRankingItem(entry, i + 1);
  });
}
