#pragma once
// The growing tasks: the main story with its branches, and those of the clan.
#include "features/tasks/SolTaskInfo.h"
#include "ui/ScrollList.h"

class Page_Task : public UIRefreshed<ETaskType> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const ETaskType& told) override;  // the tasks of this kind have come

private:
  Tran Tran_Hud{this, "Tran_Hud"};
  Toggle Tog_main{this, "Tran_tabs/Tog_main"}, Tog_aren{this, "Tran_tabs/Tog_aren"};
  Tran Tran_List{this, "Tran_List"};
  RowTemplate<SolTaskInfo> Sol_TaskInfo{this, "Sol_TaskInfo"};
  ScrollList<SolTaskInfo> rows_{*this, Tran_List, Sol_TaskInfo};
  Text Txt_taskTip{this, "Txt_taskTip"};
  Button Btn_GetAllMainTask{this, "Btn_GetAllMainTask"};

  bool ofClan_ = false;
  std::vector<TaskInfo> tasks_;  // on show

  void RequestMain();
  void RequestClan();
  void show();
  void GetAll();
};
