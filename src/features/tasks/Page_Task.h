#pragma once
// Lists the player's main and side tasks, or the tasks of his clan.
#include "features/tasks/SolTaskInfo.h"
#include "layouts/Page_Task.h"
#include "ui/ScrollList.h"

class Page_Task : public layout::Page_Task<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolTaskInfo> rows_{*this, Tran_List, Sol_TaskInfo};

  bool ofClan_ = false;
  std::vector<TaskInfo> tasks_;  // the tasks that the list shows

  void RequestMain();
  void RequestClan();
  void show();
  void GetAll();
};
