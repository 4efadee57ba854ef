#pragma once
// The player's tasks as the server sent them, and as screens list them.
#include <optional>

#include "protocol/activity/Task.h"

struct TaskLists {
  static TaskLists& Instance();  // creates the object at its first use; logout deletes it

  std::vector<CLS_TaskInfo> ListTask;  // daily tasks
  CLS_DailyActivityInfo DictTaskActivity;
  std::vector<CLS_AwardItem> ListAward;  // awards of the last finished task

  // The task whose building is shown after its navigation link was followed; -1: no task.
  ETaskType m_SkipETaskType = ETaskType::主线任务;
  int m_SkipConfigId = -1;
};

// The tasks of the first week, by day and by tab of the day.
struct SevenDayTasks {
  static SevenDayTasks& Instance();

  std::vector<CLS_TaskInfo> SevenDayListTask;
  std::vector<CLS_AwardItem> SevenDayListAward;
  int SevenDayCurClickDayNum = 1, SevenDayCurClickType = 1;  // selected on the screen

  // --- calculated by SevenDayListTaskDataPro()
  std::vector<CLS_TaskInfo> SevenDayCurClickDayNumList, SevenDayCurClickTypeList;  // tasks of the selected day and tab
  std::vector<int> SevenDayList, SevenDayTypeList;                                 // all days; tabs of the selected day
  std::vector<int> DayNumCanReceive, TypeCanReceive;                               // days and tabs with an award to claim
};

struct BuildingOfTask {
  int place = 0;   // place in the fief
  int button = 0;  // button to point at; 0: no button
};

namespace UIDataManager {

void ListTaskPro();                           // sorts the daily tasks: claimable ones first, claimed ones last
std::vector<CLS_TaskInfo> GetShowListTask();  // daily tasks that the lord's level has unlocked

void SevenDayListTaskDataPro();  // updates the lists after new data or another selection, and notifies the screen
bool SevenPractiveOverTime();    // true if the first week is over

std::optional<BuildingOfTask> takeSkippedBuilding();  // returns the building of task m_SkipConfigId, and resets this id
int GetNewbieBuildingTime(int place);                 // seconds since the construction of the building at this place began

}  // namespace UIDataManager
