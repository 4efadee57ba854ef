/*
 * Turns the tasks stored in two objects of the account into what screens show: sorted, filtered by
 * level, or split by day and tab. Table rows supply what a task itself lacks, such as its day, tab
 * and building. The lists for the first seven days are rebuilt as a whole from the stored tasks
 * and the current selection, then sent to the screen in a message.
 */
#include "data/task_lists.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "data/UserDataManagerClient.h"
#include "data/account.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/buildings.h"
#include "data/tables/tasks.h"

TaskLists& TaskLists::Instance() { return account<TaskLists>(); }
SevenDayTasks& SevenDayTasks::Instance() { return account<SevenDayTasks>(); }

namespace {

constexpr auto claimable = int(ETaskState::已完成条件);

void addOnce(std::vector<int>& list, int value) {
  if (!std::ranges::count(list, value)) list.push_back(value);
}

// Each task type has its own table, but these tables all name the building in the same two
// columns. An unknown task, or a type without a case, gives place 0 and button 0.
BuildingOfTask buildingOf(ETaskType type, int task) {
  const auto of = [task](const auto& table) {
    const auto* row = table.find(task);
    return row ? BuildingOfTask{row->Skip, row->GuidePlace} : BuildingOfTask{};
  };
  switch (type) {
    case ETaskType::主线任务: return of(ConfigUtil::mConfigTaskData);
    case ETaskType::每日任务: return of(ConfigUtil::mConfigDailyTaskData);
    case ETaskType::势力任务: return of(ConfigUtil::mConfigGuildTaskData);
    case ETaskType::支线任务: return of(ConfigUtil::mConfigBranchTaskData);
    case ETaskType::章节任务: return of(ConfigUtil::mConfigChapterTaskData);
    case ETaskType::新手任务: return of(ConfigUtil::mConfigSprogTaskData);
    default: return {};
  }
}

}  // namespace

void UIDataManager::ListTaskPro() {
  constexpr std::array order{ETaskState::已完成条件, ETaskState::未完成条件, ETaskState::已领取奖励};
  std::ranges::stable_sort(TaskLists::Instance().ListTask, {}, [&](const CLS_TaskInfo& task) {
    // The sort key is the position in `order`: claimable tasks get 0, unfinished ones 1 and
    // claimed ones 2. A state that isn't listed would get 3 and go last.
    return std::ranges::find(order, ETaskState(task.State)) - order.begin();
  });
}

std::vector<CLS_TaskInfo> UIDataManager::GetShowListTask() {
  std::vector<CLS_TaskInfo> shown;
  std::ranges::copy_if(TaskLists::Instance().ListTask, std::back_inserter(shown), [](const CLS_TaskInfo& task) {
    // A task without a row is left out, because its level is unknown.
    const auto* row = ConfigUtil::mConfigDailyTaskData[task.Id];
    return row && row->OpenLevel <= UserDataManagerClient::GetUserLevel();
  });
  return shown;
}

void UIDataManager::SevenDayListTaskDataPro() {
  auto& all = SevenDayTasks::Instance();
  for (auto* tasks : {&all.SevenDayCurClickDayNumList, &all.SevenDayCurClickTypeList}) tasks->clear();
  for (auto* numbers : {&all.SevenDayList, &all.SevenDayTypeList, &all.DayNumCanReceive, &all.TypeCanReceive}) numbers->clear();

  for (const auto& task : all.SevenDayListTask) {
    const auto* row = ConfigUtil::mConfigActivity7DayData[task.Id];
    if (!row) continue;
    addOnce(all.SevenDayList, row->DayNum);
    // This comes before the check for the selected day, because the other days' awards have to be
    // found too.
    if (task.State == claimable) addOnce(all.DayNumCanReceive, row->DayNum);
    if (row->DayNum != all.SevenDayCurClickDayNum) continue;
    all.SevenDayCurClickDayNumList.push_back(task);
    addOnce(all.SevenDayTypeList, row->Type);
    if (task.State == claimable) addOnce(all.TypeCanReceive, row->Type);
    if (row->Type == all.SevenDayCurClickType) all.SevenDayCurClickTypeList.push_back(task);
  }
  std::ranges::stable_sort(all.SevenDayCurClickTypeList, std::greater(), &CLS_TaskInfo::State);
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Acitvity_7Day, all.SevenDayCurClickTypeList);
}

// Counts from the moment of registration, not from midnight: a lord created at 18:00 passes the
// limit at 18:00 seven days later.
bool UIDataManager::SevenPractiveOverTime() { return ServerDateTime().Ticks - lordMisc().TickTimeRegister >= 7 * ticksPerDay; }

std::optional<BuildingOfTask> UIDataManager::takeSkippedBuilding() {
  auto& tasks = TaskLists::Instance();
  // Reading the id also resets it to -1, so the request is used up even if no building is found.
  const auto building = buildingOf(tasks.m_SkipETaskType, std::exchange(tasks.m_SkipConfigId, -1));
  if (!ConfigUtil::mConfigBuildingPlayerData.ContainsKey(building.place)) return {};
  return building;
}

int UIDataManager::GetNewbieBuildingTime(int place) {
  const auto* building = UserDataManagerClient::GetFiefBuildingData().find(place);
  if (!building) return 0;
  const auto seconds = (ServerDateTime() - (*building)->TimeBuildStart).Ticks / ticksPerSecond;
  UTLog::Log("建筑建造到现在用时:{}", seconds);
  // A start time ahead of the server's clock gives a negative difference, which is returned as 0.
  return int(std::max<std::int64_t>(seconds, 0));
}
