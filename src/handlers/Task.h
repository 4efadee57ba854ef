#pragma once
// Tasks and their awards. Daily tasks also give points, which unlock daily and weekly award chests.
#include "net/Sender.h"
#include "protocol/activity/Task.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Task_Get[] = "UI_G2C_Task_Get";
inline constexpr char UI_G2C_Task_EverydayAward[] = "UI_G2C_Task_EverydayAward";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Task_List> SendRequestTaskList{"SendRequestTaskList"};
inline const Sender<C2G_Task_ListChapter> SendRequestChapterTaskList{"SendRequestChapterTaskList"};
inline const Sender<C2G_Task_ListSprog> SendTaskListSprog{"SendTaskListSprog"};  // requests the tasks for new players
void SendGetTaskReward(ETaskType type, std::int64_t id);
void SendGetAllTaskReward(ETaskType type);

inline const Sender<C2G_Task_Daily> Send_Task_Everyday{"Send_Task_Everyday"};
inline const Sender<C2G_Task_DailyDayGet> Send_Task_EverydayAward{"Send_Task_EverydayAward"};
inline const Sender<C2G_Task_DailyWeekGet> Send_C2G_Task_DailyWeekGet{"Send_C2G_Task_DailyWeekGet"};

}  // namespace GameMsgHandler
