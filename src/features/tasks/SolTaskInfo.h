#pragma once
// List row for a task. Shows the goal, the progress and the awards. The button opens the screen where the player can do the task.
// When the task is completed, the button claims the awards.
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
