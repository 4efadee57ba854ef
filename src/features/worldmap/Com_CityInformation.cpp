/*
 * Builds the list of buttons for the tapped city and carries out the chosen action. SetData copies
 * the city, and choices() derives the buttons from its holder, its config row and the open
 * contests. An attack leads either to a contest scene or, through canFight, to the siege view; a
 * call to the clan passes the same check. The selected city is shared with the siege screens
 * through the world map manager, so update() renews both the copy and that selection.
 */
#include "features/worldmap/Com_CityInformation.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "data/unlocks.h"
#include "features/buildings/CityManager.h"
#include "features/contests/KingdomBattleManager.h"
#include "features/contests/MetroManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/GuildServices.h"
#include "handlers/King.h"
#include "handlers/Profile.h"
#include "handlers/Strategy.h"
#include "protocol/core/player_flags.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "ui/UIManager.h"
#include "ui/world_anchor.h"

namespace {

// Two conditions must hold: the contest as a whole has to be open, and then the city's own status
// has to be the open one. Each other status has its own message.
void enterCountyContest(std::int32_t city) {
  if (mapCities().mMetroPvpInfo.MetroPvpState == EMetroPvpState::未开放) return prompt("LangIns_20190701_017");
  switch (mapCities().DictCity.get(city).CityInfoMetro.MetroCityStatus) {
    case EMetroCityStatus::未开放: return prompt("LangIns_20190701_019");
    case EMetroCityStatus::被占领: return prompt("LangIns_20190701_020");
    case EMetroCityStatus::开放中: return MetroManager::Instance().EnterMetroScene();
  }
}

// The contest must be open for this city, and the city must be the capital of the player's own
// country. An unknown country is refused with the same message as a foreign capital.
void enterRoyalContest(std::int32_t city) {
  if (!mapCities().isRoyalContestOpen(city)) return prompt("LangIns_20190701_017");
  const auto* country = ConfigUtil::mConfigCountryData[UIDataManager::GetPlayerCountryId()];
  if (!country || country->Capital != city) return prompt("LangIns_20190701_018");
  KingdomBattleManager::Instance().EnterKingdomBattleScene();
}

}  // namespace

void Com_CityInformation::OnLoadedUIObj() {
  setOnClick([this] { GameMsgHandler::Send_ModifyFlag(EUserInfoMiscFlag::地图收藏, cData.cityID, 1); }, Btn_shouchang);
  setOnClick([this] { Btn_huichengClick(); }, Btn_Huicheng);
  // King data can decide whether the attack button belongs in the list, so a visible panel
  // rebuilds its buttons. A hidden one is skipped, as SetData fills it again when it is next
  // shown.
  listen<G2C_King_Info>([this] {
    if (node().activeSelf()) update();
  });
}

void Com_CityInformation::onLateUpdate() { placeOver(node(), cData.cPostion); }

void Com_CityInformation::SetData(const MapCityData& cdata) {
  cData = cdata;
  showChoices();
  placeOver(node(), cData.cPostion);
  (void)moveIntoSight();
  // Comes last because the guide needs its attack button, which showChoices has just created.
  if (auto& tour = SystemGuideManager::Instance(); tour.IsDoWarSysGuide()) tour.Resume();
}

void Com_CityInformation::update() {
  cData = mapCities().citysDic.at(cData.cityID);
  MainManager::WMap().CurClickidallianceID = cData.allianceID;  // the siege screen closes if this isn't the city's holder
  showChoices();
}

// The panel may be closed during the awaited frame, so its state is checked again before it is
// moved.
Task<> Com_CityInformation::moveIntoSight() {
  co_await nextFrame();
  if (node().activeSelf()) uncover(node(), cData.cPostion);
}

void Com_CityInformation::showChoices() {
  BtnList.show(choices(), [&](SolCityInformationBtn& button, const auto& entry, int index) {
    button.node().name = "btnItem" + std::to_string(index);
    button.SetData(entry.name, entry.act);
  });
}

std::vector<Com_CityInformation::Choice> Com_CityInformation::choices() {
  // During the guide the attack button is the only choice, whoever holds the city, and it opens
  // the guide's page instead of starting a siege.
  if (SystemGuideManager::Instance().IsDoWarSysGuide()) return {{"进攻", [] { MainManager::UI().open("Page_WarSysGuide"); }}};

  // Example: a city of another clan, not neutral and without a contest, gets attack, information
  // and the call to the clan if attacks are enabled. A city of the player's clan gets defence and
  // information. The information button is present in both cases.
  const bool neutral = MapCities::IscCould(cData.cityID);
  std::vector<Choice> all;
  if (!neutral && cData.ownership == EOwnership::我方) all.push_back({"防守", [this] { OpenForcesinTheWar(); }});
  if (canBeAttacked()) all.push_back({"进攻", [this] { attack(); }});
  all.push_back({"城池信息", [this] { GameMsgHandler::SendStrategyCityInfo(cData.cityID); }});
  if (!neutral && cData.ownership == EOwnership::其他) all.push_back({"集结", [this] { OnStrategyMassBtnClick(); }});
  return all;
}

// A city with a contest (ConfigCity::Activity is 1) can be attacked only while the contest is open. Then the player can attack it
// even if his own clan holds it.
bool Com_CityInformation::canBeAttacked() const {
  const auto* row = ConfigUtil::mConfigCityData.find(cData.cityID);
  // Without a config row, or if IsFunctionLock returns false, there is no attack button, even
  // during an open contest.
  if (!row || !UIDataManager::IsFunctionLock("BigMap_attack")) return false;
  if (row->Activity == 1) return mapCities().isCountyContestOpen(row->Id) || mapCities().isRoyalContestOpen(row->Id);
  return cData.ownership == EOwnership::其他 && row->Neutral != 1;
}

// Cities for which IscCould is false go straight to the siege, where canFight checks the clan. The
// others need the clan check here, because the contest functions don't make it.
void Com_CityInformation::attack() {
  if (!MapCities::IscCould(cData.cityID)) return OpenForcesinTheWar();
  if (!UserDataManagerClient::IsInClan()) return prompt("LangIns20190521_59");
  // The row can be used without a null check: this action is offered only after canBeAttacked has
  // found it.
  switch (ECityType(ConfigUtil::mConfigCityData[cData.cityID]->CityType)) {
    case ECityType::皇城: return;
    case ECityType::王城: return enterRoyalContest(cData.cityID);
    case ECityType::郡城: return enterCountyContest(cData.cityID);
    default: return OpenForcesinTheWar();
  }
}

bool Com_CityInformation::canFight(bool mass) const {
  constexpr struct {
    const char *fight, *mass;
  } refusals[]{
      // keys of the texts that tell the player why he can't fight, in the order of the enum SiegeObstacle
      {"LangIns20190521_59", "LangIns20190521_59"},     {"LangIns_20190628_060", "LangIns_20190701_013"},
      {"LangIns_20190701_007", "LangIns_20190701_007"}, {"LangIns_20190701_014", "LangIns_20190701_014"},
      {"LangIns_20190701_008", "LangIns_20190701_011"}, {"LangIns_20190701_009", "LangIns_20190701_012"},
  };
  BigMapPvpDataPro::Instance().CurClickDefId = -1;
  const auto obstacle = mapCities().siegeObstacle(cData.cityID);
  // An empty result also differs from NoClan, so the map's open panels are closed both when the
  // player can fight and when he is refused for another reason. Only a player without a clan keeps
  // them open.
  if (obstacle != SiegeObstacle::NoClan) MainManager::WMap().HideMapOpenUI();
  if (obstacle) prompt(mass ? refusals[int(*obstacle)].mass : refusals[int(*obstacle)].fight);
  return !obstacle;
}

void Com_CityInformation::OpenForcesinTheWar() {
  // canFight has to run first: it tells the player the reason for a refusal and closes the map's
  // panels. The siege then opens only if the city page is active.
  if (!canFight(false) || !MainManager::UI().checkTargetUIActive("Page_CityUI")) return;
  // Cleared before the view opens, so that it doesn't start with the notices of an earlier siege.
  BigMapPvpDataPro::Instance().PushNoticeInfo.clear();
  MainManager::WMap().siegeView.open();
}

void Com_CityInformation::OnStrategyMassBtnClick() {
  if (!canFight(true)) return;
  const auto left = lord().MassTimes;
  const auto question = Util::StringFormat("gongcheng_tip9", LanguageManager::GetTextByKey(cData.cityName), left);
  // The answer comes later, when cData may already describe another city. The id and the number of
  // calls left are therefore captured by value, and the request goes to the city named in the
  // question. With 0 left, the player can still confirm but only gets a message.
  MainManager::UI().ShowPopUp(question, ePopUpType::TypeCancelOK, [left, city = cData.cityID] {
    if (left < 1) prompt("Ins_20190829_050");
    else GameMsgHandler::RequestStrategyMass(city);
  });
}

// Enters the tapped city if the player's clan holds it.
void Com_CityInformation::Btn_huichengClick() {
  if (cData.ownership != EOwnership::我方) return prompt("CityTips_1");
  GameMsgHandler::Send_C2G_Guild_BoxInfo();
  MainManager::City().EnterCityScene(CityManager::CityType::HOST);
}
