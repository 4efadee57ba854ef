/*
 * Draws the country's main panel from the shared CountryManager data and turns the player's taps
 * into requests. RefreshCountryMain() redraws the ruler, the edict, the royal city and the policy,
 * and on the way writes values such as IsKing and CityKingId back to CountryManager for later
 * steps. Replies about the edict or the policy redraw just their own part. The edict goes through
 * a small cycle: a tap opens the editor, ModifySureOnClick() sends the text, and closeEdict() runs
 * when the reply arrives.
 */
#include "features/country/CountryMain.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/server_clock.h"
#include "data/tables/countries.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/ui/plain.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Country.h"
#include "stores/CountryManager.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

void CountryMain::OnLoadedUIObj() {
  listen<G2C_Country_Manifesto>([this] { closeEdict(); });
  listen<G2C_Country_PolicySet>([this] { RefreshPolicyinfo(); });
  listen([this](const G2C_Country_CityCount& counts) { RefreshCityDetail(counts); });
  // This button and those for the shop, the targets and the city counts only send a request, and
  // the reply brings the data to show. The office and strategy buttons send a local message
  // instead, because their lists are drawn from config tables and CountryManager.
  setOnClick([] { GameMsgHandler::Send_C2G_Country_CorpsInfo(); }, Btn_AppointLegion);
  setOnClick([] { GameMsgHandler::Send_C2G_Country_ShopInfo(); }, Btn_CountryStore);
  setOnClick([] { MessageDispatcher::SendMessage(DispatcherName::UI_Page_Country_MilitaryOffice); }, Btn_MilitaryOffice);
  setOnClick([] { GameMsgHandler::Send_C2G_Country_TargetInfo(); }, Btn_CounTarget);
  setOnClick([] { GameMsgHandler::Send_C2G_Country_CityCount(); }, Btn_OwnCityDetail);
  setOnClick([] { MessageDispatcher::SendMessage(DispatcherName::UI_Page_Country_GuoStrategy); }, Btn_CountryStrategy);
  setOnClick([this] { dialog().ShowWaring("CountryCity_1", [this] { GotoKingCity(); }); }, Btn_CountryWang);
  setOnClick(
      [this] {
        // Each edit starts as unsent. The field still holds the saved edict here, so if the flag
        // stayed true from an earlier edit, the next RefreshMetro() would take the text as
        // accepted and close the editor.
        isSent_ = false;
        Tran_Edict.setActive(true);
      },
      Ipt_ModifyEdict);
  setOnClick([this] { closeEdict(); }, Tran_Edict);
  setOnClick([this] { ModifySureOnClick(); }, Btn_Ipt);
  setOnClick([this] { Tran_OwnCity.setActive(false); }, Img_OwnClose);
}

void CountryMain::RefreshCountryMain() {
  auto& country = CountryManager::Instance();
  // Must be set before RefreshMetro(), which uses it to choose between the editable edict and the
  // read-only one.
  country.IsKing = country.KingCityinfo.LeaderPuid == UserDataManagerClient::GetPuid();
  country.SetPlayerOffice();
  showRuler();
  RefreshMetro();
  KingCityRefresh();
  RefreshPolicyinfo();
}

void CountryMain::showRuler() {
  auto& country = CountryManager::Instance();
  if (country.CountryId == 0) logs::error("服务器返回消息，国家ID=0");
  if (const auto* row = ConfigUtil::mConfigCountryData[country.CountryId]) {
    Img_CountryFlag.show(row->Icon2, true);
    // Countries 1 to 3 use the keys CountryMain_2 to CountryMain_4, so country 2 gets
    // CountryMain_3.
    if (row->CountryId >= 1 && row->CountryId <= 3) Txt_King.say(fmt::format("CountryMain_{}", row->CountryId + 1));
  }
  // Reads the title back from the label, so this has to come after the label is set.
  country.HeadTitle = Txt_King->text();
  Txt_KingName->setPlain(country.KingName);
  const auto& clan = country.KingCityinfo.GuildName;
  Txt_ClanName->setPlain(clan.empty() ? GetTextByKey("Countrytips_1") : clan);
  constexpr int outOfReach = 2;  // the displayed limit doesn't include the capitals of the two other countries
  const auto& cities = country.CountryBase.CityCount;
  Txt_OwnCityNum.show(fmt::format("{}/{}", cities.Value, cities.Limit - outOfReach));
}

void CountryMain::RefreshMetro() {
  const auto& country = CountryManager::Instance();
  Ipt_ModifyEdict.setActive(country.IsKing);
  // Updates the text, unless the king is editing it.
  if (isSent_ && Ipt_ModifyEdict->text() == country.CountryManifesto) Tran_Edict.setActive(false);
  if (!Tran_Edict.node().activeSelf()) Ipt_ModifyEdict->setText(country.CountryManifesto);
  Tran_Edict_Read.setActive(!country.IsKing);
  Txt_EdictContent->setPlain(country.CountryManifesto);
  Txt_NoEdict.setActive(!country.IsKing && country.CountryManifesto.empty());
}

void CountryMain::KingCityRefresh() {
  auto& country = CountryManager::Instance();
  const auto& city = country.KingCityinfo;
  // GotoKingCity() reads this id later, when the player has confirmed the jump to the map.
  country.CityKingId = city.CityUid;
  if (const auto* row = ConfigUtil::mConfigCityData[city.CityUid]) Txt_KingCity.say(row->Name);
  const auto holder = TextColorManager::GetHtmlColorStringByIndex(textColor::green, "[" + ui::plain(city.GuildName) + "]");
  Txt_CountryWangName.show(city.GuildName.empty() ? GetTextByKey("CountryMain_16")
                                                  : formatText(GetTextByKey("CountryMain_15"), holder));

  const auto now = UIDataManager::ServerDateTime();
  const auto start = country.KingTimeinfo.DtKingPvp1Start, end = country.KingTimeinfo.DtKingPvp2End;
  // Counts down to the start first, then to the end. Once the end has passed, a fixed text
  // replaces the countdown.
  if (now < start) Txt_KingCityTime.countTo(start, {.prefix = "CountryMain_17", .words = false});
  else if (start < now && now < end) Txt_KingCityTime.countTo(end, {.prefix = "CountryMain_18", .words = false});
  else Txt_KingCityTime.say("LangIns_234");
}

void CountryMain::RefreshPolicyinfo() {
  const auto& policy = CountryManager::Instance().Policyinfo;
  // Id 0 means that no policy is active. An id that the table lacks also gives a null row, and
  // both cases show the default name and a blank time.
  const auto* row = policy.PolicyId != 0 ? ConfigUtil::mConfigCountryPolicyData[policy.PolicyId] : nullptr;
  const auto left = GetTextByKey("shop_basic_shengyushijian");
  Txt_CountryStrategyName.say(row ? row->Name : "CountryMain_14");
  if (row) Txt_CountryStrategyTime.countTo(policy.DtPolicyEnd, {.prefix = left, .words = false});
  else Txt_CountryStrategyTime.say(left + "--:--:--");
}

void CountryMain::RefreshCityDetail(const G2C_Country_CityCount& counts) {
  const auto show = [](const Text& text, const CLS_CountInfo& count) {
    text->setText(fmt::format("{}/{}", count.Value, count.Limit));
  };
  show(Txt_CityNumD, counts.CountRoyal);
  show(Txt_CityNumZ, counts.CountKing);
  show(Txt_CityNumX, counts.CountMetro);
  show(Txt_CityNumS, counts.CountTown);
  Tran_OwnCity.setOpen(true);
}

void CountryMain::ModifySureOnClick() {
  const auto& country = CountryManager::Instance();
  const auto& edict = Ipt_ModifyEdict->text();
  // Nothing is sent for a player who isn't king, or for an edict that equals the saved one.
  if (!country.IsKing || edict == country.CountryManifesto) return closeEdict();
  // The editor doesn't close yet. If the server refuses the edict, the king can change the text.
  isSent_ = true;
  GameMsgHandler::Send_C2G_Country_Manifesto(edict);
}

// Closes the editor and discards unsent text.
void CountryMain::closeEdict() {
  // Comes first because RefreshMetro() writes the saved edict to the field only while the editor
  // is inactive. In the other order, unsent text would stay in the field.
  Tran_Edict.setActive(false);
  RefreshMetro();
}

void CountryMain::GotoKingCity() {
  const auto city = CountryManager::Instance().CityKingId;
  if (city == 0) return logs::warning("王城id为0");
  MainManager::WMap().GotoTheCity(city);
}
