/*
 * Declares one callable sender object for each country request, together with event names. Each
 * sender is typed by its request struct, so the compiler checks which message it carries. The
 * senders are inline constants, so all source files that include the header share the same
 * objects.
 */
#pragma once
// Requests about the player's country: manifesto, policy, corps (clans that the king has appointed), shop, targets and daily
// chest.
#include "net/Sender.h"
#include "protocol/world/Country.h"

namespace DispatcherName {
// Code that uses these constants can't misspell an event name without a compile error, while a
// misspelt literal would still compile. Each text equals its identifier.
inline constexpr char UI_Page_Country_Main[] = "UI_Page_Country_Main";
inline constexpr char UI_Page_Country_Store[] = "UI_Page_Country_Store";
inline constexpr char UI_Page_Country_GuoStrategy[] = "UI_Page_Country_GuoStrategy";
inline constexpr char UI_Page_Country_Legion[] = "UI_Page_Country_Legion";
inline constexpr char UI_G2C_Country_TargetInfo[] = "UI_G2C_Country_TargetInfo";
}  // namespace DispatcherName

namespace GameMsgHandler {

// The text passed to each sender repeats the variable's name. The compiler doesn't compare the
// two, so change both when renaming.
inline const Sender<C2G_Country_Info> Send_C2G_Country_Info{"Send_C2G_Country_Info"};
inline const Sender<C2G_Country_Manifesto> Send_C2G_Country_Manifesto{"Send_C2G_Country_Manifesto"};
inline const Sender<C2G_Country_CityCount> Send_C2G_Country_CityCount{"Send_C2G_Country_CityCount"};
inline const Sender<C2G_Country_CorpsInfo> Send_C2G_Country_CorpsInfo{"Send_C2G_Country_CorpsInfo"};
inline const Sender<C2G_Country_CorpsListGuild> Send_C2G_Country_CorpsListGuild{"Send_C2G_Country_CorpsListGuild"};
inline const Sender<C2G_Country_CorpsSet> Send_C2G_Country_CorpsSet{"Send_C2G_Country_CorpsSet"};
inline const Sender<C2G_Country_ShopInfo> Send_C2G_Country_ShopInfo{"Send_C2G_Country_ShopInfo"};
inline const Sender<C2G_Country_ShopBuy> Send_C2G_Country_ShopBuy{"Send_C2G_Country_ShopBuy"};
inline const Sender<C2G_Country_PolicySet> Send_C2G_Country_PolicySet{"Send_C2G_Country_PolicySet"};
inline const Sender<C2G_Country_TargetInfo> Send_C2G_Country_TargetInfo{"Send_C2G_Country_TargetInfo"};
inline const Sender<C2G_Country_TargetGet> Send_C2G_Country_TargetGet{"Send_C2G_Country_TargetGet"};
inline const Sender<C2G_Country_MeritBoxGet> Send_C2G_Country_MeritBoxGet{"Send_C2G_Country_MeritBoxGet"};

}  // namespace GameMsgHandler
