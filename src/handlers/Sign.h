#pragma once
// Signing in every day, and gifts for time online.
#include "net/Sender.h"
#include "protocol/activity/Sign.h"

namespace DispatcherName {

inline constexpr char UI_G2C_Sign_Info[] = "UI_G2C_Sign_Info";
inline constexpr char UI_G2C_Sign[] = "UI_G2C_Sign";
inline constexpr char UI_G2C_ReSign[] = "UI_G2C_ReSign";
inline constexpr char UI_G2C_GiftOnline[] = "UI_G2C_GiftOnline";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Sign_Info> sendSign_Info{"sendSign_Info"};
inline const Sender<C2G_Sign_Sign> sendSign{"sendSign"};
inline const Sender<C2G_Sign_ReSign> sendReSign{"sendReSign"};
inline const Sender<C2G_Sign_OnlineReward> SendRequestreceiveGiftOnline{"SendRequestreceiveGiftOnline"};

}  // namespace GameMsgHandler
