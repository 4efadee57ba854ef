#pragma once
// The treasure of Chang'an. Its battles: BattleEntry.h and BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Bank.h"

namespace DispatcherName {

inline constexpr char UI_G2C_Bank_Info[] = "UI_G2C_Bank_Info";
inline constexpr char UI_G2C_Bank_SignIn[] = "UI_G2C_Bank_SignIn";
inline constexpr char UI_G2C_Bank_WarZone[] = "UI_G2C_Bank_WarZone";
inline constexpr char UI_G2C_Bank_WarZoneAward[] = "UI_G2C_Bank_WarZoneAward";
inline constexpr char UI_G2C_Bank_Top[] = "UI_G2C_Bank_Top";
inline constexpr char UI_G2C_Bank_TopCountry[] = "UI_G2C_Bank_TopCountry";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Bank_Info> SendBankInfo{"SendBankInfo"};
inline const Sender<C2G_Bank_SignIn> SEndBankSignIn{"SEndBankSignIn"};
inline const Sender<C2G_Bank_WarZone> SendBankWarZone{"SendBankWarZone"};
inline const Sender<C2G_Bank_WarZoneAward> SendBankWarZoneAward{"SendBankWarZoneAward"};
inline const Sender<C2G_Bank_Top> SendBankTop{"SendBankTop"};
inline const Sender<C2G_Bank_TopCountry> SendBanktopCountry{"SendBanktopCountry"};

}  // namespace GameMsgHandler
