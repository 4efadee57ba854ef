/*
 * Declares one constant sender for each request, typed by the message that it sends and
 * constructed with its own name as text. The constants are inline, so all source files that
 * include this header share the same objects. A sender is used like a function. The answers arrive
 * separately, in the handlers of GuildServices.cpp.
 */
#pragma once
// Requests for the services of a clan: donations, technologies, shop, cities, alliances, chests, activity and salaries.
#include "net/Sender.h"
#include "protocol/social/Guild.h"
#include "protocol/social/GuildSalary.h"

namespace GameMsgHandler {

// --- donations, sciences, the shop
inline const Sender<C2G_Guild_DonateInfo> SendRequestDonateInfo{"SendRequestDonateInfo"};
// The answer brings the clan's new details, which replace the stored ones.
inline const Sender<C2G_Guild_Donate> SendRequestDonate{"SendRequestDonate"};
// "College" in these names refers to the messages about the clan's sciences.
inline const Sender<C2G_Guild_ScienceInfo> SendRequestCollegeInfo{"SendRequestCollegeInfo"};
// Replaces the stored details of the clan when answered, as a donation does.
inline const Sender<C2G_Guild_ScienceLevelUp> Send_CollegeLevelUp{"Send_CollegeLevelUp"};
inline const Sender<C2G_Guild_ShopInfo> SendRequestClanShopInfo{"SendRequestClanShopInfo"};
// The handler for this answer stores nothing and only announces it.
inline const Sender<C2G_Guild_ShopBuy> SendRequestClanShopBuy{"SendRequestClanShopBuy"};
inline const Sender<C2G_Guild_ShopRefresh> SendRequestClanShopRefresh{"SendRequestClanShopRefresh"};

// --- cities
inline const Sender<C2G_Guild_ListCity> SendRequestCityList{"SendRequestCityList"};
// Despite the word "Captain", this message sets the clan's capital city, not a person.
inline const Sender<C2G_Guild_SetCapitalCity> SendRequestSetCaptain{"SendRequestSetCaptain"};
// Concerns the leader of a city, not the clan's leader; the next sender removes him.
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
// The answers to this request and the next two show the award and replace the stored state of the
// chests.
inline const Sender<C2G_Guild_BoxGet> Send_C2G_Guild_BoxGet{"Send_C2G_Guild_BoxGet"};
inline const Sender<C2G_Guild_BoxLuxuryGet> Send_C2G_Guild_BoxLuxuryGet{"Send_C2G_Guild_BoxLuxuryGet"};
inline const Sender<C2G_Guild_BoxGetAll> Send_C2G_Guild_BoxGetAll{"Send_C2G_Guild_BoxGetAll"};

// --- affairs
inline const Sender<C2G_Guild_GetActive> SendRequestClanGetActive{"SendRequestClanGetActive"};
inline const Sender<C2G_Guild_ActiveAward> SendRequestClanActiveAward{"SendRequestClanActiveAward"};
inline const Sender<C2G_Guild_ActiveAwardAll> SendRequestClanActiveAwardAll{"SendRequestClanActiveAwardAll"};

// --- salaries
inline const Sender<C2G_GuildSalary_ListMbs> SendRequestGuildSalary_ListMbs{"SendRequestGuildSalary_ListMbs"};
// When the answer arrives, the payments that it lists are subtracted from the clan's stored gold.
inline const Sender<C2G_GuildSalary_Pay> SendRequest_C2G_GuildSalary_Pay{"SendRequest_C2G_GuildSalary_Pay"};
inline const Sender<C2G_GuildSalary_ListCity> SendRequest_C2G_GuildSalary_ListCity{"SendRequest_C2G_GuildSalary_ListCity"};
inline const Sender<C2G_Guild_ListLogRebate> SendGuild_ListLogRebate{"SendGuild_ListLogRebate"};

}  // namespace GameMsgHandler
