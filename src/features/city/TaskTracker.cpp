// The chapter of tasks at the left edge: what is to be done next, and how far the player is.
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/tasks.h"
#include "engine/script/hook.h"
#include "features/city/Page_CityUI.h"
#include "features/tasks/TaskCenter.h"
#include "features/worldmap/BigMapPvpDataPro.h"
#include "handlers/Task.h"
#include "ui/UIManager.h"

namespace {

class TaskTracker : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    onTap([this] { ClickBtntask(); }, Img_newbieTaskClick);
    screen.listen(DispatcherName::UI_ChapterTask_List, [this](const Payload&) { RefreshTask(); });
    screen.listen(DispatcherName::UI_G2C_Task_ListSprog, [this](const Payload&) { SettingNewbieTaskState(); });
    RefreshTask();
    GameMsgHandler::SendTaskListSprog();
  }
  void refresh() override { showMark(); }

private:
  Tran Tran_NewbieTask{&screen, "Tran_NewbieTask"};
  Image Img_newbieTaskClick{&screen, "Tran_NewbieTask/Img_newbieTaskClick"};
  Text Txt_NewbieTaskTitle{&screen, "Tran_NewbieTask/Img_newbieTaskClick/Img_NewbieTaskTextBg/Txt_NewbieTaskTitle"};
  Text Txt_NewbieTaskTextNum{&screen, "Tran_NewbieTask/Img_newbieTaskClick/Img_NewbieTaskTextBg/Txt_NewbieTaskTextNum"};
  Text Txt_NewbieTaskDesc{&screen, "Tran_NewbieTask/Img_newbieTaskClick/Img_NewbieTaskTextBg/Txt_NewbieTaskDesc"};
  Text Txt_TaskSchedule{&screen, "Tran_NewbieTask/Img_newbieTaskClick/Img_NewbieTaskTextBg/Txt_TaskSchedule"};
  Tran Tran_ganTanHao{&screen, "Tran_NewbieTask/Img_newbieTaskClick/Tran_ganTanHao"};  // something can be claimed

  const ConfigBuilt* locked_ = nullptr;  // the chapter that comes next, at a higher level

  static bool isClaimable() {
    const auto* misc = UserDataManagerClient::GetUserInfoMisc();
    return misc && (*misc)[EFlagBool::章节任务可领];
  }
  void showMark() { Tran_ganTanHao.setActive(isClaimable()); }

  void SettingNewbieTaskState();
  void RefreshTask();
  void ClickBtntask();
};

const CityPanel::Joins<TaskTracker> joins{70};

void TaskTracker::SettingNewbieTaskState() {
  HOTFIX(&screen);
  UIDataManager::IsChangeSences = false;
  const bool besieging = BigMapPvpDataPro::Instance().EnterBigMapPvp;
  Tran_NewbieTask.setActive(!besieging && !TaskCenter::Instance().ChapterTask.empty());
  besieging ? screen.HideGameTips() : screen.OpenGameTips();
}

void TaskTracker::RefreshTask() {
  HOTFIX(&screen);
  showMark();
  const auto& store = TaskCenter::Instance();
  const auto& chapter = store.ChapterTaskInfo;
  const bool over = ETaskState(chapter.State) == ETaskState::已领取奖励;
  locked_ = over ? ConfigUtil::mConfigBuiltData.find(chapter.Id + 1) : nullptr;
  const auto* row = locked_ ? locked_ : ConfigUtil::mConfigBuiltData.find(chapter.Id);
  if (!row || store.ChapterTask.empty()) return;
  Txt_NewbieTaskTitle->setText(LanguageManager::GetTextByKey(row->Name));
  const TaskInfo* next = nullptr;  // to be done
  int open = 0;
  for (const auto& [id, task] : store.ChapterTask)
    if (task.mState == ETaskState::未完成条件) {
      ++open;
      if (!next) next = &task;
    }
  const int all = int(store.ChapterTask.size());
  Txt_NewbieTaskTextNum->setText(locked_ ? "" : formatText("<color=#9cf33f>({0}/{1})</color>", all - open, all));
  Txt_TaskSchedule->setText(next ? LanguageManager::GetProgressString(1, next->mInfo.Schedule, next->mInfo.ScheduleMax) : "");
  if (locked_) Txt_NewbieTaskDesc->setText(formatText("<color=#fe2f2f>{0}</color>级开启", locked_->Level));
  else Txt_NewbieTaskDesc->setText(next ? next->taskContent : LanguageManager::GetTextByKey("Chaptertask_tips02"));
  Tran_NewbieTask.setActive(!BigMapPvpDataPro::Instance().EnterBigMapPvp);
}

void TaskTracker::ClickBtntask() {
  HOTFIX(&screen);
  if (locked_) MainManager::UI().ShowPopUp(Util::StringFormat("Levelnotenough_Tips", locked_->Level));
  else MainManager::UI().OpenUI("Page_chaptertask", EUIOderType::StackUI);
}

}  // namespace
