#pragma once
// Lists the tasks of the current chapter. When all of them are completed, the player can claim an award for the chapter. Between
// two chapters, the screen shows a part of the story.
#include "engine/task.h"
#include "features/tasks/SolTaskInfo.h"
#include "layouts/Page_chaptertask.h"
#include "ui/ScrollList.h"

class Page_chaptertask : public layout::Page_chaptertask<> {
public:
  // If the player followed a link before he could read the story after a chapter, shows it now. Returns true while a part of the
  // story is visible.
  bool showMissedStory();

protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolTaskInfo> Sol_chaptertaskItem{this, "Sol_TaskInfo"};
  ScrollList<SolTaskInfo> rows_{*this, Tran_ui_r, Sol_chaptertaskItem};

  Widget<SolAwordItem> expected_{this, "Tran_ui_l/Tran_GeneralAward/Tran_GeneralIcon"};

  std::vector<TaskInfo> tasks_;
  bool tapped_ = false;

  void Receive_Task_List();
  void showRewards();
  void LoadTitleInfo();
  void announceTitle();
  void OnClickGetAllTask();
  void CheckGameTips();

  Task<> tellStory(std::function<void()> goOn);
  Task<> showStoryPanel(const Tran& panel, bool tapSkipsFading);
};
