/*
 * Handles the answers about a clan's services, from donations to salaries. Three kinds of data end
 * up in ClanDataManager: the clan's own details, including its gold, the state of the chests, and
 * the lists of cities and allies. The remaining answers are only announced, so the screens must
 * take what they need from the event. Opening a chest also shows the award at once.
 */
#include "handlers/GuildServices.h"

#include "net/Handlers.h"
#include "stores/ClanDataManager.h"
#include "ui/OpenUIManager.h"

namespace {

ClanDataManager& clan() { return ClanDataManager::Instance(); }

// A generic lambda, so that the answers to a donation and to a science level-up can share it. Both
// contain the clan's complete new details, so nothing has to be calculated here.
constexpr auto keepDetails = [](const auto& answer) { clan().setOwnClan(answer.body.GuildInfoDetails); };

void chestsReceived(const Received<G2C_Guild_BoxInfo>& answer) {
  const auto& chests = answer.body.BoxInfo.DictBox;
  // The dictionary's elements are pairs of key and chest, so the chest is in `second`.
  const auto expiry = [](const auto& chest) { return chest.second.TicksExpire; };
  clan().BoxItem = answer.body.BoxInfo;
  // CanBox tells whether there is at least one chest in this answer.
  clan().CanBox = !chests.empty();
  // EndTime is the earliest expiry: with chests that expire at 900, 400 and 700, it becomes 400.
  // The check for an empty dictionary is essential, because min_element would then return the end
  // iterator, which must not be dereferenced. EndTime keeps its old value in that case.
  if (!chests.empty()) clan().EndTime = expiry(*std::ranges::min_element(chests, {}, expiry));
}

// Serves the answers for one chest, a luxury chest and all chests, which all contain the awards
// and the new state of the chests. CanBox and EndTime aren't touched here; chestsReceived sets
// them.
constexpr auto chestOpened = [](const auto& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  clan().BoxItem = answer.body.BoxInfo;
};

void salariesPaid(const Received<G2C_GuildSalary_Pay>& answer) {
  // The answer lists the gold paid to each member but the clan's balance is worked out here. With
  // 10,000 gold and payments of 1,500 and 2,500, 6,000 remain. All payments are subtracted within
  // a single change of the own clan.
  clan().changeOwnClan([&](auto& own) {
    for (const auto& [member, gold] : answer.body.DictPay) own.Gold -= gold;
  });
}

// The list of cities is announced under two names, so listeners of either event learn of it. The
// list of allies goes through updateAllies, which the clan search in Guild.cpp also calls.
const Handlers handlers{
    on<G2C_Guild_DonateInfo>("_receiveDonateInfo").reads().announce("UI_G2C_Guild_DonateInfo"),
    acts<G2C_Guild_Donate>("_receiveDonate", keepDetails).announce("UI_G2C_Guild_Donate"),
    on<G2C_Guild_ScienceInfo>("_receiveCollegeInfo").reads().announce("UI_G2C_CollegeInfo"),
    acts<G2C_Guild_ScienceLevelUp>("CollegeLevelUp", keepDetails).announce("UI_G2C_CollegeLevelUp"),
    on<G2C_Guild_ShopInfo>("_receiveClanShopInfo").reads().announce("UI_G2C_Guild_ShopInfo"),
    acts<G2C_Guild_ShopBuy>("_receiveClanShopBuy").announce("UI_G2C_Guild_ShopBuy"),
    acts<G2C_Guild_ShopRefresh>("_receiveClanShopRefresh").announce("UI_G2C_Guild_ShopRefresh"),

    on<G2C_Guild_ListCity>("_receieveCityList", [](const auto& answer) { clan().SetRegionalData(answer.body.ListCity); })
        .reads()
        .announce("UI_G2C_Guild_ListCity")
        .announce("UI_G2C_City_Self"),
    acts<G2C_Guild_SetCapitalCity>("_receiveSetCaptain").announce("UI_G2C_Guild_SetCapitalCity"),
    acts<G2C_Guild_SetCityLeader>("_receiveSetCityLeader").announce("UI_G2C_Guild_SetCityLeader"),
    acts<G2C_Guild_RemoveCityLeader>("_receiveRemoveCityLeader").announce("UI_G2C_Guild_RemoveCityLeader"),

    on<G2C_Guild_ListDiplomacy>("_receiveAllianceList",
                                [](const auto& answer) { clan().updateAllies(answer.body.ListGuildInfoBase); })
        .reads()
        .announce("UI_G2C_Guild_ListDiplomacye"),
    acts<G2C_Guild_AllianceApply>("_receiveAllianceApply").announce("UI_G2C_Guild_AllianceApply"),
    acts<G2C_Guild_AllianceRemove>("_receiveAllianceRemove").announce("UI_G2C_Guild_AllianceRemove"),
    on<G2C_Guild_ListAllianceApply>("_receiveListAllianceApply").reads().announce("UI_G2C_Guild_ListAllianceApply"),
    acts<G2C_Guild_AllianceApplyAction>("_receiveAllianceApplyAction").announce("UI_G2C_Guild_AllianceApplyAction"),

    on<G2C_Guild_BoxInfo>("Receive_G2C_Guild_BoxInfo", chestsReceived).reads().noLock().announce("UI_G2C_Guild_BoxInfo"),
    on<G2C_Guild_BoxGet>("Receive_G2C_Guild_BoxGet", chestOpened).announce("UI_G2C_Guild_BoxGet"),
    on<G2C_Guild_BoxLuxuryGet>("Receive_G2C_Guild_BoxLuxuryGet", chestOpened).announce("UI_G2C_Guild_BoxLuxuryGet"),
    on<G2C_Guild_BoxGetAll>("Receive_G2C_Guild_BoxGetAll", chestOpened).announce("UI_G2C_Guild_BoxGetAll"),

    on<G2C_Guild_GetActive>("_receiveClanGetActive").reads().announce("UI_G2G_Guild_GetActive"),
    on<G2C_Guild_ActiveAward>("_receiveClanActiveAward").announce("UI_G2C_Guild_ActiveAward"),
    on<G2C_Guild_ActiveAwardAll>("_receiveClanActiveAwardAll").announce("UI_G2C_Guild_ActiveAwardAll"),

    on<G2C_GuildSalary_ListMbs>("_receiveGuildSalary_ListMbs").reads().announce("UI_G2C_GuildSalary_ListMbs"),
    acts<G2C_GuildSalary_Pay>("_receive_G2C_GuildSalary_Pay", salariesPaid).announce("UI_G2C_GuildSalary_Pay"),
    on<G2C_GuildSalary_ListCity>("_receive_G2C_GuildSalary_ListCity").reads().announce("UI_G2C_GuildSalary_ListCity"),
    on<G2C_Guild_ListLogRebate>("_receive_G2C_Guild_ListLogRebate").reads().announce("UI_G2C_Guild_ListLogRebate"),
};

}  // namespace
