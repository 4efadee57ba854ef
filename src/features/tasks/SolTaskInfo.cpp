/*
 * Turns a TaskInfo into a list row and decides from its type and state what the button says,
 * whether it is visible and whether it can be tapped. InitData() keeps a copy of the task, and
 * ClickBtn() acts on that copy: it claims the awards or follows the task's link.
 */
#include "features/tasks/SolTaskInfo.h"

#include <algorithm>
#include <limits>

#include "app/CommonTool.h"
#include "data/LanguageManager.h"
#include "data/awards.h"
#include "data/task_lists.h"
#include "features/tasks/task_jump.h"
#include "handlers/Task.h"
#include "resources/LoadSpriteManager.h"
#include "ui/GameGotoManager.h"
#include "ui/item_looks.h"

namespace {

// Captions of the button, and the number of awards that fit into the row.
struct RowLook {
  const char* captions[5];  // text keys, in the order of ETaskState
  std::size_t mostAwards;
};
RowLook lookOf(ETaskType type) {
  switch (type) {
    case ETaskType::章节任务:
      return {{"未激活", "等级不够", "LangChaptertask_03", "major_section_btn_get", "LangIns20190521_06"}, 2};
    case ETaskType::每日任务:
      return {{"LangDaliyTask_14", "LangDaliyTask_15", "LangDaliyTask_05", "major_section_btn_get", "LangDaliyTask_13"}, 3};
    // Other types have captions for only two states. An empty caption hides the button, and the
    // limit on awards is in effect lifted.
    default: return {{"", "", "LangLevelUpTask_06", "LangLevelUpTask_05", ""}, std::numeric_limits<std::size_t>::max()};
  }
}

}  // namespace

void SolTaskInfo::OnLoadedUIObj() {
  setOnClick([this] { ClickBtn(); }, Btn_CompetTask);
}

void SolTaskInfo::InitData(const TaskInfo& task) {
  mInfo = task;
  const auto& record = task.mInfo;
  Img_taskIcon.show(task.icon.empty() ? "icon_task_main" : task.icon);
  Txt_HorTitle.show(task.title);
  // A description that repeats the title, or is "0", is left blank.
  Txt_info.show(task.taskContent == task.title || task.taskContent == "0" ? "" : task.taskContent);
  Txt_Count.show(LanguageManager::GetProgressString(1, record.Schedule, record.ScheduleMax));
  Sld_p->setValue(task.progress());

  const auto look = lookOf(task.mType);
  std::vector<CLS_AwardItem> awards;
  for (const auto& text : task.rewardArr)
    for (const auto& award : parseAwards(text)) awards.push_back(award);
  // Only shortens the list: for a chapter task, 5 awards become 2, while 1 stays 1.
  awards.resize(std::min(awards.size(), look.mostAwards));
  Tran_RewardScrr.show(awards);

  // A state beyond the table takes the last caption, so state 7 reads entry 4.
  const auto* caption = look.captions[std::min(std::size_t(task.mState), std::size(look.captions) - 1)];
  const bool isUnfinished = task.mState == ETaskState::未完成条件;
  const bool leadsSomewhere = CommonTool::IsValidConfigKey(task.gotoFuc) && task.gotoFuc != "-1";
  // Also true for a claimed task with full progress, which keeps its button without a link.
  const bool isReached = task.isClaimable() || (!isUnfinished && record.Schedule >= record.ScheduleMax);
  const bool growing = task.mType != ETaskType::章节任务 && task.mType != ETaskType::每日任务;
  Btn_CompetTask.node().name = !growing ? "Btn_Btn" : isUnfinished ? "Btn_GoTask" : "Btn_CompetTask";
  // An unfinished task with the link "-1" therefore has no button.
  Btn_CompetTask.setActive(*caption && (leadsSomewhere || isReached));
  MainManager::LoadSprite().setImageSprite(*Btn_CompetTask.node().get<ui::Image>(),
                                           task.isClaimable() ? "ui_common_button_03" : "ui_common_button_05");
  Txt_CompetTask.say(caption);
  UIDataManager::setButtonEnable(*Btn_CompetTask, isUnfinished || task.isClaimable());
}

void SolTaskInfo::ClickBtn() {
  if (mInfo.mState == ETaskState::已完成条件) return GameMsgHandler::SendGetTaskReward(mInfo.mType, mInfo.mInfo.Tuid);
  if (mInfo.mState != ETaskState::未完成条件) return;
  // Stored before the link is followed, because SkipToBuilding() runs as its callback and needs
  // the task.
  TaskLists::Instance().m_SkipConfigId = mInfo.configid;
  TaskLists::Instance().m_SkipETaskType = mInfo.mType;
  // The copy stays valid even if following the link changes or destroys this row.
  const std::string link = mInfo.gotoFuc;
  MainManager::Goto().OnGoTo(link, UIDataManager::SkipToBuilding);
}
