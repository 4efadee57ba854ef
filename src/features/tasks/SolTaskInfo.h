#pragma once
// Row for a task: its goal, the progress and the awards. The button opens the place where the task is done, and later claims the
// awards.
#include "layouts/SolTaskInfo.h"
#include "stores/TaskCenter.h"

class SolTaskInfo : public layout::SolTaskInfo<> {
public:
  void InitData(const TaskInfo& task);

protected:
  void OnLoadedUIObj() override;

private:
  TaskInfo mInfo;

  void ClickBtn();
};
