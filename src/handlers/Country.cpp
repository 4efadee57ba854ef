/*
 * Copies the server's answers about the player's country into CountryManager and then lets the
 * pages know through events. The main info answer fills most of the state at once, while later
 * answers replace single parts of it, such as the policy, the shop counts or the targets. Rewards
 * are shown directly as a general award.
 */
#include "handlers/Country.h"

#include "app/prompt.h"
#include "net/Handlers.h"
#include "stores/CountryManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

CountryManager& country() { return CountryManager::Instance(); }

// Spreads one answer over separate fields, so that the handlers below can replace one of them
// without requesting the whole info again.
void keepCountry(const Received<G2C_Country_Info>& answer) {
  const auto& info = answer.body.CountryInfo;
  auto& kept = country();
  kept.CountryBase = info.InfoBase;
  // Also kept apart from CountryBase, because the answer to a changed manifesto updates only this
  // copy.
  kept.CountryManifesto = info.InfoBase.Manifesto;
  kept.CountryId = info.CountryId;
  kept.KingCityinfo = info.InfoCity;
  kept.KingTimeinfo = info.InfoTime;
  kept.Policyinfo = info.InfoPolicy;
  kept.CountryInfo(info.InfoCity.LeaderName, info.InfoCity.GuildName);
}

// Replaces the corps data before the appointment is checked again, so that the check can already
// rely on the new data.
void appointed(const Received<G2C_Country_CorpsSet>& answer) {
  country().DictInfo = answer.body.InfoCorps.DictInfo;
  country().RefershIsHaveAppoint(answer.body.CorpsId, answer.body.GuildUid);
}

void bought(const Received<G2C_Country_ShopBuy>& answer) {
  prompt("Buy_succeed");
  // The server sends the counts themselves, so they replace the stored ones and nothing is added
  // up here.
  country().DictBuyCount = answer.body.DictBuyCount;
}

void targetRewarded(const Received<G2C_Country_TargetGet>& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  // Replaces all targets, as the info answer does. Both answers announce the same event, so a page
  // needs only one receiver.
  country().CountryTarget = answer.body.DictTarget;
}

void boxOpened(const Received<G2C_Country_MeritBoxGet>& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  // The awards appear in any case, but Page_LegionBox is refreshed only while it is active.
  if (MainManager::UI().checkTargetUIActive("Page_LegionBox")) MainManager::UI().refreshUI("Page_LegionBox");
}

// Requests that read a part of the state and those that change it share an event for the corps,
// the shop and the targets. A new handler for one of these parts should store its data in the same
// field, because the receivers can't tell from the event's name which answer caused it.
const Handlers handlers{
    on<G2C_Country_Info>("Receive_G2C_Country_Info", keepCountry).reads().announce(DispatcherName::UI_Page_Country_Main),
    acts<G2C_Country_Manifesto>("Receive_G2C_Country_Manifesto",
                                [](const auto& answer) { country().CountryManifesto = answer.body.Manifesto; })
        .announce("UI_Page_Country_Main_Metro"),
    on<G2C_Country_CityCount>("Receive_G2C_Country_CityCount").reads().announce("UI_Page_Country_Main_CityDetail"),
    on<G2C_Country_CorpsInfo>("Receive_G2C_Country_CorpsInfo",
                              [](const auto& answer) { country().DictInfo = answer.body.InfoCorps.DictInfo; })
        .reads()
        .announce(DispatcherName::UI_Page_Country_Legion),
    on<G2C_Country_CorpsListGuild>("Receive_G2C_Country_CorpsListGuild",
                                   [](const auto& answer) { country().DictGuild = answer.body.DictGuild; })
        .reads()
        .announce("UI_Page_Country_Legion_ListGuild"),
    acts<G2C_Country_CorpsSet>("Receive_G2C_Country_CorpsSet", appointed).announce(DispatcherName::UI_Page_Country_Legion),
    on<G2C_Country_ShopInfo>("Receive_G2C_Country_ShopInfo",
                             [](const auto& answer) { country().DictBuyCount = answer.body.DictBuyCount; })
        .reads()
        .announce(DispatcherName::UI_Page_Country_Store),
    on<G2C_Country_ShopBuy>("Receive_G2C_Country_ShopBuy", bought).announce(DispatcherName::UI_Page_Country_Store),
    acts<G2C_Country_PolicySet>("Receive_G2C_Country_PolicySet",
                                [](const auto& answer) { country().Policyinfo = answer.body.InfoPolicy; })
        .announce(DispatcherName::UI_Page_Country_GuoStrategy),
    on<G2C_Country_TargetInfo>("Receive_G2C_Country_TargetInfo",
                               [](const auto& answer) { country().CountryTarget = answer.body.DictTarget; })
        .reads()
        .announce(DispatcherName::UI_G2C_Country_TargetInfo),
    on<G2C_Country_TargetGet>("Receive_G2C_Country_TargetGet", targetRewarded)
        .announce(DispatcherName::UI_G2C_Country_TargetInfo),
    on<G2C_Country_MeritBoxGet>("Receive_G2C_Country_MeritBoxGet", boxOpened),
};

}  // namespace
