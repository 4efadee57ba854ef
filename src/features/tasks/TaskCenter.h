#pragma once
// The player's tasks, filed by kind, with what their design rows say. The daily ones also stand in data/task_lists.h, as the
// screen of the daily points lists them.
#include <functional>
#include <string>
#include <vector>

#include "data/GeneralAwardData.h"
#include "data/account.h"
#include "protocol/activity/Task.h"

struct TaskInfo {
  CLS_TaskInfo mInfo;
  ETaskType mType{};
  ETaskState mState{};
  std::int32_t configid = 0;          // its design row
  std::string title, taskContent;     // as players read them
  std::vector<std::string> rewardArr;  // awards
  std::string gotoFuc;                // the navigation link to where it is done; "-1" and "0": none
  std::string modelName = "fc_panjun", ShowName, WindowIcon;  // whom a clan's task is about
};

struct TaskTable : OrderedMap<std::int64_t, TaskInfo> {
  int claimable() const;  // tasks whose award waits
};

class TaskCenter {
public:
  static TaskCenter& Instance() { return account<TaskCenter>(); }
  using Action = std::function<void()>;

  TaskTable MainTask, DayTask, CampTask, BranchTask;  // under way or done, by their uids
  TaskTable ChapterTask;                              // all of the chapter, by their design rows
  CLS_ChapterTaskInfo ChapterTaskInfo;

  ETaskType currentInfoType = ETaskType::主线任务;  // of the award that was claimed last

  // Held back while a promotion in nobility waits to be shown: a new level of the lord, and a task's awards.
  GeneralAwardData JueweiAndLvAwardData1, JueweiAndLvAwardData2;

  // --- asking. A table is empty until the answer comes; `fresh` runs then.
  void OnRequestAllTask();
  void OnRequestTaskInfo(ETaskType type, Action fresh = {}, bool onlyWithClan = true);

  // --- what the server answered
  void OnGetTaskInfo(const G2C_Task_List& answer);
  void OnGetChapterTaskInfo(const G2C_Task_ListChapter& answer);
  void OnGetTaskAward(const std::vector<CLS_AwardItem>& awards);

private:
  Action OnTaskFreshEvent;

  TaskTable* tableOf(ETaskType type);
  void Refresh(ETaskType type);
};
