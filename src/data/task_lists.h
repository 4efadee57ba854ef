#pragma once
// The player's tasks as the server told them, and as screens list them.
#include <optional>

#include "protocol/activity/Task.h"

struct TaskLists {
  static TaskLists& Instance();  // of the present login

  std::vector<CLS_TaskInfo> ListTask;  // daily ones
  CLS_DailyActivityInfo DictTaskActivity;
  std::vector<CLS_AwardItem> ListAward;  // of the task that was finished last

  // The task whose building is shown once its navigation link has led there; -1: none.
  ETaskType m_SkipETaskType = ETaskType::主线任务;
  int m_SkipConfigId = -1;
};

// The tasks of the first week, by day and by tab.
struct SevenDayTasks {
  static SevenDayTasks& Instance();

  std::vector<CLS_TaskInfo> SevenDayListTask;
  std::vector<CLS_AwardItem> SevenDayListAward;
  int SevenDayCurClickDayNum = 1, SevenDayCurClickType = 1;  // chosen on the screen

  // --- what follows from them
  std::vector<CLS_TaskInfo> SevenDayCurClickDayNumList, SevenDayCurClickTypeList;  // of the chosen day; of its chosen tab
  std::vector<int> SevenDayList, SevenDayTypeList;                                 // days; tabs of the chosen day
  std::vector<int> DayNumCanReceive, TypeCanReceive;                               // those with an award to claim
};

struct BuildingOfTask {
  int place = 0;   // in the fief
  int button = 0;  // to point at; 0: none
};

namespace UIDataManager {

void ListTaskPro();                           // sorts the daily tasks: what can be claimed leads, what is claimed comes last
std::vector<CLS_TaskInfo> GetShowListTask();  // daily ones that the lord's level has opened

void SevenDayListTaskDataPro();  // after news or another choice: lists anew, and tells the screen
bool SevenPractiveOverTime();    // the first week is over

std::optional<BuildingOfTask> takeSkippedBuilding();  // of the task m_SkipConfigId, once
int GetNewbieBuildingTime(int place);                 // seconds that the building there has been under construction

}  // namespace UIDataManager
