#include "features/tasks/TaskCenter.h"

#include "engine/log.h"

void TaskCenter::OnRequestAllTask() { notBuilt("TaskCenter.OnRequestAllTask"); }
