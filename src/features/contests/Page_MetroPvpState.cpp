/*
 * Runs the contest's screen for the city in CurClickid, the one last tapped on the map. The search
 * window follows the server's messages rather than the clicks: it appears when the search is
 * confirmed and disappears when it is cancelled or ends. If the server assigns a keeper instead of
 * a player, the battle starts at once with the army stored in WarriorData. The ranking is
 * requested once for each day and whenever the player opens the details.
 */
#include "features/contests/Page_MetroPvpState.h"

#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "data/ConfigUtil.h"
#include "data/server_clock.h"
#include "data/tables/wars.h"
#include "features/contests/MetroManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Metro.h"
#include "protocol/battle/Pve.h"
#include "stores/MapCities.h"
#include "stores/WarriorData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_MetroPvpState> screen;

namespace {

// Converts a clan's entry to the type that ContestRanking shows. The values are assigned by
// position, so their order must match the fields of ContestScore.
ContestScore scoreOf(const CLS_MetroTopScoreNode& clan) { return {clan.Rank, clan.GuildUid, clan.GuildName, clan.Score}; }

std::optional<RankChest> chestOf(int rank) {
  // The rank itself is the table's key, with one row per rank and no intervals. A rank without a
  // row has no chest.
  const auto* row = ConfigUtil::mConfigCityBattleAwardData.find(rank);
  return row ? std::optional(RankChest{row->Award, row->icon, row->Quality}) : std::nullopt;
}

}  // namespace

void Page_MetroPvpState::OnLoadedUIObj() {
  const auto close = [this] { CloseMetro(); };
  ShowTitle(*Tran_MetroTitle, "ActivitySet_name_2", close, {}, close);
  const auto& map = MainManager::WMap();
  // If the city isn't in the map's data, the name isn't set.
  if (const auto* city = mapCities().citysDic.find(map.CurClickid)) Tran_CalnList->Txt_MetroName.say(city->cityName);

  setOnClick([this] { OnMatchingClick(); }, Btn_Begin);
  Tran_matching->cancel = [] { GameMsgHandler::SendMetro_MatchingCancel(); };
  // Closing only hides the window; the search goes on, as the prompt says. Btn_Begin shows the
  // window again.
  setOnClick(
      [this] {
        Tran_matching.setActive(false);
        prompt("Metro_SearchGoesOn");
      },
      Tran_matching->Btn_closeMatching);
  Tran_CalnList->detailsOpened = GameMsgHandler::SendMetro_Rankdetail;

  listen<G2C_Metro_Matching>([this] { Tran_matching->show(true); });
  listen<G2C_Metro_MatchingCancel, G2C_Metro_NotifyMatchingEnd>([this] { Tran_matching->show(false); });
  listen(&Page_MetroPvpState::Receive_Metro_RankDetail);
  listen(&Page_MetroPvpState::Receive_Metro_NotifyMatchingNPC);
}

// Requests the ranking when the screen opens and two seconds after each midnight, because the contest restarts every day. The
// server needs the two seconds to finish the previous day.
void Page_MetroPvpState::onUpdate() {
  constexpr double secondsToSettle = 2;
  const auto day = UIDataManager::ServerDateTime().AddSeconds(-secondsToSettle).Date();
  // day_ starts at 0, so the first update sends a request. At 00:00:01 the shifted time is still
  // 23:59:59 of the day before; at 00:00:02 the date changes and one more request follows. Storing
  // the new day in the same step prevents a request on each update.
  if (std::exchange(day_, day) != day) GameMsgHandler::SendMetro_Rankdetail();
}

void Page_MetroPvpState::OnMatchingClick() {
  // Must come first: a running search is only shown again, without opening a second preparation.
  if (Tran_matching->searching()) return Tran_matching.setActive(true);
  if (mapCities().mMetroPvpInfo.MetroPvpState == EMetroPvpState::未开放) return prompt("Ins_20190829_049");
  MainManager::OpenUI().OpenPreBattle(ETeamType::城战系统,
                                      [] { GameMsgHandler::SendMetro_Matching(MainManager::WMap().CurClickid); });
}

void Page_MetroPvpState::Receive_Metro_RankDetail(const G2C_Metro_TopScore& ranking) {
  // The window has ten rows even if fewer clans have scored.
  constexpr int ranks = 10;
  std::vector<ContestScore> scores;
  for (const auto& clan : ranking.ListScore) scores.push_back(scoreOf(clan));
  Tran_CalnList->show(std::move(scores), scoreOf(ranking.ScoreMy), ranks, chestOf);
}

void Page_MetroPvpState::Receive_Metro_NotifyMatchingNPC(const G2C_Metro_NotifyMatchingNpc& pairing) {
  // Comes before the check of the keeper, so the search window closes even if the table doesn't
  // know the keeper.
  Tran_matching->show(false);
  const auto* keeper = ConfigUtil::mConfigCityKeeperData[pairing.MetroKeeperConfigId];
  if (!keeper) return;
  // The message only names the keeper. The battle's key and the player's warriors come from
  // WarriorData, which must be filled by then.
  const auto& confirmed = WarriorData::Instance();
  BattleManager::EnterBattleSceneNPC(
      Battle::BattleType::TownToNPC,
      {.id = keeper->StageId, .BattleKey = confirmed.mBattleCode, .ListWarrior = confirmed.mDictBattleWarrior});
  // Returns to the contest's scene after the battle, which also opens this screen again.
  MainManager::Goto().mPlayerBattleOverEvent = [] { MainManager::Metro().EnterMetroScene(); };
}

void Page_MetroPvpState::CloseMetro() { MainManager::WMap().GotoTheCity(MainManager::WMap().CurClickid); }
