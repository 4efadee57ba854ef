/*
 * Lists the player's tasks under two tabs, one for main and branch tasks and one for the clan's
 * tasks. ofClan_ holds the chosen tab. Choosing a tab requests its tasks and calls show at once,
 * which draws what TaskCenter already holds; TasksChanged then draws the list again. show also
 * sets the toggles and red dots, so they follow from ofClan_ and TaskCenter alone.
 */
#include "features/tasks/Page_Task.h"

#include <algorithm>
#include <tuple>

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/screen_state.h"
#include "handlers/Task.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/TextColorManager.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Task> screen;

using enum ETaskType;

void Page_Task::OnLoadedUIObj() {
  ShowTitle(*Tran_Hud, "LangLevelUpTask_01", {}, {}, closer());
  setOnClick([this] { RequestMain(); }, Tog_main);
  setOnClick([this] { RequestClan(); }, Tog_aren);
  setOnClick([this] { GetAll(); }, Btn_GetAllMainTask);
  listen<TasksChanged>([this] { show(); });
  // The clan's tasks open if a link asks for the tab "city" or if show last stored that tab in
  // chosenTab. Otherwise the main tasks open.
  if (UIDataManager::takeLink().tab != "city" && !chosenTab<bool>(*this)) return RequestMain();
  ofClan_ = true;  // if the player has no clan, the list is empty and a text explains why
  TaskCenter::Instance().OnRequestTaskInfo(势力任务);
  show();
}

void Page_Task::RequestMain() {
  ofClan_ = false;
  for (const auto type : {主线任务, 支线任务}) TaskCenter::Instance().OnRequestTaskInfo(type);
  show();
}

void Page_Task::RequestClan() {
  if (UserDataManagerClient::IsInClan()) {
    ofClan_ = true;
    TaskCenter::Instance().OnRequestTaskInfo(势力任务);
  } else {
    prompt("LangIns_190620_015");
  }
  // Needed even if the player has no clan: ofClan_ is then unchanged, and show sets the toggles to
  // match it again after the tap.
  show();
}

// Lists the tasks. Tasks with a claimable award come first, then the others, sorted by progress.
void Page_Task::show() {
  auto& all = TaskCenter::Instance();
  chosenTab<bool>(*this) = ofClan_;
  Tog_main->setOn(!ofClan_);
  Tog_aren->setOn(ofClan_);
  for (const auto* tab : {&Tog_main, &Tog_aren})  // colour 110 is white, 111 is gray
    tab->node().getBelow<ui::Text>()->setColor(TextColorManager::GetColorByIndex((*tab)->on() ? 110 : 111));
  Com_LittleRedDot::Show(*this, Tog_main.node(), all.MainTask.claimable() + all.BranchTask.claimable() > 0, 0, {66, 18});
  Com_LittleRedDot::Show(*this, Tog_aren.node(), all.CampTask.claimable() > 0, 0, {66, 18});

  tasks_.clear();
  for (const auto* table : ofClan_ ? std::vector{&all.CampTask} : std::vector{&all.MainTask, &all.BranchTask})
    for (const auto& [id, task] : *table) tasks_.push_back(task);
  // std::greater puts true before false and a progress of 0.8 before 0.3. The stable sort keeps
  // equal tasks in the order in which they were added, main tasks before branch tasks.
  std::ranges::stable_sort(tasks_, std::greater(),
                           [](const TaskInfo& task) { return std::tuple(task.isClaimable(), task.progress()); });
  rows_.show(tasks_, &SolTaskInfo::InitData, rows_.switchTo(ofClan_));
  Txt_taskTip.setActive(tasks_.empty());
  // An empty list has two possible reasons: the player has no clan, or no tasks are left.
  Txt_taskTip.say(ofClan_ && !UserDataManagerClient::IsInClan() ? "temporary_city_task_explain" : "Tasks_allDone");
}

void Page_Task::GetAll() {
  // Also true for an empty list, so no request is sent then.
  if (std::ranges::none_of(tasks_, &TaskInfo::isClaimable)) return prompt("LangIns20190521_123");
  // Each request covers one type of task, so the main tab needs two.
  for (const auto type : ofClan_ ? std::vector{势力任务} : std::vector{主线任务, 支线任务})
    GameMsgHandler::SendGetAllTaskReward(type);
}
