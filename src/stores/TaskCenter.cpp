/*
 * Requests lists of tasks and turns the answers into tables with texts and awards from the design
 * tables. An answer replaces the whole table of its type. Chapter tasks have their own request,
 * handler and event; the other four types share OnGetTaskInfo(), which ends in Refresh() to
 * announce the change and update the red dots. After a claim, the lists are requested again
 * instead of being edited here.
 */
#include "stores/TaskCenter.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/red_dots.h"
#include "data/tables/tasks.h"
#include "engine/split.h"
#include "handlers/Task.h"

using enum ETaskType;

int TaskTable::claimable() const {
  return int(std::ranges::count_if(*this, [](const auto& task) { return task.second.isClaimable(); }));
}

bool TaskCenter::isChapterDone() const {
  // Relies on the order of ETaskState: 已完成条件 and the states after it count as completed. Reads the
  // server's list, because ChapterTask omits tasks without a table row. An empty list counts as
  // done.
  return std::ranges::all_of(ChapterTaskInfo.ListTask,
                             [](const CLS_TaskInfo& task) { return ETaskState(task.State) >= ETaskState::已完成条件; });
}

TaskTable* TaskCenter::tableOf(ETaskType type) {
  switch (type) {
    case 主线任务: return &MainTask;
    case 每日任务: return &DayTask;
    case 势力任务: return &CampTask;
    case 支线任务: return &BranchTask;
    case 章节任务: return &ChapterTask;
    default: return nullptr;
  }
}

// --- requests -----------------------------------------------------------------------------------------------------------

void TaskCenter::OnRequestAllTask() {
  for (const auto type : {主线任务, 势力任务, 每日任务, 支线任务}) GameMsgHandler::SendRequestTaskList(type);
  GameMsgHandler::SendRequestChapterTaskList();
}

void TaskCenter::OnRequestTaskInfo(ETaskType type) {
  // A player without a clan gets no request for clan tasks; the table is emptied at once, so that
  // tasks of a former clan don't remain.
  if (type == 章节任务) GameMsgHandler::SendRequestChapterTaskList();
  else if (type != 势力任务 || UserDataManagerClient::IsInClan()) GameMsgHandler::SendRequestTaskList(type);
  else CampTask.clear();
}

// --- answers ------------------------------------------------------------------------------------------------------------

std::optional<TaskInfo> TaskInfo::of(const CLS_TaskInfo& info, ETaskType type) {
  TaskInfo task{.mInfo = info, .mType = type, .mState = ETaskState(info.State)};
  // Generic, because each design table has its own row type. The `requires` checks fill the icon
  // and the figure only for rows that have these columns; other tasks keep the defaults.
  const auto describe = [&](const auto& table) {
    const auto* row = table[info.Id];
    if (!row) return false;
    task.configid = row->Id;
    task.title = LanguageManager::GetTextByKey(row->Name);
    task.taskContent = LanguageManager::GetTextByKey(row->Desc);
    task.gotoFuc = row->Jump;
    // "2_0_20|2_0_5" becomes two awards, "2_0_20" and "2_0_5".
    for (const auto award : split(row->Award, '|')) task.rewardArr.emplace_back(award);
    if constexpr (requires { row->Icon; }) task.icon = row->Icon;
    if constexpr (requires { row->ModelName; }) {
      task.modelName = row->Model;
      task.ShowName = LanguageManager::GetTextByKey(row->ModelName);
      task.WindowIcon = row->Icon;
    }
    return true;
  };
  const bool known = type == 主线任务   ? describe(ConfigUtil::mConfigTaskData)
                     : type == 每日任务 ? describe(ConfigUtil::mConfigDailyTaskData)
                     : type == 势力任务 ? describe(ConfigUtil::mConfigGuildTaskData)
                     : type == 支线任务 ? describe(ConfigUtil::mConfigBranchTaskData)
                     : type == 章节任务 ? describe(ConfigUtil::mConfigChapterTaskData)
                                        : false;
  return known ? std::optional(std::move(task)) : std::nullopt;
}

namespace {

// Covers more than claimed tasks: those that are inactive or need a higher level are also left out
// of the tables.
bool isOver(const CLS_TaskInfo& task) {
  const auto state = ETaskState(task.State);
  return state == ETaskState::未激活 || state == ETaskState::等级不够 || state == ETaskState::已领取奖励;
}

}  // namespace

void TaskCenter::OnGetTaskInfo(const G2C_Task_List& answer) {
  const auto type = ETaskType(answer.TaskType);
  // Chapter tasks are excluded because their table is keyed by Id, not Tuid, and is filled by
  // OnGetChapterTaskInfo(). An unknown type changes no table.
  if (auto* table = tableOf(type); table && type != 章节任务) {
    table->clear();
    for (const auto& task : answer.ListTask)
      if (!isOver(task))
        if (auto filed = TaskInfo::of(task, type)) table->insert(task.Tuid, std::move(*filed));
  }
  Refresh();
}

void TaskCenter::OnGetChapterTaskInfo(const G2C_Task_ListChapter& answer) {
  ChapterTaskInfo = answer.TaskInfo;
  ChapterTask.clear();
  // Doesn't filter with isOver(), so claimed tasks stay in the chapter's table.
  for (const auto& task : ChapterTaskInfo.ListTask)
    if (auto filed = TaskInfo::of(task, 章节任务)) ChapterTask.insert(task.Id, std::move(*filed));
  MessageDispatcher::SendMessage(DispatcherName::UI_ChapterTask_List);
}

static const news::Names<TasksChanged> taskNews{"UI_Task_List"};

void TaskCenter::Refresh() {
  notifyChanged<TasksChanged>();
  // Daily tasks are left out of this sum because they have their own red dot. Two claimable main
  // tasks and one clan task give 3.
  const int done = MainTask.claimable() + CampTask.claimable() + BranchTask.claimable();
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::任务, done, done != 0);
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::日常任务, DayTask.claimable(), true);
}

// --- awards -------------------------------------------------------------------------------------------------------------

bool TaskCenter::OnGetTaskAward(const std::vector<CLS_AwardItem>& awards, ETaskType claimed) {
  const bool waits = UserDataManagerClient::GetJueweiUp();
  if (waits) {
    // Overwrites awards that were stored earlier; JueweiAndLvAwardData1 isn't touched.
    JueweiAndLvAwardData2 = {.AwardType = AwardType::GetAward, .Cls_award_List = awards};
    UserDataManagerClient::SetJueweiUp();
  }
  OnRequestTaskInfo(主线任务);
  // Main tasks are reloaded after every claim, so this check avoids requesting them twice.
  if (claimed != 主线任务) OnRequestTaskInfo(claimed);
  return !waits;
}
