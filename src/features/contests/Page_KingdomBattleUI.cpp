/*
 * Runs the contest's main screen, whose content follows from the stage that stageOf() derives from
 * the server's clock and the contest's times. LoadStageInfo() stores this stage in stage_ and
 * adapts the screen; onUpdate() calls it again when the clock crosses a boundary. Ranking and
 * chests come from the server's answers, and the choice of the reward table depends on stage_.
 * After the contest, keepsResult() stops background refreshes from replacing the final result.
 */
#include "features/contests/Page_KingdomBattleUI.h"

#include <array>

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/countries.h"
#include "data/rank_rows.h"
#include "data/server_clock.h"
#include "data/tables/countries.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "features/contests/KingdomBattleManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/King.h"
#include "protocol/battle/Pve.h"
#include "stores/BigMapPvpDataPro.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_KingdomBattleUI> screen;

using LanguageManager::GetTextByKey;

namespace {

// Null if the table lacks the player's country or its capital. Callers must check this.
const ConfigCity* ownCapital() {
  const auto* country = ConfigUtil::mConfigCountryData[UIDataManager::GetPlayerCountryId()];
  return country ? ConfigUtil::mConfigCityData[country->Capital] : nullptr;
}

// CityType counts from 1, the array from 0: type 3 takes kinds[2]. A type outside 1 to 5 gives an
// empty text.
std::string kindOf(const ConfigCity& city) {
  constexpr std::array kinds{"皇城", "王城", "郡城", "县城", "小县城"};
  return city.CityType >= 1 && city.CityType <= int(kinds.size()) ? GetTextByKey(kinds[std::size_t(city.CityType - 1)]) : "";
}

// Shows all ranks that have a reward, also the ranks that no clan has reached yet.
void showRanking(ContestRanking& panel, const G2C_King_TopScore& ranking, const auto& rewards) {
  // Takes the number of ranks from the last row, so the table must be sorted by rank. If its last
  // row ends at rank 20, the window has 20 rows; an empty table gives none. The function below
  // refers to the table instead of copying it, so pass only tables that outlive the panel, such as
  // those in ConfigUtil.
  const int ranks = rewards.size() > 0 ? rewards.end()[-1].IntervalMax : 0;
  panel.show(ranking.ListScore, ranking.ScoreMy, ranks, [&rewards](int rank) -> std::optional<RankChest> {
    if (const auto* row = rowOfRank(rewards, rank)) return RankChest{row->Award, row->icon, row->Quality};
    return {};
  });
}

}  // namespace

void Page_KingdomBattleUI::OnLoadedUIObj() {
  using namespace DispatcherName;
  const auto close = [this] { CloseKingdomBattle(); };
  ShowTitle(*Tran_titleArea, "WangchengZhengduo_1", close, {}, close);
  auto& contest = MainManager::KingdomBattle();
  contest.Init();
  // Whether the city panel is open is stored outside this screen, so the choice survives closing
  // and reopening it.
  city_.place(BigMapPvpDataPro::Instance().IsRight);
  const auto searchEnds = [this](const char* event, const char* text) {
    listen(event, [=, this] {
      if (Tran_matching->searching()) prompt(text);  // otherwise, the server had already found an opponent
      Tran_matching->show(false);
    });
  };
  searchEnds(UI_G2C_KingdomBattle_MatchingCancel, "incident_200311_02");
  searchEnds(UI_G2C_KingdomBattle_MatchingEnd, "incident_200311_01");
  // Btn_Match only sends a request. The preparation opens when this message arrives.
  listen<G2C_King_MatchingJudge>([this] { OpenPreBattle(); });
  listen<G2C_King_BoxGet, G2C_King_Info>([this] { FreshAwardBox(); });
  listen(&Page_KingdomBattleUI::ReceiveDetailedRankInfo);

  setOnClick([this] { ClickBtnCityDes(); }, Img_State_CityDes);
  setOnClick([] { MainManager::UI().open("Page_KingdomBattleChallenge"); }, Btn_Challenge);
  setOnClick([] { GameMsgHandler::SenRequestJudgeQualification(); }, Btn_Match);
  setOnClick([] { MainManager::UI().open("Page_Chat"); }, Btn_chat);
  Tran_matching->cancel = [] { GameMsgHandler::SendRequestCancleMatchInfo(); };
  // Closing the window also cancels the search; it can't go on in the background here.
  setOnClick([this] { Tran_matching->cancel(); }, Tran_matching->Btn_closeMatching);
  GameMsgHandler::SendRequestDetailedRankInfo();  // also refreshes this screen
}

// Shows the current stage. Also shows the search for an opponent if it began while another screen was open.
void Page_KingdomBattleUI::onRefresh(const Payload&) {
  auto& contest = MainManager::KingdomBattle();
  // Clears the flag while reading it, so that later refreshes don't show the search again.
  if (std::exchange(contest.ClosePreBattle, false)) Tran_matching->show(true);
  if (contest.Data) LoadStageInfo(*contest.Data);
}

// Example with a first stage from 10:00 to 12:00 and a second from 14:00 to 16:00: 11:00 gives
// First, 12:00 gives Pause, 14:00 gives Second and 16:00 gives None. The outer bounds are
// exclusive, so exactly 10:00 is still None.
Page_KingdomBattleUI::Stage Page_KingdomBattleUI::stageOf(const G2C_King_Info& data) {
  const auto& times = data.KingInfo.InfoTime;
  const auto now = UIDataManager::ServerDateTime();
  if (!KingdomBattleManager::InTime(times.DtKingPvp1Start, times.DtKingPvp2End, now)) return Stage::None;
  if (now < times.DtKingPvp1End) return Stage::First;
  return now < times.DtKingPvp2Start ? Stage::Pause : Stage::Second;
}

// Updates the screen when a stage begins or ends.
void Page_KingdomBattleUI::onUpdate() {
  const auto& data = MainManager::KingdomBattle().Data;
  // stage_ is empty until LoadStageInfo() has run once. Until then there is nothing to update.
  if (!stage_ || !data || stageOf(*data) == stage_) return;
  LoadStageInfo(*data);
  // The new stage needs its own ranking. At the end no request is sent, so the last ranking stays
  // visible.
  if (stage_ != Stage::None) GameMsgHandler::SendRequestDetailedRankInfo();
}

void Page_KingdomBattleUI::announceEnd() {
  // The popup can outlive the screen, so it holds a Ref and checks it before closing.
  const auto leave = [self = Ref(this)] {
    if (self) self->CloseKingdomBattle();
  };
  MainManager::UI().ShowPopUp({.Text = "Contest_over", .OKButtonClick = leave, .mCanBack = false});
}

void Page_KingdomBattleUI::LoadStageInfo(const G2C_King_Info& data) {
  const auto before = std::exchange(stage_, stageOf(data));
  // An empty stage_ also differs from None, so a player who opens the screen after the end gets
  // the message too. Later calls with None don't repeat it.
  if (stage_ == Stage::None && before != Stage::None) announceEnd();
  const bool first = stage_ == Stage::First;
  if (!first) MainManager::UI().CloseUI("Page_KingdomBattleChallenge");  // its opponents only fight in the first stage
  // After the end, the scenery of the last stage stays.
  if (stage_ != Stage::None) MainManager::WMap().siegeView.show(first ? SiegeView::Scenery::Outside : SiegeView::Scenery::Inside);

  Tran_BoxAward.setActive(first || stage_ == Stage::None);
  Img_CountryIcon.show(UIDataManager::GetCountryIconName());
  if (const auto* capital = ownCapital()) {
    Txt_CityName_Des.say(capital->Name);
    Txt_CityType.show(kindOf(*capital));
  }
  // The pause is treated like the second stage: texts and buttons change as soon as the first
  // stage ends.
  Txt_KingdomBattleStageName.say(first ? "WangchengZhengduo_21" : "WangchengZhengduo_23");
  Txt_KingdomBattleStageDes1.say(first ? "WangchengZhengduo_22" : "WangchengZhengduo_24");
  Txt_KingdomBattleStageDes2.setActive(first);
  Btn_Challenge.setActive(first);
  Btn_Match.setActive(!first);
}

void Page_KingdomBattleUI::ReceiveDetailedRankInfo(const G2C_King_TopScore& ranking) {
  if (keepsResult()) return;
  if (stage_ == Stage::First) showRanking(*Tran_CalnList, ranking, ConfigUtil::mConfigKingCityRankAward1Data);
  else showRanking(*Tran_CalnList, ranking, ConfigUtil::mConfigKingCityRankAward2Data);
  // Must be set before FreshAwardBox(), which reads it to decide which chests the player has
  // reached.
  MainManager::KingdomBattle().WinNum = ranking.KingWinCount;
  FreshAwardBox();
}

// Shows the award chests. The id of a chest is also the number of victories that the player needs to open it.
void Page_KingdomBattleUI::FreshAwardBox() {
  if (keepsResult()) return;
  std::vector<ChestBar::Counted> chests;
  for (const auto& row : ConfigUtil::mConfigKingCityAwardData) chests.push_back({row.Id, row.Id, row.Award});
  const auto& contest = MainManager::KingdomBattle();
  // A click only sends a request. The chests are drawn again when G2C_King_BoxGet arrives.
  chests_.show(
      chests, contest.WinNum, contest.BoxList, [](std::int32_t chest) { GameMsgHandler::SendRequestGetAwardInfo(chest); },
      "BattleActivity_tips9");
}

void Page_KingdomBattleUI::OpenPreBattle() {
  // The first callback requests the match, the second enters the contest's scene.
  MainManager::OpenUI().OpenPreBattle(
      ETeamType::王城争夺正赛, [] { GameMsgHandler::SendRequestMatchInfo(); },
      [] { MainManager::KingdomBattle().EnterKingdomBattleScene(); });
}

void Page_KingdomBattleUI::ClickBtnCityDes() {
  // A reference, so the flip below also updates the stored state. slide() gets the new value.
  auto& shown = BigMapPvpDataPro::Instance().IsRight;
  city_.slide(scope(), shown = !shown);
}

void Page_KingdomBattleUI::CloseKingdomBattle() {
  // Without a known capital there is nowhere to go, and the call does nothing.
  if (const auto* capital = ownCapital()) MainManager::WMap().GotoTheCity(capital->Id);
}
