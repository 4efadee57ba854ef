#pragma once
// Requests for the Chang'an event, in which clans conquer strongholds. BattleEntry.h and BattleResult.h contain the requests for
// its battles.
#include "net/Sender.h"
#include "protocol/world/Bank.h"

namespace GameMsgHandler {

inline const Sender<C2G_Bank_Info> SendBankInfo{"SendBankInfo"};
inline const Sender<C2G_Bank_SignIn> SEndBankSignIn{"SEndBankSignIn"};
inline const Sender<C2G_Bank_WarZone> SendBankWarZone{"SendBankWarZone"};
inline const Sender<C2G_Bank_WarZoneAward> SendBankWarZoneAward{"SendBankWarZoneAward"};
inline const Sender<C2G_Bank_Top> SendBankTop{"SendBankTop"};
inline const Sender<C2G_Bank_TopCountry> SendBanktopCountry{"SendBanktopCountry"};

}  // namespace GameMsgHandler
