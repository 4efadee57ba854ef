/*
 * Fills one task row from a copy of the server's task and lets the button act on that copy when it
 * is tapped. SetData must therefore run again whenever the task's state changes.
 */
#include "features/activities/seven_day/SolsevenPtitleitemthree.h"

#include "data/LanguageManager.h"
#include "data/tables/tasks.h"
#include "handlers/Acitvity.h"
#include "ui/GameGotoManager.h"
#include "ui/item_looks.h"

using enum ETaskState;

void SolsevenPtitleitemthree::OnLoadedUIObj() {
  setOnClick([this] { LingquOrQianWangClick(); }, Btn_Btnthree);
}

void SolsevenPtitleitemthree::SetData(const CLS_TaskInfo& task) {
  CurData = task;
  if (const auto* row = ConfigUtil::mConfigActivity7DayData[task.Id]) {
    Txt_namethree.say(row->Name);
    Tran_ItemAreathree.show(row->Award);
  }
  Txt_numthree.show(LanguageManager::GetProgressString(1, task.Schedule, task.ScheduleMax));
  // The button has three looks: ready is green, unfinished is yellow, and claimed is yellow but
  // disabled.
  const bool ready = ETaskState(task.State) == 已完成条件, claimed = ETaskState(task.State) == 已领取奖励;
  Txt_btnnamethree.say(ready ? "major_section_btn_get" : claimed ? "LangDaliyTask_13" : "LangIns_0225_120");
  UIDataManager::SetButtonToGrey(*Btn_Btnthree, ready ? ButtonType::green3 : ButtonType::yellow5, !claimed);
}

void SolsevenPtitleitemthree::LingquOrQianWangClick() {
  const auto state = ETaskState(CurData.State);
  if (state == 已完成条件) return GameMsgHandler::SendActivty7DayGet(CurData.Id);
  // The comparison relies on the order of the enum's values: only states before 已完成条件 lead to the
  // task's screen.
  if (const auto* row = ConfigUtil::mConfigActivity7DayData[CurData.Id]; row && state < 已完成条件)
    MainManager::Goto().OnGoTo(row->Jump);
}
