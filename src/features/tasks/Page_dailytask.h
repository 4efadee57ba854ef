#pragma once
// Lists the daily tasks. Their awards include points. With enough points in a day or a week, the player can open chests.
#include "features/tasks/SolTaskInfo.h"
#include "layouts/Page_dailytask.h"
#include "ui/ChestBar.h"
#include "ui/ScrollList.h"

class Page_dailytask : public layout::Page_dailytask<> {
protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolTaskInfo> Sol_dailytaskItem{this, "Tran_dailytask/Sol_TaskInfo"};
  ScrollList<SolTaskInfo> rows_{*this, Tran_ui_r, Sol_dailytaskItem};

  ChestBar day_{this, "Tran_dailytask/Tran_day/Sld_sld2"}, week_{this, "Tran_dailytask/Tran_week/Sld_sld1"};

  std::vector<TaskInfo> tasks_;

  void SetInterFaceData();
};
