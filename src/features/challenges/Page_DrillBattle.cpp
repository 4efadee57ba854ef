/*
 * Drives the tabs by a loop of request and reply. SetMainFlag records the tab, shows its area and
 * requests its data; the replies reach the handlers that OnLoadedUIObj registers, and these draw
 * from the shared DrillBattlePro instead of from the message. Matching works the same way: the
 * buttons send a request, and the matching window follows isAtking when news arrives. While the
 * battle tab is open, onUpdate requests the standing again as an opening or closing hour passes.
 */
#include "features/challenges/Page_DrillBattle.h"

#include <algorithm>

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/tables/levels.h"
#include "engine/split.h"
#include "handlers/Theater.h"
#include "stores/DrillBattlePro.h"
#include "ui/GameGotoManager.h"
#include "ui/chosen_tab.h"
#include "ui/item_looks.h"
#include "ui/levels.h"

static const Screen<Page_DrillBattle> screen;

using enum DrillBattle;

namespace {

DrillBattlePro& hall() { return DrillBattlePro::Instance(); }

void match(ETheaterType type) {
  levels::goToBattle(
      ETeamType::演武厅, [type] { GameMsgHandler::Send_C2G_Theater_Matching(type); },
      [] { MainManager::Goto().OnGoTo("FieldBuild_battle_activity"); });
}

}  // namespace

void Page_DrillBattle::OnLoadedUIObj() {
  using namespace DispatcherName;
  setOnClick([] { match(ETheaterType::天梯); }, Btn_PipeiPaiwei);
  setOnClick([] { match(ETheaterType::练习); }, Btn_PipeiLianxi);
  // Cancelling just sends the request. The window changes when one of the three matching messages
  // below arrives and isAtking is read again.
  Tran_matching->cancel = [] { GameMsgHandler::Send_C2G_Theater_MatchingCancel(); };
  setOnClick([this] { Tran_matching->cancel(); }, Tran_matching->Btn_closeMatching);
  listen<G2C_Theater_Info>([this] { showStanding(); });
  listen<G2C_Theater_GetBox>([this] { FreshAwardBox(); });
  listen<G2C_Theater_Report>([this] { showReports(); });
  listen<G2C_Theater_Top>([this] { showRanking(); });
  for (const char* news : {UI_G2C_Theater_Matching, UI_G2C_Theater_MatchingCancel, UI_G2C_Theater_NotifyMatchingEnd})
    listen(news, [this] { Tran_matching->show(hall().isAtking); });
  ShowTitle(*Tran_titlespace, "title_FieldBuild_battle_activity");
  // Matching may already be running when the page opens, so the window gets its state now and
  // doesn't wait for news.
  Tran_matching->show(hall().isAtking);
  const auto linked = UIDataManager::takeLink().part;
  // A link to a tab takes priority over the remembered tab. This call comes after the handlers are
  // registered because it sends the first requests.
  SetMainFlag(linked == "rank" ? 排名 : linked == "Battle" ? 战报 : chosenTab<DrillBattle>(*this));
}

void Page_DrillBattle::SetMainFlag(DrillBattle mainFlag) {
  _currentSelectedMainFlag = chosenTab<DrillBattle>(*this) = mainFlag;
  showTabs();
  Tran_PvpBattleChoose.setActive(mainFlag == 对战);
  Tran_PvpZhanBao.setActive(mainFlag == 战报);
  Tran_WanJiaBang.setActive(mainFlag == 排名);
  switch (mainFlag) {
    case 对战: return GameMsgHandler::Send_C2G_Theater_Info();
    case 战报: return GameMsgHandler::Send_C2G_Theater_Report();
    case 排名:
      GameMsgHandler::Send_C2G_Theater_Info();  // contains the player's own rank
      return GameMsgHandler::Send_C2G_Theater_Top(0);
  }
}

// Requests new data when the daily hours for ranked battles begin or end.
void Page_DrillBattle::onUpdate() {
  const auto now = UIDataManager::ServerDateTime();
  // The old time moves into `last` on each frame, even on other tabs. Zero padding makes text
  // order equal to time order: "09:30" < "12:00".
  const auto clock = fmt::format("{:02}:{:02}", now.Hour(), now.Minute()), last = std::exchange(clock_, clock);
  if (last == clock || last.empty() || _currentSelectedMainFlag != 对战) return;
  auto hours = UIDataManager::GetEGlobalData(EGlobalId::演武厅每日开启时间段);  // such as "12:00-14:00|19:00-21:00"
  std::ranges::replace(hours, '-', '|');
  // True for an hour that was passed since the last frame. With last = "11:59" and clock =
  // "12:00", the hour "12:00" matches once; on the next frame the times are equal and the method
  // returns early.
  const auto hasCome = [&](std::string_view hour) { return last < hour && hour <= clock; };
  if (std::ranges::any_of(split(hours, '|'), hasCome)) GameMsgHandler::Send_C2G_Theater_Info();
}

void Page_DrillBattle::showTabs() {
  _mainTitles.show(3, [this](SolLeftTipsBattle& tab, int index) {
    tab.SetData(fmt::format("BattleActivity_tag{}", index + 1));
    tab.Img_Tag.node().name = "Tog_Title";
    tab.SetImgState(DrillBattle(index) == _currentSelectedMainFlag);
    setOnClick([this, index] { SetMainFlag(DrillBattle(index)); }, tab.Img_Tag);
  });
}

void Page_DrillBattle::showStanding() {
  const auto& info = hall().DrillInfo;
  auto hours = UIDataManager::GetEGlobalData(EGlobalId::演武厅每日开启前端显示);
  std::ranges::replace(hours, '|', '\n');
  Txt_TimeBatt.show(hours);
  // Multiplies in 64 bits before the division, which rounds down: 2 victories in 3 battles give
  // 200 / 3 = 66%. The divisor is at least 1, so a player without battles gets 0%.
  Txt_BatPart.show(fmt::format("{}%", std::int64_t(info.LadderCountWin) * 100 / std::max(info.LadderCountTotal, 1)));
  Txt_AtkPArtNum.show(info.LadderCountTotal);
  UIDataManager::SetButtonToGrey(*Btn_PipeiPaiwei, ButtonType::yellow5, info.LadderState == ELadderState::开放中);

  // Rank and score both being 0 means that the player has no standing yet. He then sees a text in
  // a smaller font instead of a rank, and the initial score from the global data.
  const bool ranked = info.LadderRank != 0 || info.LadderScore != 0;
  Txt_SelfRank->setFontSize(ranked ? 72 : 36);
  Txt_SelfRank.show(ranked ? std::to_string(info.LadderRank) : LanguageManager::GetTextByKey("jucheng_tips"));
  Txt_SelfScore.say("BattleActivity_tips7", ranked ? info.LadderScore : UIDataManager::constant(EGlobalId::演武厅初始积分));
  FreshAwardBox();
}

// Shows the chests for today's victories. A chest's id is the number of victories that the player needs to open it.
void Page_DrillBattle::FreshAwardBox() {
  std::vector<ChestBar::Counted> chests;
  for (const auto& row : ConfigUtil::mConfigTheaterCountData) chests.push_back({row.Id, row.Id, row.Award});
  const auto& info = hall().DrillInfo;
  chests_.show(
      chests, info.TheaterCountWin, info.ListTheaterBoxGet,
      [](std::int32_t chest) { GameMsgHandler::Send_C2G_Theater_GetBox(chest); }, "BattleActivity_tips9");
}

void Page_DrillBattle::showReports() {
  const auto& reports = hall().ReportInfo;
  Txt_NoReports.setActive(reports.empty());
  // Shows at most 10 reports. The lambda holds its own copy of the list, so the row indexes stay
  // valid if the shared list is replaced while the rows are still in use.
  reports_.show(std::min(int(reports.size()), 10),
                [reports](SolPlayerReport& row, int index) { row.Init(reports[std::size_t(index)]); });
}

// Runs when G2C_Theater_Top arrives; G2C_Theater_Info alone doesn't redraw this tab. SetMainFlag
// therefore requests the info, with the player's own rank, before the top list.
void Page_DrillBattle::showRanking() {
  const auto& ranks = hall().DrillRankTop;
  ranks_.show(std::min(int(ranks.size()), 100),
              [ranks](SolPlayerRankBattle& row, int index) { row.Init(ranks[std::size_t(index)]); });
  selfInfo.setActive(true);
  selfInfo->Init(hall().SelfInfoRank());
}
