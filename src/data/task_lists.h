#pragma once
// Stores the player's tasks, and prepares lists of tasks for screens.
#include <optional>

#include "protocol/activity/Task.h"

struct TaskLists {
  static TaskLists& Instance();  // creates the object at its first use; logout deletes it

  std::vector<CLS_TaskInfo> ListTask;  // daily tasks
  CLS_DailyActivityInfo DictTaskActivity;
  std::vector<CLS_AwardItem> ListAward;  // awards from the chest for daily or weekly points that was opened last

  // The task whose building is shown after its navigation link was followed; -1: no task.
  ETaskType m_SkipETaskType = ETaskType::主线任务;
  int m_SkipConfigId = -1;
};

// Tasks for the first seven days of a new player. Each day has several tabs.
struct SevenDayTasks {
  static SevenDayTasks& Instance();

  std::vector<CLS_TaskInfo> SevenDayListTask;
  std::vector<CLS_AwardItem> SevenDayListAward;
  int SevenDayCurClickDayNum = 1, SevenDayCurClickType = 1;  // day and tab that are selected on the screen

  // --- calculated by SevenDayListTaskDataPro()
  std::vector<CLS_TaskInfo> SevenDayCurClickDayNumList, SevenDayCurClickTypeList;  // tasks of the selected day and tab
  std::vector<int> SevenDayList, SevenDayTypeList;                                 // all days; tabs of the selected day
  std::vector<int> DayNumCanReceive, TypeCanReceive;                               // days and tabs with an award to claim
};

struct BuildingOfTask {
  int place = 0;   // id of the building site (ConfigBuildingPlayer::Id)
  int button = 0;  // button to mark in the building's menu; 0: no button
};

namespace UIDataManager {

void ListTaskPro();                           // sorts the daily tasks: claimable ones first, claimed ones last
std::vector<CLS_TaskInfo> GetShowListTask();  // daily tasks that the lord's level has unlocked

void SevenDayListTaskDataPro();  // call this after new data or another selection; updates the lists and notifies the screen
bool SevenPractiveOverTime();    // true if the first week is over

std::optional<BuildingOfTask> takeSkippedBuilding();  // returns the building of task m_SkipConfigId, and resets this id
int GetNewbieBuildingTime(int place);                 // seconds since construction began on this building site

}  // namespace UIDataManager
