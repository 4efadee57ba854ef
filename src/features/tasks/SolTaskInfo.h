#pragma once
// A task in a list: what it asks for, how far the player is, and its awards. A button leads to where it is done, then claims
// them.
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
