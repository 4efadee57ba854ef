#pragma once
// The player's tasks, filed by kind.
#include "app/Singleton.h"
#include "data/GeneralAwardData.h"
#include "protocol/activity/Task.h"

class TaskCenter : public Singleton<TaskCenter> {
public:
  void OnRequestAllTask();  // asks the server for all lists
  void OnRequestTaskInfo(ETaskType type);

  GeneralAwardData JueweiAndLvAwardData1;  // a new level of the lord, shown after the promotion in nobility

private:
  friend Singleton;
  TaskCenter() = default;
};
