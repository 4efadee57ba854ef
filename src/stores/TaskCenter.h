#pragma once
// The player's tasks by type, with names and awards from the design tables. The screen Page_dailytask uses another list of the
// daily tasks: data/task_lists.h.
#include <optional>
#include <string>
#include <vector>

#include "app/news.h"
#include "data/GeneralAwardData.h"
#include "data/account.h"
#include "protocol/activity/Task.h"

struct TaskInfo {
  // Returns nullopt if the design tables don't contain the task.
  static std::optional<TaskInfo> of(const CLS_TaskInfo& info, ETaskType type);

  CLS_TaskInfo mInfo;
  ETaskType mType{};
  ETaskState mState{};
  std::int32_t configid = 0;                                  // id of the task's table row
  std::string title, taskContent;                             // translated texts
  std::vector<std::string> rewardArr;                         // awards, such as "2_0_20": EAwardType, id, count
  std::string gotoFuc;                                        // navigation link to the screen for this task; "-1" and "0": none
  std::string icon;                                           // sprite name; empty for chapter tasks
  std::string modelName = "fc_panjun", ShowName, WindowIcon;  // only for clan tasks: model, name and icon of a figure

  bool isClaimable() const { return mState == ETaskState::已完成条件; }
  float progress() const { return mInfo.ScheduleMax > 0 ? float(mInfo.Schedule) / float(mInfo.ScheduleMax) : 1; }
};

struct TasksChanged {};  // event: the tasks have changed; for chapter tasks, the event is UI_ChapterTask_List

struct TaskTable : OrderedMap<std::int64_t, TaskInfo> {
  int claimable() const;  // number of tasks with a claimable award
};

class TaskCenter {
public:
  static TaskCenter& Instance() { return account<TaskCenter>(); }

  TaskTable MainTask, DayTask, CampTask, BranchTask;  // tasks in progress or claimable, keyed by the task's Tuid
  TaskTable ChapterTask;                              // all tasks of the current chapter, keyed by the task's Id
  CLS_ChapterTaskInfo ChapterTaskInfo;
  bool isChapterDone() const;  // all tasks of the chapter are completed
  int claimedChapter = 0;      // chapter whose award the player claims, until Page_chaptertask tells the story after it; 0: none

  // Awards for a level-up and for a task. They are shown after the player has closed the screen for a new title of nobility.
  GeneralAwardData JueweiAndLvAwardData1, JueweiAndLvAwardData2;

  // --- requests. The tables keep their old data until the answer arrives.
  void OnRequestAllTask();
  void OnRequestTaskInfo(ETaskType type);

  // --- handlers of the server's answers
  void OnGetTaskInfo(const G2C_Task_List& answer);
  void OnGetChapterTaskInfo(const G2C_Task_ListChapter& answer);
  // Returns true if the caller must show the awards now. If the player gets a new title of nobility, stores the awards instead
  // and returns false, because the screen for the title must be shown first.
  bool OnGetTaskAward(const std::vector<CLS_AwardItem>& awards, ETaskType claimed);

private:
  TaskTable* tableOf(ETaskType type);
  void Refresh();
};
