/*
 * Shows the tasks of a player's first seven days, with one tab for each day and each kind of task.
 * The chosen day, the chosen kind and the prepared lists live in the shared SevenDayTasks object,
 * not in the page. A click on a tab only changes that object through choose(). The page draws
 * itself again in InitInterFaceData() when the 7Day event arrives. Depending on the kind, it shows
 * the task list or a single discounted offer.
 */
#include "features/activities/seven_day/Page_seventrytopractice.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/tasks.h"
#include "data/task_lists.h"
#include "handlers/Acitvity.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

static const Screen<Page_seventrytopractice> screen;

namespace {

constexpr int days = 7, offerKind = 4;

SevenDayTasks& week() { return SevenDayTasks::Instance(); }

// Both numbers are stored before SevenDayListTaskDataPro() runs, so that it never works with the
// new day and the old kind.
void choose(int day, int kind) {
  week().SevenDayCurClickDayNum = day;
  week().SevenDayCurClickType = kind;
  UIDataManager::SevenDayListTaskDataPro();
}

}  // namespace

// An empty `tapped` means a locked tab: it shows the lock and takes no clicks.
void SevenDayTab::SetData(const Look& look, std::function<void()> tapped) {
  Txt_name.say(look.name);
  Txt_name->setColor(TextColorManager::GetColorByIndex(look.chosen ? look.chosenColor : 6));
  Img_choose.setActive(look.chosen);
  Img_lock.setActive(!tapped);
  Tran_LittleRedDot.setActive(look.news);
  // Tabs are filled again at each redraw, so the previous handler has to go first. Otherwise a tab
  // that becomes locked could still react.
  ReleaseClick(node());
  if (tapped) setOnClick(std::move(tapped), node());
}

void Page_seventrytopractice::OnLoadedUIObj() {
  ShowTitle(*Tran_title, "Activity_7day_name", {}, {}, closer());
  listen(DispatcherName::UI_G2C_Acitvity_7Day, [this] { InitInterFaceData(); });
  // Claiming changes the state of the tasks, so fresh data is requested as well as showing the
  // award.
  listen<G2C_Acitvity_7DayGet>([] {
    GameMsgHandler::SendActivity7Day();
    MainManager::OpenUI().OpenGeneralAward(week().SevenDayListAward);
  });
  // Both handlers read the pointer at the click, so showOffer() must have set it by then.
  setOnClick([this] { GameMsgHandler::SendActivty7DayGet(CurSevenDayHalffareconfig->Id); }, Btn_Btnbuy);
  setOnClick([this] { MainManager::OpenUI().OpenAwardBox(CurSevenDayHalffareconfig->Award); }, Img_remainingtimeAward);
  // Hides the content until the server's answer leads to InitInterFaceData().
  Tran_seventrytopractice.setActive(false);
  GameMsgHandler::SendActivity7Day();
}

void Page_seventrytopractice::InitInterFaceData() {
  Tran_seventrytopractice.setActive(true);
  showTimeLeft();
  showTabs();
  const auto& chosen = week().SevenDayCurClickTypeList;
  // Without an entry there is nothing to offer, and front() would be invalid, so the empty task
  // list appears instead.
  const bool offer = week().SevenDayCurClickType == offerKind && !chosen.empty();
  Tran_remainingtime.setActive(offer);
  Tran_sevenTitletwo.setActive(!offer);
  if (offer) showOffer(chosen.front());
  else showTasks();
}

// Shows the remaining time: in days, on the last day in hours, and in the last hour as a countdown.
void Page_seventrytopractice::showTimeLeft() {
  const auto left = DateTime(lordMisc().TickTimeRegister).AddDays(days) - UIDataManager::ServerDateTime();
  const auto say = [this](double count, const char* unit) {
    Txt_ActivedicItemname3.say(std::to_string(int(count)) + LanguageManager::GetTextByKey(unit));
  };
  // Days are rounded: 2.6 becomes 3.1 and shows 3, while 2.4 becomes 2.9 and shows 2. Hours are
  // cut off, so 5.9 shows 5. Exactly one day left is shown as 24 hours.
  if (left.TotalDays() > 1) say(left.TotalDays() + 0.5, "LangIns_pub_04");
  else if (left.TotalHours() >= 1) say(left.TotalHours(), "LangIns_pub_05");
  else Txt_ActivedicItemname3.count(left.Ticks / ticksPerSecond, {.type = TimeState::MM_SS, .words = false});
}

void Page_seventrytopractice::showTabs() {
  const auto& all = week();
  const auto has = [](const std::vector<int>& numbers, int number) { return std::ranges::count(numbers, number) > 0; };
  // Choosing another day also returns to the first kind; 1 is used while the list of kinds is
  // empty.
  const int firstKind = all.SevenDayTypeList.empty() ? 1 : all.SevenDayTypeList.front();
  days_.show(days, [&](SevenDayTab& tab, int index) {
    const auto name = "Activity_7day_day" + std::to_string(index + 1);
    // Days beyond the list are locked: with 3 entries, the tabs 4 to 7 get no handler.
    if (index >= int(all.SevenDayList.size())) return tab.SetData({name, false, false}, {});
    const int day = all.SevenDayList[std::size_t(index)];
    tab.SetData({name, day == all.SevenDayCurClickDayNum, has(all.DayNumCanReceive, day)}, [=] { choose(day, firstKind); });
  });
  // The kind is fixed in the handler, but the day is read at the click, so the tab keeps the day
  // chosen at that time.
  kinds_.show(all.SevenDayTypeList, [&](SevenDayTab& tab, const auto& entry) {
    const int kind = entry;
    tab.SetData({"Activity_7day_type" + std::to_string(kind), kind == all.SevenDayCurClickType, has(all.TypeCanReceive, kind),
                 textColor::sand},
                [kind] { choose(week().SevenDayCurClickDayNum, kind); });
  });
}

void Page_seventrytopractice::showTasks() {
  constexpr std::array order{ETaskState::已完成条件, ETaskState::未完成条件, ETaskState::已领取奖励};
  auto tasks = week().SevenDayCurClickTypeList;
  // Sorts a copy by each state's position in `order`: finished tasks to claim come first, then
  // open ones, then claimed ones. Tasks of equal state keep their order.
  std::ranges::stable_sort(tasks, {}, [&](const auto& task) { return std::ranges::find(order, ETaskState(task.State)); });
  // Day and kind together identify the list, since the same kind occurs on several days.
  const std::pair tab(week().SevenDayCurClickDayNum, week().SevenDayCurClickType);
  _scroll.show(tasks, &SolsevenPtitleitemthree::SetData, _scroll.switchTo(tab));
}

// Also remembers the table row for the buy button and the award picture. An offer uses the task
// states, so "award claimed" means bought here and disables the button.
void Page_seventrytopractice::showOffer(const CLS_TaskInfo& offer) {
  // The row exists, because SevenDayListTaskDataPro() leaves out tasks that aren't in the table.
  const auto& row = *(CurSevenDayHalffareconfig = ConfigUtil::mConfigActivity7DayData[offer.Id]);
  const bool bought = ETaskState(offer.State) == ETaskState::已领取奖励;
  Txt_xianshiname.say(row.Name);
  Txt_yuanjianum.show(row.Price);
  Txt_xianjianum.show(row.DiscountPrice);
  Txt_Btnbuy.say(bought ? "LangIns_0306_01" : "LangIns_0225_28");
  UIDataManager::setButtonEnable(*Btn_Btnbuy, !bought);
}
