/*
 * Defines one callable object per request about offers; calling it sends the request named in its
 * template argument. The string handed to each object repeats the variable's own name, so a
 * renaming has to change both to keep them equal. Because the objects are `inline`, all source
 * files that include the header share the same ones. RefreshPageByConfigId() in Purchase.cpp calls
 * four of the information requests once a purchase is settled, so that the bought offer's page
 * gets its new state.
 */
#pragma once
// Offers: free stamina, gift bags, the growth fund, and awards for spending real money.
#include "net/Sender.h"
#include "protocol/activity/Charge.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/activity/Preference.h"

namespace GameMsgHandler {

inline const Sender<C2G_Preference_Info> Send_Preference_Info{"Send_Preference_Info"};
inline const Sender<C2G_Preference_SpiritInfo> Send_Preference_SpiritInfo{"Send_Preference_SpiritInfo"};
inline const Sender<C2G_Preference_SpiritGet> Send_Preference_SpiritGet{"Send_Preference_SpiritGet"};
// Buys stamina that the player could have claimed for free earlier.
inline const Sender<C2G_Preference_SpiritGetadd> Send_Preference_SpiritGetadd{"Send_Preference_SpiritGetadd"};

// --- gift bags
inline const Sender<C2G_DailyBag_Info> RequestDailyGift{"RequestDailyGift"};
inline const Sender<C2G_DailyBag_GetAward> RequestPurchaseDailyGift{"RequestPurchaseDailyGift"};  // claims the free bag
inline const Sender<C2G_LevelBag_Info> Send_LevelBag_Info{"Send_LevelBag_Info"};
inline const Sender<C2G_LevelBag_GetAward> Send_LevelBag_GetAward{"Send_LevelBag_GetAward"};
inline const Sender<C2G_TimedBag_Info> Send_C2G_TimedBag_Info{"Send_C2G_TimedBag_Info"};
inline const Sender<C2G_TimedBag_GetAward> Send_C2G_TimedBag_GetAward{"Send_C2G_TimedBag_GetAward"};
// Called without arguments after a monthly gift bag is bought, so the request has to stay usable
// with its default fields.
inline const Sender<C2G_MonthlyBag_Info> Send_C2G_MonthlyBag_Info{"Send_C2G_MonthlyBag_Info"};
// Also sent by RefreshPageByConfigId(), which first blocks the bought offer through
// OfferSales::markDelivered() until the new state arrives.
inline const Sender<C2G_MustBuy_Info> Send_C2G_MustBuy_Info{"Send_C2G_MustBuy_Info"};

// --- the growth fund, purchases and recharges
inline const Sender<C2G_LvFund_Info> Send_C2G_LvFund_Info{"Send_C2G_LvFund_Info"};
inline const Sender<C2G_LvFund_GetSelfAward> Send_C2G_LvFund_GetSelfAward{"Send_C2G_LvFund_GetSelfAward"};
inline const Sender<C2G_LvFund_GetGlobalAward> Send_C2G_LvFund_GetGlobalAward{"Send_C2G_LvFund_GetGlobalAward"};
inline const Sender<C2G_FirstCharge_GetAward> Send_C2G_FirstCharge_GetAward{"Send_C2G_FirstCharge_GetAward"};
inline const Sender<C2G_CumulativeCharge_Info> Send_C2G_CumulativeCharge_Info{"Send_C2G_CumulativeCharge_Info"};
inline const Sender<C2G_CumulativeCharge_GetAward> Send_C2G_CumulativeCharge_GetAward{"Send_C2G_CumulativeCharge_GetAward"};
inline const Sender<C2G_CumulativeBuy_Info> Send_C2G_CumulativeBuy_Info{"Send_C2G_CumulativeBuy_Info"};
inline const Sender<C2G_CumulativeBuy_Buy> Send_C2G_CumulativeBuy_Buy{"Send_C2G_CumulativeBuy_Buy"};
inline const Sender<C2G_TimedCharge_Info> Send_C2G_TimedCharge_Info{"Send_C2G_TimedCharge_Info"};
inline const Sender<C2G_TimedCharge_GetAward> Send_C2G_TimedCharge_GetAward{"Send_C2G_TimedCharge_GetAward"};

}  // namespace GameMsgHandler
