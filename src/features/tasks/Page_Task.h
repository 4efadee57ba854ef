#pragma once
// Lists the tasks of the main story and its branches, or those of the clan.
#include "features/tasks/SolTaskInfo.h"
#include "layouts/Page_Task.h"
#include "ui/ScrollList.h"

class Page_Task : public layout::Page_Task<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolTaskInfo> rows_{*this, Tran_List, Sol_TaskInfo};

  bool ofClan_ = false;
  std::vector<TaskInfo> tasks_;  // the visible tasks

  void RequestMain();
  void RequestClan();
  void show();
  void GetAll();
};
