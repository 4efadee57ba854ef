/*
 * Takes the player into the fief or a clan city and turns touches on buildings there into screens
 * or menus. `EnterCityScene` starts the load, the load calls `LoadCityUI`, and that opens the city
 * screen and reports the arrival. A touch goes through `OnItemClick` to the matching `touch`
 * overload, which opens a screen, shows a message or puts up the building's menu. `cityType` is
 * shared by all of this: it selects the scene, the table of building sites and the overload, so it
 * has to match the scene on display.
 */
#include "features/buildings/CityManager.h"

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/OutsideBuffMgr.h"
#include "data/UserDataManagerClient.h"
#include "data/pending_purchases.h"
#include "data/player_news.h"
#include "data/row_index.h"
#include "data/row_name.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "data/unlocks.h"
#include "engine/engine.h"
#include "features/buildings/Com_OpnOfBuildingCnAndAnFun.h"
#include "features/guide/GuideManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/City.h"
#include "handlers/Notice.h"
#include "resources/MusicManager.h"
#include "resources/ResourcesPreload.h"
#include "resources/sound_keys.h"
#include "stores/ClanDataManager.h"
#include "stores/MapCities.h"
#include "stores/MapEventData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UCameraTouch.h"
#include "ui/UIManager.h"
#include "ui/scene_objects.h"

using enum CityManager::CityType;

CityManager& MainManager::City() { return CityManager::Instance(); }

// --- opening the scene --------------------------------------------------------------------------------------------------

void CityManager::loadResources() {
  auto& preload = MainManager::ResLoad();
  preload.AddLoadFilesList(BundleType::AUDIO,
                           {CreateRoleGuide::createRole_shengJiSuccessed, CreateRoleGuide::createRole_shengXingSuccessed,
                            CreateRoleGuide::createRole_jinJieSuccessed, CreateRoleGuide::createRole_qiangHuaSuccessed});
  preload.addSounds(UIResidentSound::all);
}

namespace {

// Removes ended bonuses at once and then after each wait of one second. The loop has no exit of
// its own; it is started with `visit_`, the scope of the current stay in a city.
Task<> removeEndedBonuses(Scope&) {
  for (;; co_await seconds(1)) OutsideBuffMgr::Instance().RemoveEnded();
}

}  // namespace

void CityManager::EnterCityScene(CityType type, Action finished) {
  auto& scene = MainManager::Scene();
  // Already there: nothing is loaded, but the callback and the event still happen, so callers
  // needn't distinguish this case.
  if (scene.IsCity() && type == cityType) {
    if (finished) finished();
    return MessageDispatcher::SendMessage(DispatcherName::SceneSwitchEvent);
  }
  // Set before loading starts, because `LoadCityUI` reads `cityType` when the load calls back. The
  // old value is kept so that a refused load can restore it.
  const auto before = std::exchange(cityType, type);
  const auto* name = type == HOST ? GameSceneName::city_fucheng : GameSceneName::city_fengdi;
  if (!scene.LoadScene(name, GameSceneManager::SceneType::MainCity, [this, finished] { LoadCityUI(finished); })) {
    cityType = before;  // the scene can't be loaded now, because another one is loading
    return;
  }
  // Ended only after the load was accepted. A refused load thus keeps the listener and the bonus
  // loop of the current visit, and an accepted one doesn't leave a second loop beside the new one.
  visit_.end();
  removeEndedBonuses(visit_);
  if (type != HOST) return;
  // Comes before the request, which reads `cityId`.
  MainManager::WMap().chooseCityToEnter();
  GameMsgHandler::Send_GetCityBuildList(MainManager::WMap().cityId);
  MessageDispatcher::AddListener(visit_, MessageDispatcher::EventOf<LordChanged>(), [this](const Message&) { leaveLostCity(); });
}

// Returns to the fief if an enemy has taken the clan's city, or if the player isn't a member of the clan any more.
void CityManager::leaveLostCity() {
  const auto city = MainManager::WMap().cityId;
  // Has no effect in the fief, so `LoadCityUI` can call this after every load, whatever the type
  // of the city.
  if (!MainManager::Scene().IsHost() || MapCities::canEnter(city)) return;
  // Captures the id by value, because the message is built only after the fief has loaded. As the
  // `finished` callback, it runs after the other screens were closed, so the message isn't closed
  // along with them.
  EnterCityScene(FIELD, [city] {
    MainManager::UI().ShowPopUp(Util::StringFormat("City_Lost", nameOf(ConfigUtil::mConfigCityData.find(city))));
  });
}

// Takes `finished` by value, because the coroutine still needs it after it has been suspended for
// a frame.
Task<> CityManager::LoadCityUI(Action finished) {
  MainManager::Music().PlayBacksound(BGM::city_bgm);
  if (auto* touches = UCameraTouch::main())
    touches->OnPickItem.add(touches->scope(), [this](const world::RayHit& hit) { OnItemClick(hit); });
  GameMsgHandler::SendActivityNotice();
  MapEventData::SendRequestMapEvent();
  UIDataManager::IsChangeSences = true;
  // Only the fief's buildings are requested here; `EnterCityScene` has already requested those of
  // a clan city.
  if (cityType == FIELD) GameMsgHandler::SendMsgToSeverByBuildInfo(BuildSystemType::Fief);

  co_await nextFrame();
  // If this gives up, neither `finished` nor "SceneSwitchEvent" follows for this load.
  if (!MainManager::Scene().IsCanLoad()) co_return;  // another scene is already being loaded
  MainManager::OpenUI().OpenCityUIAfterCloseAll([finished] {
    // A caller's callback replaces the default refresh; the two never run together.
    if (finished) finished();
    else UIDataManager::RefreshOpenActRan();
    GuideManager::Instance().CheckGuide();
    UIDataManager::CheckRecentOrderState(5);
    MessageDispatcher::SendMessage(DispatcherName::SceneSwitchEvent);
    MainManager::City().leaveLostCity();  // the city may have been lost while its scene was loading
  });
}

// --- positions of buildings ---------------------------------------------------------------------------------------------

Node* CityManager::buildingAt(int place) const {
  // Generic, because the two tables have different row types. The result is null if the id isn't
  // in the table or the scene has no object named like the row's `Model`.
  const auto find = [place](const auto& table) -> Node* {
    const auto* row = table.find(place);
    return row ? engine().activeScene().findDeep(row->Model) : nullptr;
  };
  return cityType == FIELD ? find(ConfigUtil::mConfigBuildingPlayerData) : find(ConfigUtil::mConfigBuildingCityData);
}

Node* CityManager::GetBuildTransformById(int index) const {
  const auto* building = buildingAt(index);
  // Callers must expect null, for an unknown site as well as for a building without this child.
  return building ? building->child("bq1") : nullptr;
}

glm::vec3 CityManager::GetBuildPostionById(int index, bool add) const {
  constexpr glm::vec3 lookAt{63, 0, 7};
  const auto* building = buildingAt(index);
  const auto* touched = building ? building->child(building->name + "_PZ") : nullptr;
  // A building that isn't found gives (0, 0, 0) even if `add` is true, so callers can't tell it
  // from a real position at the origin.
  if (!touched) return glm::vec3(0);
  // Example: a touched object at (10, 0, 20) gives (73, 0, 27) with `add`, and (10, 0, 20) without
  // it.
  return touched->worldPosition() + (add ? lookAt : glm::vec3(0));
}

// --- touches ------------------------------------------------------------------------------------------------------------

namespace {

// Finds the building site that belongs to a touched object. The object's name is the site's id, or the site's `Model` followed by
// "_PZ".
template <class Row>
const Row* touchedPlace(const DataConfigDictionary<Row>& table, const std::string& name) {
  // Built on the first call and then kept, once per row type. This relies on each row type being
  // used with a single table, because a second table of the same type would get the first one's
  // index.
  static RowIndex models(table, [](const Row& row) { return row.Model + "_PZ"; });
  // The id is tried first. For "build_wall_PZ" that finds nothing, and the index then returns the
  // row whose `Model` is "build_wall".
  const auto* place = table.find(name);
  return place ? place : models.find(name);
}

// Returns null for a type without a sound, and the caller then plays nothing. Numbered variants of
// a type share one sound.
const char* soundOf(EBuildingType type) {
  using enum EBuildingType;
  switch (type) {
    case 仓库: return CityResidentSound::fengdi_cangku;
    case 工坊: return CityResidentSound::fengdi_gongfang;
    case 步兵营: return CityResidentSound::fengdi_bubing;
    case 骑兵营: return CityResidentSound::fengdi_qibing;
    case 弓兵营: return CityResidentSound::fengdi_gongbing;
    case 商会: return CityResidentSound::fengdi_shanghui;
    case 铸币厂:
    case 铸币厂2:
    case 铸币厂3: return CityResidentSound::fengdi_zhubichang;
    case 农田:
    case 农田2:
    case 农田3: return CityResidentSound::fengdi_nongtian;
    case 伐木场:
    case 伐木场2:
    case 伐木场3: return CityResidentSound::fengdi_famuchang;
    case 铁矿场:
    case 铁矿场2:
    case 铁矿场3: return CityResidentSound::fengdi_tiekuangchang;
    default: return nullptr;
  }
}

void open(const char* screen) { MainManager::UI().open(screen); }

bool isInClan() {
  // Also tells the player why nothing opens, so callers can simply return on false.
  if (UserDataManagerClient::IsInClan()) return true;
  prompt("LangIns20190521_59");
  return false;
}

void openClanOffice(const char* tab, const char* screen) {
  if (!isInClan()) return;
  // Stored before the screen opens, so that the tab is already set when the screen loads. If the
  // clan's data isn't known yet, only a request is sent here and the screen stays closed.
  UIDataManager::ui_name_tab1 = tab;
  if (ClanDataManager::Instance().knowsOwnClan()) open(screen);
  else ClanDataManager::Instance().requestOwnClan(ClanDetailsType::GetClanInfo);
}

}  // namespace

void CityManager::OnItemClick(const world::RayHit& hit) {
  // Ignores touches on the scene while the city screen isn't active.
  if (!MainManager::UI().checkTargetUIActive("Page_CityUI")) return;
  // Must stay ahead of `touch`, which can store a new tab name through `openClanOffice`.
  UIDataManager::ResetUIName();
  if (cityType == HOST) {
    if (const auto* place = touchedPlace(ConfigUtil::mConfigBuildingCityData, hit.node->name)) touch(*place);
  } else if (const auto* place = touchedPlace(ConfigUtil::mConfigBuildingPlayerData, hit.node->name)) {
    touch(*place);
  }
}

void CityManager::touch(const ConfigBuildingCity& place) {
  using enum EBuildingType;
  const auto type = EBuildingType(place.BuildingType);
  switch (type) {
    case 府衙: return open("Page_GovernmentHouse");
    // `void()` gives both branches of the conditional the same type; `isInClan` has already shown
    // the message.
    case 府库: return isInClan() ? open("Page_CityDepot") : void();
    case 书院: return MainManager::Goto().OnGoTo("Function_guild_tech");
    case 政务所: return openClanOffice("clan_gover", "Page_ClanAffairs");
    case 军事所: return openClanOffice("clan_military", "Page_ClanMilitary");
    case 城墙: return open("Page_CityWall");
    case 箭塔: return prompt("LangIns_0306_52");
    case 守备营: return open("Page_FieldingCamp");
    case 武神像: return open("Page_EffigyforGodofWar");
    case 珍宝阁: return open("Page_TreasureCabinet");
    default: return OpenBuildInfo(BuildSystemType::City, type, place.Id);
  }
}

void CityManager::touch(const ConfigBuildingPlayer& place) {
  using enum EBuildingType;
  const auto type = EBuildingType(place.BuildingType);
  // A locked building stops here, so it plays no sound either.
  if (!UIDataManager::IsUnlock(type, true)) return;
  // The cases break instead of returning, because the sound after the switch must still be
  // reached.
  switch (type) {
    case 工坊: open("Page_WorkShop"); break;
    case 演武场: open("Page_DrillBattle"); break;
    case 商会: open("Page_Bourse"); break;
    case 宴会厅:
      if (!MainManager::UI().checkTargetUIActive("Page_TheBanquetHall")) open("Page_TheBanquetHall");
      break;
    case 剧情副本: MessageDispatcher::SendMessage(DispatcherName::UI_FubenEnterance); break;
    case 竞技场: open("Page_JJC_2"); break;
    case 武神塔: MainManager::OpenUI().OpenTower(); break;
    case 活动建筑: open("Page_TodayActivity"); break;
    // These types do nothing when touched; `soundOf` has no sound for them either.
    case 人才府:
    case 募兵所:
    case 交易所: break;
    default: OpenBuildingJudgment(BuildSystemType::Fief, type, place.Id);
  }
  if (const auto* sound = soundOf(type)) Util::PlayUIAudio(sound, true);
}

// --- menu and page of a building ----------------------------------------------------------------------------------------

std::vector<OptimizeBuildingStatus> actionsOf(const CLS_BuildingPlayerInfo& building) {
  using enum OptimizeBuildingStatus;
  using enum EBuildingType;
  // An unbuilt site gets exactly one action, whatever its type, so the actions specific to a type
  // appear from level 1.
  if (building.Level == 0) return {building.IsInBuilding ? Jiashu : Jianzao};
  // Running work replaces the first action and leaves the others. Example: 步兵营 at level 3 gives
  // {Shengji, Zhaomu}, and {Jiashu, Zhaomu} during work.
  const auto first = building.IsInBuilding ? Jiashu : Shengji;
  switch (const auto type = EBuildingType(building.BuildingType)) {
    case 步兵营:
    case 骑兵营:
    case 弓兵营: return {first, Zhaomu};
    case 计策府: return {first, Yanjiu};
    case 要塞: return {first, Defend, Army};
    case 仓库: return {first, Chuliang};
    default: return yieldsResources(type) ? std::vector{first, Shouhuo} : std::vector{first};
  }
}

void CityManager::OpenBuildingJudgment(BuildSystemType system, EBuildingType type, int buildPosId, int showBtnType) {
  // Comes before the check for data, so an old menu disappears even if no new one can be shown.
  HideOpnOfBuildingCnAndAnFunUI();
  const auto& buildings = UserDataManagerClient::GetFiefBuildingData();
  if (buildings.empty()) return;  // the server hasn't sent the buildings yet
  BuildingMenu menu{{system, type, buildPosId}, {}, showBtnType};
  // If the list has arrived but lacks this site, the menu is still sent, with no actions.
  if (const auto building = buildings.get(buildPosId)) {
    menu.actions = actionsOf(*building);
    // For an unbuilt site, only zero or nonzero counts: 2 becomes 1.
    if (building->Level == 0) menu.showBtnType = showBtnType != 0;
  }
  MessageDispatcher::SendMessage(DispatcherName::UI_OptimizationOfBuildingConstructionAndAccelerationFunctions, menu);
}

void CityManager::HideOpnOfBuildingCnAndAnFunUI() {
  // The reference can be empty, because the menu is part of the city screen.
  if (OpnOfBuildingCnAndAnFun) OpnOfBuildingCnAndAnFun->HideUI();
}

void CityManager::OpenBuildInfo(BuildSystemType system, EBuildingType type, int buildPosId, Action shown) {
  using enum EBuildingType;
  const auto screen = [type] {
    switch (type) {
      case 步兵营:
      case 骑兵营:
      case 弓兵营: return "Page_Barracks";
      case 计策府: return "Page_Science";
      case 要塞: return "Page_Fort";
      default: return "Page_BuildDefLayer";
    }
  }();
  MainManager::UI().open(screen, std::move(shown));
  // Follows `open`, and tells the page which building to show. The name of the screen isn't
  // enough, since several types share one page.
  MainManager::UI().refreshUI(screen, BuildingPlace{system, type, buildPosId});
}
