/*
 * Stores the task lists and shows the awards for claimed tasks. Ordinary and chapter tasks go to
 * TaskCenter, daily ones to TaskLists. The answers for one claimed task and for all of them share
 * reward(), where TaskCenter's result decides which screen the player sees.
 */
#include "handlers/Task.h"

#include "app/MessageDispatcher.h"
#include "data/task_lists.h"
#include "net/Handlers.h"
#include "stores/TaskCenter.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

TaskCenter& tasks() { return TaskCenter::Instance(); }

// Claim is the request that belongs to the answer, and the task type is read from it. If the
// request is no longer known, the type falls back to 主线任务.
template <class Claim>
void reward(const std::vector<CLS_AwardItem>& awards) {
  const auto claim = currentRequest<Claim>();
  const auto type = claim ? ETaskType(claim->TaskType) : ETaskType::主线任务;
  if (tasks().OnGetTaskAward(awards, type)) MainManager::OpenUI().OpenGeneralAward(awards);
  else MainManager::UI().open("Page_Title_Promotion");  // this screen shows the awards when it closes
}

void rewarded(const Received<G2C_Task_Get>& answer) {
  // Sends the event here, because announce() would send it only after the pop-up with the awards has opened.
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Task_Get, answer.body);
  reward<C2G_Task_Get>(answer.body.ListAward);
}

void allRewarded(const Received<G2C_Task_GetAll>& answer) {
  reward<C2G_Task_GetAll>(answer.body.ListAward);
  // Requests the chapter tasks again, whichever type has been claimed.
  tasks().OnRequestTaskInfo(ETaskType::章节任务);
}

void dailyListed(const Received<G2C_Task_Daily>& answer) {
  TaskLists::Instance().ListTask = answer.body.ListTask;
  TaskLists::Instance().DictTaskActivity = answer.body.DailyActivityInfo;
  // Gets no arguments, so the new tasks and activity must already be in TaskLists.
  UIDataManager::ListTaskPro();
}

// Generic, because the daily and the weekly chest have different answer types; it needs only their
// ListAward.
constexpr auto keepAward = [](const auto& answer) { TaskLists::Instance().ListAward = answer.body.ListAward; };

const Handlers handlers{
    on<G2C_Task_List>("ReciveTaskInfoList", [](const auto& answer) { tasks().OnGetTaskInfo(answer.body); }).reads(),
    on<G2C_Task_ListChapter>("ReciveChapterTaskInfoList", [](const auto& answer) { tasks().OnGetChapterTaskInfo(answer.body); })
        .reads(),
    on<G2C_Task_ListSprog>("Recive_Task_ListSprog").reads().announce("UI_G2C_Task_ListSprog"),
    on<G2C_Task_Get>("ReciveTaskReward", rewarded),
    on<G2C_Task_GetAll>("ReciveAllTaskReward", allRewarded).announce("UI_G2C_Task_GetAll"),

    on<G2C_Task_Daily>("Receive_Task_Everyday", dailyListed).reads().announce("UI_G2C_Task_Everyday"),
    on<G2C_Task_DailyDayGet>("Receive_Task_EverydayAward", keepAward).announce(DispatcherName::UI_G2C_Task_EverydayAward),
    on<G2C_Task_DailyWeekGet>("Receive_G2C_Task_DailyWeekGet", keepAward).announce(DispatcherName::UI_G2C_Task_EverydayAward),
};

}  // namespace

// The type travels as one byte, so values of ETaskType must stay within 0 to 255; reward()
// converts it back.
void GameMsgHandler::SendGetTaskReward(ETaskType type, std::int64_t id) {
  send(C2G_Task_Get{.TaskType = std::uint8_t(type), .Tuid = id});
}

void GameMsgHandler::SendGetAllTaskReward(ETaskType type) { send(C2G_Task_GetAll{.TaskType = std::uint8_t(type)}); }
