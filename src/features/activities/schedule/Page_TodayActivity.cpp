/*
 * Lists the activities that the design table plans for one weekday. The toggle and the change of
 * day both lead to RefreshList(), which takes the date from the server's clock each time, so both
 * views move on when a new day starts. Each row receives a table entry and the date, and keeps a
 * pointer to the entry for its button.
 */
#include "features/activities/schedule/Page_TodayActivity.h"

#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "resources/LoadSpriteManager.h"
#include "ui/GameGotoManager.h"
#include "ui/item_looks.h"

static const Screen<Page_TodayActivity> screen;

void SolTodayActivityItem::OnLoadedUIObj() {
  // Reads _mCfg at the time of the click, so a row that is filled again leads to its new activity.
  setOnClick([this] { MainManager::Goto().OnGoTo(_mCfg->ActivityGoTo); }, Btn_Go);
}

void SolTodayActivityItem::InitData(const ConfigTodayActivity& activity, DateTime date) {
  _mCfg = &activity;
  const int level = GameHelper::GetSystemUnlockLevel(ENameSyOpen(activity.SysID));
  // The unlock level itself is enough: with level 30, a player of level 30 sees an active button
  // and no tip.
  const bool open = UserDataManagerClient::GetUserLevel() >= level;
  Txt_Title.say(activity.ActivityName);
  Txt_Desc.say(activity.ActivityDes);
  Txt_openTip.say("LangIns_190620_012", level);
  Txt_openTip.setActive(!open);
  Txt_Time.show(formatText("{0}/{1}/{2}", date.Year(), date.Month(), date.Day()));
  MainManager::LoadSprite().setImageSprite(*Img_Icon, activity.ActivityResource);
  Txt_GoDesc.say(open ? "DailyActivity_04" : "major_section_OpenLevel", level);
  UIDataManager::SetButtonToGrey(*Btn_Go, ButtonType::yellow5, open);
}

void Page_TodayActivity::OnLoadedUIObj() {
  ShowTitle(*Tran_title, "DailyActivity_01");
  Tog_Tomorrow->changed.add(scope(), [this](bool on) { RefreshList(on ? 1 : 0); });
  // Keeps the chosen view: a player who is looking at tomorrow gets the new tomorrow.
  listen<DayChanged>([this] { RefreshList(Tog_Tomorrow->on() ? 1 : 0); });
  // The calls above wait for an event, so the first list must be requested here.
  RefreshList(0);
}

void Page_TodayActivity::RefreshList(int daysAhead) {
  constexpr int sunday = 7;  // number of Sunday in the design table
  const auto date = UIDataManager::ServerDateTime().AddDays(daysAhead);
  // The clock counts Sunday as 0, but the table as 7. On a Saturday (6), tomorrow gives 0 and
  // therefore looks for the rows of day 7.
  const int weekday = date.DayOfWeek() == 0 ? sunday : date.DayOfWeek();
  auto planned = ConfigUtil::mConfigTodayActivityData.rows([=](const auto& row) { return row.ActivityDay == weekday; });
  // Activities with the same ActivityOrder keep their order from the table.
  std::ranges::stable_sort(planned, {}, &ConfigTodayActivity::ActivityOrder);
  _mItemList.show(planned, [&](SolTodayActivityItem& row, const auto& entry) { row.InitData(*entry, date); });
}
