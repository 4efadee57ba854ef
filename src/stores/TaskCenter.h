#pragma once
// The player's tasks, filed by kind, with what their design rows say. The daily ones also stand in data/task_lists.h, as the
// screen of the daily points lists them.
#include <optional>
#include <string>
#include <vector>

#include "app/news.h"
#include "data/GeneralAwardData.h"
#include "data/account.h"
#include "protocol/activity/Task.h"

struct TaskInfo {
  static std::optional<TaskInfo> of(const CLS_TaskInfo& info,
                                    ETaskType type);  // none where the design data doesn't know the task

  CLS_TaskInfo mInfo;
  ETaskType mType{};
  ETaskState mState{};
  std::int32_t configid = 0;                                  // its design row
  std::string title, taskContent;                             // as players read them
  std::vector<std::string> rewardArr;                         // awards
  std::string gotoFuc;                                        // the navigation link to where it is done; "-1" and "0": none
  std::string icon;                                           // a sprite; those of chapters have none
  std::string modelName = "fc_panjun", ShowName, WindowIcon;  // whom a clan's task is about

  bool isClaimable() const { return mState == ETaskState::已完成条件; }
  float progress() const { return mInfo.ScheduleMax > 0 ? float(mInfo.Schedule) / float(mInfo.ScheduleMax) : 1; }
};

struct TasksChanged {};  // news; chapters tell theirs by UI_ChapterTask_List

struct TaskTable : OrderedMap<std::int64_t, TaskInfo> {
  int claimable() const;  // tasks whose award waits
};

class TaskCenter {
public:
  static TaskCenter& Instance() { return account<TaskCenter>(); }

  TaskTable MainTask, DayTask, CampTask, BranchTask;  // under way or done, by their uids
  TaskTable ChapterTask;                              // all of the chapter, by their design rows
  CLS_ChapterTaskInfo ChapterTaskInfo;
  bool isChapterDone() const;  // nothing of it is left to do

  // Held back while a promotion in nobility waits to be shown: a new level of the lord, and a task's awards.
  GeneralAwardData JueweiAndLvAwardData1, JueweiAndLvAwardData2;

  // --- asking. Until the answer comes a table keeps what was known.
  void OnRequestAllTask();
  void OnRequestTaskInfo(ETaskType type);

  // --- what the server answered
  void OnGetTaskInfo(const G2C_Task_List& answer);
  void OnGetChapterTaskInfo(const G2C_Task_ListChapter& answer);
  bool OnGetTaskAward(const std::vector<CLS_AwardItem>& awards, ETaskType claimed);  // whether they can be shown now

private:
  TaskTable* tableOf(ETaskType type);
  void Refresh();
};
