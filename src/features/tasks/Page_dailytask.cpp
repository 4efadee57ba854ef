/*
 * Lists the daily tasks and two bars of chests, one for the points of the day and one for those of
 * the week, all read from TaskLists. The page draws the stored data, requests the current data,
 * and draws again with each G2C_Task_Daily. After an award or a refusal it sends the request
 * again, so the display follows the server's state.
 */
#include "features/tasks/Page_dailytask.h"

#include <algorithm>

#include "data/tables/tasks.h"
#include "data/task_lists.h"
#include "handlers/Task.h"
#include "net/Refused.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_dailytask> screen;

namespace {

std::vector<ChestBar::Counted> chestsOf(const auto& table, const std::vector<std::int32_t>& opened) {
  std::vector<ChestBar::Counted> chests;
  // An opened chest keeps its place and its points but gets an empty award: a row with 40 points
  // becomes 40 with "" once its id is in `opened`.
  for (const auto& row : table) chests.push_back({row.Id, row.TotalScore, std::ranges::count(opened, row.Id) ? "" : row.Award});
  // Puts the chests in ascending order of points, whatever the order of the table; equal ones keep
  // their table order.
  std::ranges::stable_sort(chests, {}, &ChestBar::Counted::count);
  return chests;
}

}  // namespace

void Page_dailytask::OnLoadedUIObj() {
  ShowTitle(*Tran_title, "LangIns_255", {}, {}, closer());
  listen<G2C_Task_Daily>([this] { SetInterFaceData(); });
  listen(DispatcherName::UI_G2C_Task_EverydayAward, [] {
    MainManager::OpenUI().OpenGeneralAward(TaskLists::Instance().ListAward);
    GameMsgHandler::Send_Task_Everyday();
  });
  listen(DispatcherName::UI_G2C_Task_Get, [] { GameMsgHandler::Send_Task_Everyday(); });
  // If the server refuses an award, requests today's tasks, because the award may belong to a task of yesterday.
  listen([](const Refused& refused) {
    if (refused.of<G2C_Task_Get, G2C_Task_DailyDayGet, G2C_Task_DailyWeekGet>()) GameMsgHandler::Send_Task_Everyday();
  });
  SetInterFaceData();
  // Must follow SetInterFaceData(), which makes this part visible.
  Tran_dailytask.setActive(!TaskLists::Instance().ListTask.empty());  // hidden until the tasks arrive
  GameMsgHandler::Send_Task_Everyday();
}

void Page_dailytask::SetInterFaceData() {
  Tran_dailytask.setActive(true);
  tasks_.clear();
  // Records for which TaskInfo::of() returns nothing are left out of the list.
  for (const auto& record : UIDataManager::GetShowListTask())
    if (auto task = TaskInfo::of(record, ETaskType::每日任务)) tasks_.push_back(std::move(*task));
  rows_.show(tasks_, &SolTaskInfo::InitData);

  const auto& activity = TaskLists::Instance().DictTaskActivity;
  Txt_ActiveReward.show(activity.ActivityDay);
  day_.show(chestsOf(ConfigUtil::mConfigDailyTaskRewardData, activity.ListDayGet), activity.ActivityDay, activity.ListDayGet,
            [](std::int32_t chest) { GameMsgHandler::Send_Task_EverydayAward(chest); });
  Txt_Weektxt.show(activity.ActivityWeek);
  week_.show(chestsOf(ConfigUtil::mConfigWeekTaskRewardData, activity.ListWeekGet), activity.ActivityWeek, activity.ListWeekGet,
             [](std::int32_t chest) { GameMsgHandler::Send_C2G_Task_DailyWeekGet(chest); });
}
