// Panel at the left edge: the player's progress in the current chapter of tasks, and the next task.
#include <vector>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/Util.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/tasks.h"
#include "features/city/Page_CityUI.h"
#include "handlers/Task.h"
#include "protocol/core/player_flags.h"
#include "resources/ObjectPoolManager.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/TaskCenter.h"
#include "ui/UIManager.h"

namespace {

class TaskTracker : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    onTap([this] { ClickBtntask(); }, screen.Img_newbieTaskClick);
    screen.listen(DispatcherName::UI_ChapterTask_List, [this] { RefreshTask(), closed_ = hasLevelForLocked(), showTracker(); });
    screen.listen<G2C_Task_ListSprog>([this] { SettingNewbieTaskState(); });
    screen.listen<LordChanged>([this] { openNextChapter(); });
    screen.delay(1, [this] { LoadNewBieTaskUiEff(); });
    GameMsgHandler::SendTaskListSprog();
  }
  void refresh() override { RefreshTask(); }

private:
  const ConfigBuilt* shown_ = nullptr;  // the chapter of tasks that the panel shows
  bool locked_ = false;                 // true while the player's level is too low for the chapter that the panel shows
  bool closed_ = false;                 // true if the server keeps the chapter locked although the player has reached its level
  bool claimable_ = false;              // true if the player can claim an award for the chapter's tasks
  bool answered_ = false;               // true after the server has sent the tasks for new players

  bool hasLevelForLocked() const { return locked_ && shown_ && lord().Level >= shown_->Level; }
  void SettingNewbieTaskState();
  void RefreshTask();
  void openNextChapter();
  void showChapter();
  void showTasks(bool claimable);
  void showTracker();
  void LoadNewBieTaskUiEff();
  void ClickBtntask();
};

const CityPanel::Registration<TaskTracker> registration{CityPanel::Place::TaskTracker};

void TaskTracker::SettingNewbieTaskState() {
  UIDataManager::IsChangeSences = false;
  answered_ = true;
  showTracker();
}

// Shows the panel in cities and on the world map if there are tasks. Hides it during a siege, and if designers have removed the
// next chapter's title, because the server then never opens this chapter.
void TaskTracker::showTracker() {
  const auto& scene = MainManager::Scene();
  const bool show =
      (scene.IsCity() || scene.IsBigMap()) && answered_ && shown_ && !closed_ && !BigMapPvpDataPro::Instance().EnterBigMapPvp;
  if (show == screen.Tran_NewbieTask->activeSelf()) return;
  screen.Tran_NewbieTask.setActive(show);
  show ? screen.OpenGameTips() : screen.HideGameTips();
}

void TaskTracker::RefreshTask() {
  const bool claimable = lordMisc()[EFlagBool::章节任务可领];
  screen.Tran_ganTanHao.setActive(claimable);
  if (!std::exchange(claimable_, claimable) && claimable)
    GameMsgHandler::SendRequestChapterTaskList();  // requests the new progress

  const auto& store = TaskCenter::Instance();
  const bool over = ETaskState(store.ChapterTaskInfo.State) == ETaskState::已领取奖励;
  if (!over && store.ChapterTask.empty()) return;  // the server hasn't sent the tasks yet
  shown_ = ConfigUtil::mConfigBuiltData.find(store.ChapterTaskInfo.Id + (over ? 1 : 0));
  locked_ = over;
  if (shown_) showChapter();
  if (shown_ && !over) showTasks(claimable);
  showTracker();
}

// Requests the next chapter of tasks when the player has reached the level that this chapter needs.
void TaskTracker::openNextChapter() {
  if (closed_ || !hasLevelForLocked()) return;
  locked_ = false;
  TaskCenter::Instance().OnRequestTaskInfo(ETaskType::章节任务);
}

void TaskTracker::showChapter() {
  const auto& row = *shown_;
  screen.Txt_NewbieTaskTitle.say(row.Name);
  screen.Txt_ChapterNum.say(row.Nam3);
  screen.Txt_ChapterTask.say("Chapter_opensAt", row.Level);
  screen.Txt_ChapterTask.setActive(locked_);
  screen.Tran_huoYan.setActive(!locked_);
  for (const auto* text : {&screen.Txt_NewbieTaskTextNum, &screen.Txt_NewbieTaskDesc, &screen.Txt_TaskSchedule})
    text->setActive(!locked_);
}

void TaskTracker::showTasks(bool claimable) {
  const auto& store = TaskCenter::Instance();
  std::vector<const TaskInfo*> open;
  for (const auto& [id, task] : store.ChapterTask)
    if (task.mState == ETaskState::未完成条件) open.push_back(&task);
  const int all = int(store.ChapterTask.size());
  screen.Txt_NewbieTaskTextNum.show(formatText("<color=#9cf33f>({0}/{1})</color>", all - int(open.size()), all));

  const bool done = open.empty() || (claimable && ETaskState(store.ChapterTaskInfo.State) == ETaskState::已完成条件);
  screen.Txt_TaskSchedule.setActive(!done);
  if (done) return screen.Txt_NewbieTaskDesc.say("Chaptertask_tips02");
  const auto& next = *open.front();
  screen.Txt_NewbieTaskDesc.show(next.taskContent);
  screen.Txt_TaskSchedule.show(LanguageManager::GetProgressString(1, next.mInfo.Schedule, next.mInfo.ScheduleMax));
}

void TaskTracker::LoadNewBieTaskUiEff() {
  const std::pair<Node&, const char*> effects[]{{screen.Tran_guangQuan.node(), "eff_ui_xsyd_yuan_k"},
                                                {screen.Tran_huoYan.node(), "eff_ui_xsyd_yuan_h"},
                                                {screen.Tran_ganTanHao.node(), "eff_ui_gantaohao"},
                                                {screen.Txt_ChapterTask.node(), "eff_ui_gantaohao"}};
  for (const auto& [anchor, name] : effects)
    if (auto* effect = MainManager::Pool().GetObjectPoolRes(name)) effect->setParent(anchor, Keep::LocalPlace);
}

void TaskTracker::ClickBtntask() {
  if (locked_) MainManager::UI().ShowPopUp(Util::StringFormat("Levelnotenough_Tips", shown_->Level));
  else MainManager::UI().open("Page_chaptertask");
}

}  // namespace
