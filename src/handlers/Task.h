#pragma once
// Tasks.
#include "net/Sender.h"
#include "protocol/activity/Task.h"

namespace GameMsgHandler {

inline const Sender<C2G_Task_ListSprog> SendTaskListSprog{"SendTaskListSprog"};  // the newcomer's chapter

}  // namespace GameMsgHandler
