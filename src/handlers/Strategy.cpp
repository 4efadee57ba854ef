/*
 * Keeps the client's world map and sieges in step with the server. Answers and pushes write cities
 * to mapCities() and siege data to siege(), and changes to the map's cities are followed by
 * InitWorldMapCityData(). EnterMap() and AskForCities() send the same request; the flag entering
 * tells enterMap() whether the answer opens the map or only refreshes it. In a siege, the attack
 * and defense answers store the matching times, and a push with an opponent starts the battle
 * through BattleServerManager.
 */
#include "handlers/Strategy.h"

#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Login.h"
#include "net/Handlers.h"
#include "net/other_choice.h"
#include "protocol/social/Guild.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/ClanDataManager.h"
#include "stores/MapCities.h"
#include "stores/MapEventData.h"
#include "stores/TrivaldCollectPro.h"
#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

namespace {

using namespace DispatcherName;

// EnterMap() sets this flag, and AskForCities(), a refusal or the answer itself clears it. If two
// requests overlap, the later call decides what the first answer does.
bool entering = false;  // true if the world map opens when the next list of cities arrives

WorldMapManager& map() { return WorldMapManager::Instance(); }

void keepCities(const Received<G2C_Map_ListCity>& answer) {
  auto& cities = TrivaldCollectPro::Instance().ListCity;
  // Without clearing, the cities of an earlier answer would stay in the list next to the new ones.
  cities.clear();
  for (const auto& [id, city] : answer.body.DictCity) cities.push_back(city);
}

// Stores the cities. If EnterMap() has requested them, also opens the world map; otherwise, only updates it. If the player was in
// a siege that isn't over yet, then opens the siege screen, too. Without such a siege, the map doesn't open while Page_Scramble is
// open.
void enterMap(const Received<G2C_Strategy_Map>& answer) {
  MapEventData::Instance().SetBanditsInfo(answer.body.BanditsInfo);
  mapCities().DictCity = answer.body.DictCity;
  mapCities().mMetroPvpInfo = answer.body.MetroPvpInfo;
  mapCities().InitWorldMapCityData();
  // The exchange clears the flag, so that a later refresh doesn't open the map again. The data is
  // stored above this line because both paths need it.
  if (!std::exchange(entering, false)) return MessageDispatcher::SendMessage(UI_G2C_Strategy_NotifyRefreshCityInfo);
  // The player was leaving for the map when the server found an opponent for him.
  if (BattleManager::Instance && MainManager::Scene().IsBattle()) {
    MainManager::Goto().ResetGoto();  // otherwise, the link to the map would be followed after the battle
    return map().cancelEntering();
  }
  // wasInSiege saves the old flag, which the next line overwrites. CityallianceIdIsChange() is
  // called only if the player was in a siege.
  const bool wasInSiege = siege().EnterBigMapPvp, isInSiege = wasInSiege && map().CityallianceIdIsChange();
  // Set before the early return below, so that a finished siege is forgotten even if the map stays
  // closed.
  siege().EnterBigMapPvp = isInSiege;
  if (!isInSiege && MainManager::UI().checkTargetUIActive("Page_Scramble")) return;
  // The callback holds copies of both flags, so it may also run after this function has returned.
  map().EnterMapScene([=] {
    if (wasInSiege) map().JumpToCity(map().CurClickid);  // the map shows the besieged city also after the siege
    if (isInSiege) map().siegeView.open();
  });
}

void cancelEntering() {
  // Runs when the server refuses the request. If the flag stayed set, the next answer to
  // AskForCities()'s kind of request could open the map unexpectedly.
  entering = false;
  map().cancelEntering();
}

void keepSiege(const Received<G2C_Strategy_FightInfo>& answer) {
  const auto& fight = answer.body.CityInfo;
  // Keeps the data of the besieged city while the siege screen is open.
  if (!siege().EnterBigMapPvp || !isForOtherChoice(&C2G_Strategy_FightInfo::Uid, map().CurClickid)) siege().CityInfo = fight;
  // The map's entry is updated even if the answer isn't about the besieged city. Only CityInfoBase
  // is replaced, and a city that the map doesn't know is skipped.
  if (auto* city = mapCities().DictCity.find(fight.Uid)) city->CityInfoBase = fight.CityInfoBase;
  mapCities().InitWorldMapCityData();
}

void cityChanged(const Received<G2C_Strategy_NotifyRefreshCityInfo>& push) {
  // Unlike citiesChanged(), this assignment by key also takes in a city that isn't known yet.
  mapCities().DictCity[push.body.CityInfo.Uid] = push.body.CityInfo;
  mapCities().InitWorldMapCityData();
}

void citiesChanged(const Received<G2C_Strategy_NotifyRefreshCitys>& push) {
  // Replaces only cities that are already known and ignores other IDs. The map data is then
  // prepared once for the whole batch, not once per city.
  for (const auto& [id, city] : push.body.DictCity)
    if (auto* known = mapCities().DictCity.find(id)) *known = city;
  mapCities().InitWorldMapCityData();
}

void keepNews(const Received<G2C_Info_PushGameNotify>& push) {
  const auto& notice = push.body.GameNotify;
  // Only the conquest of a city goes to addConquest() and sends an event; other notices are just
  // appended to PushNoticeInfo.
  if (notice.GameNotifyType != EGameNotifyType::势力占领城池) return siege().PushNoticeInfo.push_back(notice);
  siege().addConquest(notice);
  MessageDispatcher::SendMessage(UI_Trivald_G2C_Map_PushGameNotify);
}

// Builds the handler for both attack and defense answers, which carry the same two fields. The
// pointers to members choose where the times go: an attack fills AtkDtMatchingStart and
// AtkDtMatchingEnd, a defense DtMatchingStart and DtMatchingEnd, so neither overwrites the other.
template <class Answer>
auto keepMatchingTimes(DateTime BigMapPvpDataPro::* start, DateTime BigMapPvpDataPro::* end) {
  return [=](const Received<Answer>& answer) {
    siege().*start = answer.body.DtMatchingStart;
    siege().*end = answer.body.DtMatchingEnd;
  };
}

void opponentFound(const Received<G2C_Strategy_NotifyMatchingAttackPlayer>& push) {
  BattleServerManager::Instance().EnterMatch(Battle::BattleType::CityToPlayer, push.body.BattleInfo,
                                             [] { map().EnterMapSceneAfterRecive(); });
}

// If the answer to an attack, a defense or a cancellation is lost, the client can't know whether
// the server is still searching for an opponent, so lost() sends the cancellation. std::ref passes
// the existing sender instead of a copy.
const Handlers handlers{
    // --- the map
    on<G2C_Map_ListCity>("ReciveMapListCity", keepCities)
        .reads()
        .announce("UI_Trivald_G2C_Map_ListCity")
        .announce("UI_Trivald_G2C_Map_ListMyCity"),
    on<G2C_Strategy_Map>("ReciveStrategyMap", enterMap).reads().refused(cancelEntering),
    on<G2C_Strategy_CityInfo>("ReciveStrategyCityInfo", [](const auto& answer) { mapCities().mCurCityInfo = answer.body; })
        .reads()
        .announce("UI_G2C_Strategy_CityInfo"),
    acts<G2C_Strategy_Mass>("ReceiveStrategyMassCallback", [](const auto&) { GameMsgHandler::RequestPlayerData(); })
        .announce("UI_G2C_Strategy_Mass"),
    on<G2C_Strategy_NotifyRefreshCityInfo>("Receive_Strategy_NotifyRefreshCityInfo", cityChanged)
        .push()
        .announce(UI_G2C_Strategy_NotifyRefreshCityInfo),
    on<G2C_Strategy_NotifyRefreshCitys>("ReceiveStrategy_NotifyRefreshCitys", citiesChanged)
        .push()
        .announce(UI_G2C_Strategy_NotifyRefreshCityInfo),
    on<G2C_Info_PushGameNotify>("ReceiveMetro_PushInfo", keepNews).push(),
    on<G2C_Guild_NotifySituation>("ReceiveWar_Notice", [](const auto&) { ClanDataManager::Instance().GotoWarNotiy = true; })
        .push()
        .announce("UI_G2C_Guild_NotifySituation"),

    // --- a siege
    on<G2C_Strategy_FightInfo>("ReceiveStrategyFightInfo", keepSiege).reads().announce("UI_G2C_Strategy_FightInfo"),
    acts<G2C_Strategy_Attack>(
        "ReceiveStrategyAttack",
        keepMatchingTimes<G2C_Strategy_Attack>(&BigMapPvpDataPro::AtkDtMatchingStart, &BigMapPvpDataPro::AtkDtMatchingEnd))
        .lost(std::ref(GameMsgHandler::SendStrategyMatchingCancle))
        .announce("UI_G2C_Strategy_Attack"),
    acts<G2C_Strategy_Defense>(
        "ReceiveStrategyDefense",
        keepMatchingTimes<G2C_Strategy_Defense>(&BigMapPvpDataPro::DtMatchingStart, &BigMapPvpDataPro::DtMatchingEnd))
        .lost(std::ref(GameMsgHandler::SendStrategyMatchingCancle))
        .announce("UI_G2C_Strategy_Defense"),
    on<G2C_Strategy_MatchingCancel>("ReceiveStrategyMatchingCancel")
        .recoveredBySender()
        .lost(std::ref(GameMsgHandler::SendStrategyMatchingCancle))
        .announce(UI_G2C_Strategy_MatchingCancel),
    on<G2C_Strategy_NotifyMatchingEndDefense>("ReceiveStrategyNotifyMatchingEndDefense")
        .push()
        .announce("UI_G2C_Strategy_NotifyMatchingEndDefense"),
    on<G2C_Strategy_NotifyMatchingAttackPlayer>("ReceiveStrategyNotifyMatchingAttackPlayer", opponentFound)
        .push()
        .announce("UI_G2C_Strategy_NotifyMatchingAttackPlayer"),
    on<G2C_Strategy_NotifyMatchingAttackNpc>("ReceiveStrategyNotifyMatchingAttackNpc")
        .push()
        .announce("UI_G2C_Strategy_NotifyMatchingAttackNpc"),
    on<G2C_Strategy_NotifyMatchingAttackWall>("ReceiveStrategyNotifyMatchingAttackWall")
        .push()
        .announce("UI_G2C_Strategy_NotifyMatchingAttackWall"),
    on<G2C_Strategy_NotifyRefreshWallHp>("Receive_Strategy_NotifyRefreshWallHp")
        .push()
        .announce("UI_G2C_Strategy_NotifyRefreshWallHp"),
};

}  // namespace

void GameMsgHandler::EnterMap() {
  // Set before sending, so that the flag is in place whenever the answer arrives.
  entering = true;
  SendStrategyMap();
}

void GameMsgHandler::AskForCities() {
  // Also turns an EnterMap() that still waits for its answer into a plain refresh.
  entering = false;
  SendStrategyMap();
}
