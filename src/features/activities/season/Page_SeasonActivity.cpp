/*
 * Controls the season screen: four period banners, four tabs, and below them either the personal
 * awards or a ranking. OnLoadedUIObj() settles the tab before anything is loaded: first the
 * remembered one, then a navigation link that may replace it. LoadDetailInfo() redraws the tabs
 * and either fills the awards at once or asks the server for a ranking, which SeasonRankings draws
 * when the answer arrives. A season notification repeats the drawing, because banners, captions
 * and awards depend on the current period.
 */
#include "features/activities/season/Page_SeasonActivity.h"

#include <algorithm>

#include "app/UTLog.h"
#include "data/screen_state.h"
#include "data/tables/events.h"
#include "handlers/Season.h"
#include "ui/Page_help.h"
#include "ui/chosen_tab.h"

static const Screen<Page_SeasonActivity> screen;

namespace {

// Names of the tabs in navigation links. "Spring" is the ranking of the current period, even if the period isn't spring.
const std::string Personal = "Personal", Spring = "Spring", ALL = "ALL", Guild = "Guild";
// Gives the order of the tabs on the screen and also the names that DoGoToCheck() accepts.
const std::array titles{Personal, Spring, ALL, Guild};

// The keys are the period numbers. They must run from 1 without gaps, because LoadBanner() derives
// the banners' periods from the size of this map.
const OrderedMap<int, std::string> periodTitles{
    {1, "SeasonActivity_07"}, {2, "SeasonActivity_08"}, {3, "SeasonActivity_24"}, {4, "SeasonActivity_25"}};

std::string captionOf(const std::string& title) {
  if (title == Spring) return periodTitles.get(season::info().SeasonPeriod);
  return title == Personal ? "SeasonActivity_06" : title == ALL ? "SeasonActivity_09" : "SeasonActivity_10";
}

}  // namespace

void SolSeasonBanner::InitData(int period) {
  const auto& rows = ConfigUtil::mConfigSeasonData;
  const auto* row = std::ranges::find(rows, period, &ConfigSeason::SeasonPeriod);
  if (row == rows.end()) return UTLog::Warn("SeasonData配置表加载错误,period = {}", period);
  const bool current = season::info().SeasonPeriod == period;
  Txt_Season.say(row->Name);
  Txt_SystemName.say(row->Desc);
  Txt_SystemName.setActive(!current);
  Img_bg.show(current ? "ui_sjbp_bg_02" : "ui_sjbp_bg_01");
  Img_Picture.show(current ? row->resource2 : row->resource1);
}

void SolSeasonActivityTitle::InitData(const std::string& title, bool selected) {
  const bool timed = title == Spring;
  Img_Selected.setActive(selected);
  Txt_Tips.say(captionOf(title));
  // Only the tab with the countdown moves its caption, by 13, to make room. The others are set
  // back to 0 explicitly, since tabs are filled repeatedly.
  Txt_Tips.node().setPosition({0, timed ? 13 : 0, 0});
  Tran_CountDown.setActive(timed);
  if (timed) Txt_CountDown.countTo(season::endOf(season::info().SeasonPeriod), {.words = false});
}

void Page_SeasonActivity::OnLoadedUIObj() {
  ShowTitle(*Tran_Title_Top, "SeasonActivity_01", {}, [] { Page_help::Open("90103001"); }, closer());
  listen(DispatcherName::UI_G2C_Season_Notify, [this] {
    LoadBanner();
    LoadDetailInfo();
  });
  LoadBanner();
  auto& chosen = chosenTab<std::string>(*this);
  _selectedTitle = chosen.empty() ? Personal : chosen;
  DoGoToCheck();
  // `chosen` refers to the stored choice, so this also remembers a tab that came from a link.
  chosen = _selectedTitle;
  LoadDetailInfo();
}

void Page_SeasonActivity::LoadBanner() {
  banners_.show(int(periodTitles.size()), [](SolSeasonBanner& banner, int index) { banner.InitData(index + 1); });
}

void Page_SeasonActivity::DoGoToCheck() {
  // A link that names none of the tabs leaves the choice unchanged.
  if (const auto tab = UIDataManager::takeLink("SeasonActivity").tab; std::ranges::count(titles, tab)) _selectedTitle = tab;
}

void Page_SeasonActivity::OnTitleClick(const std::string& title) {
  // The hidden parts get their visibility back in SeasonRankings::ReceiveRankInfo(), once the new
  // ranking is there.
  if (title != _selectedTitle)  // hides the ranking of the other tab
    for (const auto* part : {&Tran_Rank->Tran_RankScroll, &Tran_Rank->Tran_Empty, &Tran_Rank->Tran_SelfRank})
      part->setActive(false);
  // `title` belongs to the click handler that is running, and LoadDetailInfo() sets the handlers
  // again, so it is read before that call.
  _selectedTitle = chosenTab<std::string>(*this) = title;
  LoadDetailInfo();  // reloads even an open tab, because the server may have refused the last request
}

void Page_SeasonActivity::LoadDetailInfo() {
  tabs_.show(titles, [this](SolSeasonActivityTitle& tab, const auto& title) {
    tab.InitData(title, title == _selectedTitle);
    setOnClick([this, title] { OnTitleClick(title); }, tab.node());
  });
  Tran_PersonalAward.setActive(_selectedTitle == Personal);
  Tran_Rank.setActive(_selectedTitle != Personal);

  // Periods 1 to 4 double as ranking types: in period 2, the tab "Spring" requests type 2. With a
  // period outside the map no request is sent.
  const int period = season::info().SeasonPeriod;
  if (_selectedTitle == Personal) Tran_PersonalAward->LoadPersonalAwardDetail();
  else if (_selectedTitle == ALL) GameMsgHandler::RequestSeasonActivityRankInfo(ESeasonTopType::排行四季);
  else if (_selectedTitle == Guild) GameMsgHandler::RequestSeasonActivityRankInfo(ESeasonTopType::排行势力);
  else if (periodTitles.contains(period)) GameMsgHandler::RequestSeasonActivityRankInfo(ESeasonTopType(period));
}
