/*
 * Shows the daily tasks and the weekly boxes for wounded soldiers and claims their awards. All
 * answers carry the complete state, which replaces _woundedInfo before anything is drawn. The
 * first answer draws the whole screen and starts the countdown, while a claim redraws only the
 * part it belongs to. Whether an award is claimed, claimable or out of reach is worked out by
 * claimState from the claimed ids, the number of wounded and the number required.
 */
#include "features/activities/wounded/Page_Wounded.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "engine/format.h"
#include "handlers/Acitvity.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"

static const Screen<Page_Wounded> screen;

void SolWoundedTaskItem::OnLoadedUIObj() {
  // Reads id_ at the tap, so a row that has been refilled claims the task it shows now.
  setOnClick([this] { GameMsgHandler::RequestGetWoundedAward(id_); }, Btn_Get);
}

void SolWoundedTaskItem::InitData(const ConfigWoundedDaily& task, std::int64_t wounded, EGetState state) {
  id_ = task.Id;
  constexpr auto coloured = TextColorManager::GetHtmlColorStringByIndex;
  const auto progress = wounded < task.ArmyCost ? "(" + amountOf(wounded, task.ArmyCost) + ")"
                                                : coloured(10, formatText("({0}/{1})", wounded, task.ArmyCost));
  Txt_Des.show(coloured(4, LanguageManager::GetTextByKey("LangIns20190521_55") + " ") + progress);
  Tran_Award.show(task.Award);
  showClaimButton(Btn_Get, Txt_Get, state);
}

std::int64_t Page_Wounded::GetRestTime() {
  const auto now = UIDataManager::ServerDateTime();
  // DayOfWeek counts from Sunday as 0; the shift makes Monday 0 and Sunday 6.
  const int sinceMonday = (now.DayOfWeek() + 6) % 7;
  // On Wednesday at 18:00, sinceMonday is 2, so 5 days are added to Wednesday 0:00. The result is
  // 4 days and 6 hours, or 367200 seconds. On Monday at 0:00 it is a full week, not zero.
  return (now.Date().AddDays(7 - sinceMonday) - now).Ticks / ticksPerSecond;
}

template <class Answer>
void Page_Wounded::showOnAnswer(void (Page_Wounded::*show)()) {
  listen([this, show](const Answer& answer) {
    _woundedInfo = answer.WoundedInfo;
    if constexpr (requires { answer.ListAward; }) MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
    (this->*show)();
  });
}

void Page_Wounded::OnLoadedUIObj() {
  ShowTitle(*Tran_Title_Top, "LangIns190527_019");
  showOnAnswer<G2C_Acitvity_WoundedInfo>(&Page_Wounded::LoadData);
  showOnAnswer<G2C_Acitvity_WoundedDailyGet>(&Page_Wounded::LoadDailyTaskScroll);
  showOnAnswer<G2C_Acitvity_WoundedTotalGet>(&Page_Wounded::LoadTotalTaskInfo);
  GameMsgHandler::RequestWoundedInfo();
}

void Page_Wounded::LoadData() {
  Txt_TimeDes.count(GetRestTime(), {.prefix = "LangIns20190521_52", .type = TimeState::HH_MM_SS, .words = false});
  LoadDailyTaskScroll();
  LoadTotalTaskInfo();
}

void Page_Wounded::LoadDailyTaskScroll() {
  const auto claimed = [this](const ConfigWoundedDaily* task) {
    return std::ranges::count(_woundedInfo.ListDailyGet, task->Id) > 0;
  };
  auto tasks = ConfigUtil::mConfigWoundedDailyData.rows();
  // False sorts before true, so claimed tasks go to the end. The stable sort keeps the table's
  // order otherwise: with task 1 claimed, 1, 2, 3 becomes 2, 3, 1.
  std::ranges::stable_sort(tasks, {}, claimed);
  _dailyTaskScroll.show(tasks, [this, claimed](SolWoundedTaskItem& row, const auto& entry) {
    const auto* task = entry;
    row.InitData(*task, _woundedInfo.WoundedDaily, claimState(claimed(task), _woundedInfo.WoundedDaily, task->ArmyCost));
  });
}

void Page_Wounded::LoadTotalTaskInfo() {
  const auto& marks = ConfigUtil::mConfigWoundedTotalData;
  const auto wounded = _woundedInfo.WoundedTotal;
  Txt_TotalProgress.show(wounded);
  Handle.setActive(wounded != 0);
  // Without this check, the line below would read before the start of an empty table.
  if (marks.size() == 0) return;
  // The last mark is the full length of the bar: 2500 wounded with a last mark of 10000 give 0.25.
  // The lower limit of 1 prevents a division by zero.
  Sld_Progress->setValue(float(wounded) / float(std::max((marks.end() - 1)->ArmyCost, 1)));

  const auto& places = Tran_AddUpAwards->children();
  for (std::size_t i = 0; i < std::min(places.size(), marks.size()); ++i) {
    // Boxes are created in order on the first pass and reused afterwards, so index i always
    // belongs to place i.
    if (i == _awardBoxs.size()) _awardBoxs.push_back(MainManager::UI().createUI<Com_AwardBox>(*this, *places[i]));
    const auto& mark = marks.begin()[i];
    const auto state = claimState(std::ranges::count(_woundedInfo.ListTotalGet, mark.Id) > 0, wounded, mark.ArmyCost);
    _awardBoxs[i]->LoadData(state, mark.Award);
    _awardBoxs[i]->LoadNum(mark.ArmyCost);
    // Replaced on every redraw, because it holds the state by value; after a claim the new handler
    // no longer sends a request.
    _awardBoxs[i]->HandleBoxClick = [state, id = mark.Id] {
      if (state == EGetState::可领取) GameMsgHandler::RequestGetWoundedTotalAward(id);
    };
  }
}
