#include "features/tasks/SolTaskInfo.h"

#include "app/CommonTool.h"
#include "data/LanguageManager.h"
#include "data/awards.h"
#include "data/task_lists.h"
#include "engine/script/hook.h"
#include "features/buildings/task_jump.h"
#include "handlers/Task.h"
#include "resources/LoadSpriteManager.h"
#include "ui/GameGotoManager.h"
#include "ui/item_looks.h"

namespace {

struct ButtonLook {
  const char* caption;  // a text key
  const char* sprite;
  bool works;
};
ButtonLook lookOf(ETaskState state) {
  switch (state) {
    case ETaskState::未激活: return {"LangDaliyTask_14", "ui/button_plain", false};
    case ETaskState::等级不够: return {"LangDaliyTask_15", "ui/button_plain", false};
    case ETaskState::未完成条件: return {"LangDaliyTask_05", "ui/button_plain", true};
    case ETaskState::已完成条件: return {"major_section_btn_get", "ui/button", true};
    default: return {"LangDaliyTask_13", "ui/button_plain", false};
  }
}

}  // namespace

void SolTaskInfo::OnLoadedUIObj() {
  setOnClick([this] { ClickBtn(); }, Btn_CompetTask);
}

void SolTaskInfo::InitData(const TaskInfo& task) {
  mInfo = task;
  const auto& record = task.mInfo;
  MainManager::LoadSprite().setImageSprite(*Img_taskIcon, task.icon.empty() ? "icon_task_main" : task.icon);
  Txt_HorTitle->setText(task.title);
  Txt_info->setText(task.taskContent == task.title ? "" : task.taskContent);
  Txt_Count->setText(LanguageManager::GetProgressString(1, record.Schedule, record.ScheduleMax, true));
  Sld_p->setValue(task.progress());

  std::vector<CLS_AwardItem> awards;
  for (const auto& text : task.rewardArr)
    for (const auto& award : parseAwards(text == "0" ? "" : text)) awards.push_back(award);
  rewards_.show(int(awards.size()), [&](SolAwordItem& cell, int index) { cell.setItem(awards[std::size_t(index)]); });

  const auto look = lookOf(task.mState);
  const bool leadsSomewhere = CommonTool::IsValidConfigKey(task.gotoFuc) && task.gotoFuc != "-1";
  Btn_CompetTask.setActive(leadsSomewhere || task.mState != ETaskState::未完成条件);
  MainManager::LoadSprite().setImageSprite(*Btn_CompetTask.node().get<ui::Image>(), look.sprite);
  Txt_CompetTask->setText(LanguageManager::GetTextByKey(look.caption));
  UIDataManager::setButtonEnable(*Btn_CompetTask, look.works);
}

void SolTaskInfo::ClickBtn() {
  HOTFIX(this);
  if (mInfo.mState == ETaskState::已完成条件) return GameMsgHandler::SendGetTaskReward(mInfo.mType, mInfo.mInfo.Tuid);
  if (mInfo.mState != ETaskState::未完成条件) return;
  TaskLists::Instance().m_SkipConfigId = mInfo.configid;
  TaskLists::Instance().m_SkipETaskType = mInfo.mType;
  const std::string link = mInfo.gotoFuc;  // following it may close this list
  MainManager::Goto().OnGoTo(link, UIDataManager::SkipToBuilding);
}
