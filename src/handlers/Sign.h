#pragma once
// Awards for the daily sign-in, and a series of gifts with waiting times between them.
#include "net/Sender.h"
#include "protocol/activity/Sign.h"

namespace GameMsgHandler {

inline const Sender<C2G_Sign_Info> sendSign_Info{"sendSign_Info"};
inline const Sender<C2G_Sign_Sign> sendSign{"sendSign"};
inline const Sender<C2G_Sign_ReSign> sendReSign{"sendReSign"};
inline const Sender<C2G_Sign_OnlineReward> SendRequestreceiveGiftOnline{"SendRequestreceiveGiftOnline"};

}  // namespace GameMsgHandler
