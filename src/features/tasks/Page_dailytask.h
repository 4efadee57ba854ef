#pragma once
// The day's tasks. They bring points, and the points of a day and of a week open chests.
#include "features/tasks/SolTaskInfo.h"
#include "ui/ChestBar.h"
#include "ui/ScrollList.h"

class Page_dailytask : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_dailytask{this, "Tran_dailytask"}, Tran_title{this, "Tran_title"};
  Tran Tran_ui_r{this, "Tran_dailytask/Tran_ui_r"};
  RowTemplate<SolTaskInfo> Sol_dailytaskItem{this, "Tran_dailytask/Sol_TaskInfo"};
  ScrollList<SolTaskInfo> rows_{*this, Tran_ui_r, Sol_dailytaskItem};

  ChestBar day_{this, "Tran_dailytask/Tran_day/Sld_sld2"}, week_{this, "Tran_dailytask/Tran_week/Sld_sld1"};
  Text Txt_ActiveReward{this, "Tran_dailytask/Tran_day/Txt_ActiveReward"};
  Text Txt_Weektxt{this, "Tran_dailytask/Tran_week/Txt_Weektxt"};

  std::vector<TaskInfo> tasks_;

  void SetInterFaceData();
};
