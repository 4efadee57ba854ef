/*
 * Passes both task requests to notBuilt, each with its method's name.
 */
#include "features/tasks/TaskCenter.h"

#include "engine/log.h"

void TaskCenter::OnRequestTaskInfo(ETaskType) { notBuilt("TaskCenter.OnRequestTaskInfo"); }
void TaskCenter::OnRequestAllTask() { notBuilt("TaskCenter.OnRequestAllTask"); }
