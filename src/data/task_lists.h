#pragma once
// Stores the daily tasks and the tasks for a new player's first seven days, and prepares lists of them for screens.
#include <optional>

#include "protocol/activity/Task.h"

struct TaskLists {
  static TaskLists& Instance();  // creates the object at its first use; logout deletes it

  std::vector<CLS_TaskInfo> ListTask;  // daily tasks
  CLS_DailyActivityInfo DictTaskActivity;
  std::vector<CLS_AwardItem> ListAward;  // content of the chest that the player opened most recently on the screen of daily tasks

  // Type and id of the task whose "go" button the player has tapped; id -1: none. SkipToBuilding() opens the menu of the building
  // where the player can do this task.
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
  // Tasks of the selected day, and tasks of its selected tab.
  std::vector<CLS_TaskInfo> SevenDayCurClickDayNumList, SevenDayCurClickTypeList;
  std::vector<int> SevenDayList, SevenDayTypeList;    // days that have tasks; tabs of the selected day
  std::vector<int> DayNumCanReceive, TypeCanReceive;  // days with claimable awards; the selected day's tabs with claimable awards
};

struct BuildingOfTask {
  int place = 0;   // id of the building site (ConfigBuildingPlayer::Id)
  int button = 0;  // button to mark in the building's menu; 0: no button
};

namespace UIDataManager {

void ListTaskPro();                           // sorts the daily tasks: claimable, unfinished, claimed
std::vector<CLS_TaskInfo> GetShowListTask();  // daily tasks that the lord's level has unlocked

void SevenDayListTaskDataPro();  // updates SevenDayTasks and its screen; call it when the tasks or the selection have changed
bool SevenPractiveOverTime();    // true if the lord was created at least seven days ago

// Returns the building for the task whose "go" button the player has tapped. A second call returns nothing.
std::optional<BuildingOfTask> takeSkippedBuilding();
int GetNewbieBuildingTime(int place);  // seconds since construction began on this building site

}  // namespace UIDataManager
