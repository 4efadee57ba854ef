#pragma once
// What a clan offers its members.
#include "net/Sender.h"
#include "protocol/social/Guild.h"
#include "protocol/social/GuildSalary.h"

namespace DispatcherName {

inline constexpr char UI_G2C_Guild_DonateInfo[] = "UI_G2C_Guild_DonateInfo";
inline constexpr char UI_G2C_Guild_Donate[] = "UI_G2C_Guild_Donate";
inline constexpr char UI_G2C_Guild_ListCity[] = "UI_G2C_Guild_ListCity";
inline constexpr char UI_G2C_Guild_SetCapitalCity[] = "UI_G2C_Guild_SetCapitalCity";
inline constexpr char UI_G2C_Guild_RemoveCityLeader[] = "UI_G2C_Guild_RemoveCityLeader";
inline constexpr char UI_G2C_Guild_SetCityLeader[] = "UI_G2C_Guild_SetCityLeader";
inline constexpr char UI_G2C_CollegeInfo[] = "UI_G2C_CollegeInfo";
inline constexpr char UI_G2C_CollegeLevelUp[] = "UI_G2C_CollegeLevelUp";
inline constexpr char UI_G2C_Guild_ShopInfo[] = "UI_G2C_Guild_ShopInfo";
inline constexpr char UI_G2C_Guild_ShopBuy[] = "UI_G2C_Guild_ShopBuy";
inline constexpr char UI_G2C_Guild_ShopRefresh[] = "UI_G2C_Guild_ShopRefresh";
inline constexpr char UI_G2C_Guild_ListDiplomacye[] = "UI_G2C_Guild_ListDiplomacye";
inline constexpr char UI_G2C_Guild_AllianceApply[] = "UI_G2C_Guild_AllianceApply";
inline constexpr char UI_G2C_Guild_AllianceRemove[] = "UI_G2C_Guild_AllianceRemove";
inline constexpr char UI_G2C_Guild_ListAllianceApply[] = "UI_G2C_Guild_ListAllianceApply";
inline constexpr char UI_G2C_Guild_AllianceApplyAction[] = "UI_G2C_Guild_AllianceApplyAction";
inline constexpr char UI_G2G_Guild_GetActive[] = "UI_G2G_Guild_GetActive";
inline constexpr char UI_G2C_Guild_ActiveAward[] = "UI_G2C_Guild_ActiveAward";
inline constexpr char UI_G2C_Guild_ActiveAwardAll[] = "UI_G2C_Guild_ActiveAwardAll";
inline constexpr char UI_G2C_GuildSalary_ListMbs[] = "UI_G2C_GuildSalary_ListMbs";
inline constexpr char UI_G2C_Guild_ListLogRebate[] = "UI_G2C_Guild_ListLogRebate";
inline constexpr char UI_G2C_GuildSalary_Pay[] = "UI_G2C_GuildSalary_Pay";
inline constexpr char UI_G2C_GuildSalary_ListCity[] = "UI_G2C_GuildSalary_ListCity";
inline constexpr char UI_G2C_City_Self[] = "UI_G2C_City_Self";
inline constexpr char UI_G2C_Guild_BoxInfo[] = "UI_G2C_Guild_BoxInfo";
inline constexpr char UI_G2C_Guild_BoxGet[] = "UI_G2C_Guild_BoxGet";
inline constexpr char UI_G2C_Guild_BoxLuxuryGet[] = "UI_G2C_Guild_BoxLuxuryGet";
inline constexpr char UI_G2C_Guild_BoxGetAll[] = "UI_G2C_Guild_BoxGetAll";

}  // namespace DispatcherName

namespace GameMsgHandler {

// --- donations, sciences, the shop
inline const Sender<C2G_Guild_DonateInfo> SendRequestDonateInfo{"SendRequestDonateInfo"};
inline const Sender<C2G_Guild_Donate> SendRequestDonate{"SendRequestDonate"};
inline const Sender<C2G_Guild_ScienceInfo> SendRequestCollegeInfo{"SendRequestCollegeInfo"};
inline const Sender<C2G_Guild_ScienceLevelUp> Send_CollegeLevelUp{"Send_CollegeLevelUp"};
inline const Sender<C2G_Guild_ShopInfo> SendRequestClanShopInfo{"SendRequestClanShopInfo"};
inline const Sender<C2G_Guild_ShopBuy> SendRequestClanShopBuy{"SendRequestClanShopBuy"};
inline const Sender<C2G_Guild_ShopRefresh> SendRequestClanShopRefresh{"SendRequestClanShopRefresh"};

// --- cities
inline const Sender<C2G_Guild_ListCity> SendRequestCityList{"SendRequestCityList"};
inline const Sender<C2G_Guild_SetCapitalCity> SendRequestSetCaptain{"SendRequestSetCaptain"};
inline const Sender<C2G_Guild_SetCityLeader> SendRequestSetCityLeader{"SendRequestSetCityLeader"};
inline const Sender<C2G_Guild_RemoveCityLeader> SendRequestRemoveCityLeader{"SendRequestRemoveCityLeader"};

// --- diplomacy
inline const Sender<C2G_Guild_ListDiplomacy> SendRequestAllianceList{"SendRequestAllianceList"};
inline const Sender<C2G_Guild_AllianceApply> SendRequestAllianceApply{"SendRequestAllianceApply"};
inline const Sender<C2G_Guild_AllianceRemove> SendRequestAllianceRemove{"SendRequestAllianceRemove"};
inline const Sender<C2G_Guild_ListAllianceApply> SendRequestListAllianceApply{"SendRequestListAllianceApply"};
inline const Sender<C2G_Guild_AllianceApplyAction> SendRequestAllianceApplyAction{"SendRequestAllianceApplyAction"};

// --- chests
inline const Sender<C2G_Guild_BoxInfo> Send_C2G_Guild_BoxInfo{"Send_C2G_Guild_BoxInfo"};
inline const Sender<C2G_Guild_BoxGet> Send_C2G_Guild_BoxGet{"Send_C2G_Guild_BoxGet"};
inline const Sender<C2G_Guild_BoxLuxuryGet> Send_C2G_Guild_BoxLuxuryGet{"Send_C2G_Guild_BoxLuxuryGet"};
inline const Sender<C2G_Guild_BoxGetAll> Send_C2G_Guild_BoxGetAll{"Send_C2G_Guild_BoxGetAll"};

// --- affairs
inline const Sender<C2G_Guild_GetActive> SendRequestClanGetActive{"SendRequestClanGetActive"};
inline const Sender<C2G_Guild_ActiveAward> SendRequestClanActiveAward{"SendRequestClanActiveAward"};
inline const Sender<C2G_Guild_ActiveAwardAll> SendRequestClanActiveAwardAll{"SendRequestClanActiveAwardAll"};

// --- salaries
inline const Sender<C2G_GuildSalary_ListMbs> SendRequestGuildSalary_ListMbs{"SendRequestGuildSalary_ListMbs"};
inline const Sender<C2G_GuildSalary_Pay> SendRequest_C2G_GuildSalary_Pay{"SendRequest_C2G_GuildSalary_Pay"};
inline const Sender<C2G_GuildSalary_ListCity> SendRequest_C2G_GuildSalary_ListCity{"SendRequest_C2G_GuildSalary_ListCity"};
inline const Sender<C2G_Guild_ListLogRebate> SendGuild_ListLogRebate{"SendGuild_ListLogRebate"};

}  // namespace GameMsgHandler
