#pragma once
// Research. The requests identify a science by its ScienceType.
#include "net/Sender.h"
#include "protocol/economy/Science.h"

namespace GameMsgHandler {

inline const Sender<C2G_Science_List> SendMsgToSeverByFiefScience{"SendMsgToSeverByFiefScience"};
inline const Sender<C2G_Science_Learn> SendMsgToSeverByFiefScienceLearn{"SendMsgToSeverByFiefScienceLearn"};
inline const Sender<C2G_Science_Info> SendMsgToSeverByFiefScienceInfo{"SendMsgToSeverByFiefScienceInfo"};
inline const Sender<C2G_Science_Cancel> SendMsgToSeverByFiefScienceCancel{"SendMsgToSeverByFiefScienceCancel"};

}  // namespace GameMsgHandler
