/*
 * Opens the shared world map, prepares its scene, and handles camera moves and taps.
 * EnterMapSceneAfterRecive stores an action and requests the map; EnterMapScene then loads the
 * scene, runs Init and only after that the stored action. mInitEnd is true between Init and
 * LeaveScene, and a jump to a city id does nothing outside that time. OnItemClick receives the
 * taps, clears the previous selection and passes the tap to the component that was hit.
 */
#include "features/worldmap/WorldMapManager.h"

#include <algorithm>
#include <glm/common.hpp>
#include <set>
#include <string>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UCamera.h"
#include "data/screen_state.h"
#include "data/tables/world.h"
#include "engine/engine.h"
#include "features/city/Page_BuildInfoUI.h"
#include "features/city/Page_CityUI.h"
#include "features/guide/GuideManager.h"
#include "features/worldmap/MapBanditsComponent.h"
#include "features/worldmap/MapCity.h"
#include "features/worldmap/MapEventComponent.h"
#include "handlers/King.h"
#include "handlers/Strategy.h"
#include "resources/MusicManager.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourcesPreload.h"
#include "resources/sound_keys.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "stores/MapEventData.h"
#include "ui/OpenUIManager.h"
#include "ui/UCameraTouch.h"
#include "ui/UIManager.h"

WorldMapManager& MainManager::WMap() { return WorldMapManager::Instance(); }

namespace {

Page_CityUI* cityScreen() { return MainManager::UI().GetTargetUI<Page_CityUI>(); }
Page_BuildInfoUI* labels() { return MainManager::UI().GetTargetUI<Page_BuildInfoUI>(); }
void notifySceneReady() { MessageDispatcher::SendMessage(DispatcherName::SceneSwitchEvent); }

}  // namespace

// --- opening and leaving the map ----------------------------------------------------------------------------------------

void WorldMapManager::loadResources() {
  auto& preload = MainManager::ResLoad();
  preload.AddLoadFilesList(BundleType::AUDIO,
                           {BGM::bigMapPvp_bgm, BGM::battle_gongcheng_bgm, CreateRoleGuide::createRole_shengJiSuccessed,
                            CreateRoleGuide::createRole_shengXingSuccessed, CreateRoleGuide::createRole_jinJieSuccessed,
                            CreateRoleGuide::createRole_qiangHuaSuccessed});
  preload.addSounds(UIResidentSound::all);
  // put fetches models from the pool by name, among them the building, the fight effect and the
  // city effects listed here. A new model for put has to be added to this list too.
  preload.AddLoadFilesList(BundleType::EFFECT, {"eff_yeguai_beigong", "FunctionalBuilding", "eff_shijie_zhaozi_d",
                                                "eff_shijie_zhaozi_z", "eff_shijie_zhaozi_x", "eff_shijie_cckeda_d",
                                                "eff_shijie_cckeda_z", "eff_shijie_cckeda_x", "eff_shijie_huoshao"});
  // Several bandit rows may share a camp model; the set makes sure that each name is added once.
  std::set<std::string> camps;
  for (const auto& bandits : ConfigUtil::mConfigMapEnemyDataData) camps.insert(bandits.MapResource);
  for (const auto& camp : camps) preload.AddLoadFile(BundleType::EFFECT, camp);
}

void WorldMapManager::EnterMapSceneAfterRecive(Action act) {
  // Stored before the requests go out, so it is in place when the answer arrives. A second call
  // before then replaces the first action.
  mReciveAction = std::move(act);
  GameMsgHandler::EnterMap();
  GameMsgHandler::SendRequestKingBattleTimeInfo();
}

void WorldMapManager::onMap(Action act) {
  if (MainManager::Scene().IsBigMap()) act();
  else EnterMapSceneAfterRecive(std::move(act));
}

void WorldMapManager::EnterMapScene(Action LoadFinishCallback) {
  const auto arrived = [this] {
    // The exchange empties mReciveAction before the action runs. The action therefore runs once,
    // and may itself store a new one without losing it.
    if (const auto act = std::exchange(mReciveAction, {})) act();
  };
  auto& scene = MainManager::Scene();
  if (!scene.IsBigMap()) {
    scene.LoadScene(GameSceneName::MapOfTheWorld, GameSceneManager::SceneType::Map, [this, LoadFinishCallback, arrived] {
      GuideManager::Instance().CheckGuide();
      // Init has to run before the two callbacks: the action from GotoTheCity calls JumpToCity,
      // which needs mInitEnd and cam.
      Init();
      if (LoadFinishCallback) LoadFinishCallback();
      arrived();
    });
  } else if (mInitEnd) {  // the map is already loaded, so the action can run at once
    HideMapOpenUI();
    MessageDispatcher::SendMessage(DispatcherName::Page_BuildInfoUI_CreatCityInfoUI);
    arrived();
    notifySceneReady();
  }
}

void WorldMapManager::Init() {
  Node& scene = engine().activeScene();
  scene.visit([](Node& node) {
    if (auto* city = node.get<MapCity>()) city->Register();
  });
  mapCities().InitWorldMapCityData();
  // Must be set before initWorldMapEvent and JumpToCity below, because both the placing of objects
  // and the jump to a city id return early while it is false.
  mInitEnd = true;
  // These three nodes are the parents of everything that put adds to the map directly, so they
  // must exist before initWorldMapEvent places the building and the bandits.
  mMapBanditsObj = scene.addChild("mMapBanditsObj");
  mMapEventObj = scene.addChild("mMapEventObj");
  mMapEffectObj = scene.addChild("mMapEffectObj");
  if (const auto* camera = scene.findDeep("MainCamera_MapOfTheWorld")) {
    cam = camera->get<UCamera>();
    if (auto* touches = camera->get<UCameraTouch>())
      touches->OnPickItem.add(touches->scope(), [this](const world::RayHit& hit) { OnItemClick(hit); });
  }
  UIDataManager::IsChangeSences = true;
  initWorldMapEvent();

  // Comes after initWorldMapEvent, which has just set mCurCityID to the result of ownCity().
  JumpToCity(mCurCityID);
  const bool isSiegeNext = BigMapPvpDataPro::Instance().EnterBigMapPvp;
  if (!isSiegeNext) MainManager::Music().PlayBacksound(BGM::bigMapPvp_bgm);  // the siege screen has its own music
  // The event goes out at once if the city screen exists or a siege follows. Otherwise it is
  // handed over as the callback for opening the city screen.
  if (cityScreen() || isSiegeNext) notifySceneReady();
  else MainManager::OpenUI().OpenCityUIAfterCloseAll(notifySceneReady);
}

void WorldMapManager::LeaveScene() {
  // From here on, RefreshBanditsInfo and CreatMapEventEx do nothing. The lines below only drop the
  // references, without calling destroy; an empty mEventObj also lets CreatMapEventEx place a new
  // building next time.
  mInitEnd = false;
  MapEventData::Instance().KillCheckNextUpdate();
  mBanditsList.clear();
  mEffList.clear();
  mEventObj = {};
}

Node* WorldMapManager::put(const std::string& model, Node& parent, glm::vec3 position) {
  Node* object = MainManager::Pool().GetObjectPoolRes(model);
  // Callers must expect null: CreatMapBandits, for example, then leaves the army without an
  // object.
  if (!object) return nullptr;
  object->setParent(parent, Keep::LocalPlace);
  object->setPosition(position);
  return object;
}

// --- camera -------------------------------------------------------------------------------------------------------------

void WorldMapManager::JumpToCity(glm::vec3 targetPos) {
  if (!cam) return;
  // Keeps the camera within its bounds: if x may run from 0 to 100, a target at 120 becomes 100.
  // The target's height is ignored in favour of the camera's current LookAt.y.
  const auto within = glm::clamp(targetPos, cam->MinBounds, cam->MaxBounds);
  cam->JumpTo({within.x, cam->LookAt.y, within.z}, true);
}

void WorldMapManager::JumpToCity(std::int32_t cid) {
  if (const auto* city = mInitEnd ? mapCities().citysDic.find(cid) : nullptr) JumpToCity(city->cPostion);
}

void WorldMapManager::GotoTheCity(std::int32_t cid) {
  if (MainManager::Scene().IsBigMap()) MainManager::OpenUI().OpenCityUIAfterCloseAll();
  // The id is captured by value, because the action may wait for the server's answer long after
  // this call has returned.
  onMap([this, cid] { JumpToCity(cid); });
}

// --- taps ---------------------------------------------------------------------------------------------------------------

void WorldMapManager::OnItemClick(const world::RayHit& hit) {
  // Clearing comes first, so a tap on empty ground also removes the old mark and the city buttons.
  // The handlers below may then set up their own selection.
  RefreshSelect(false);
  HideMapOpenUI();
  if (auto* city = hit.node->getInParents<MapCity>()) city->RayTrigger();
  else if (auto* building = hit.node->getInParents<MapEventComponent>()) building->itemClick();
  else if (auto* bandits = hit.node->getInParents<MapBanditsComponent>()) bandits->itemClick();
}

void WorldMapManager::chooseCityToEnter() {
  // CurClickid is changed along with cityId, so code that reads either of them afterwards gets the
  // same city.
  if (MapCities::GetCityOwnership(CurClickid) != EOwnership::我方) CurClickid = ownCity();
  cityId = CurClickid;
}

bool WorldMapManager::CityallianceIdIsChange() const {
  const auto* city = mapCities().DictCity.find(CurClickid);
  // A city that isn't in DictCity gives false, just like a changed owner.
  return city && city->CityInfoBase.GuildUid == CurClickidallianceID;
}

void WorldMapManager::HideMapOpenUI() {
  if (auto* layer = labels()) layer->hideCityPanel();
}

void WorldMapManager::RefreshSelect(bool show) {
  auto* layer = labels();
  if (!layer) return;
  const bool guided = !GuideManager::Instance().GuideIsEnd();
  const auto& selected = MapEventData::Instance().mCurbanditsData;
  // The selected army may have left the map since it was chosen, so the mark also requires an
  // entry in mBanditsList. No mark is shown while the guide is running.
  const bool marked = show && !guided && selected && mBanditsList.contains(selected->Uid);
  layer->markBandits(marked);
  auto* screen = cityScreen();
  if (screen && marked) screen->HideGameTips();
  if (screen && !show && !guided) screen->OpenGameTips();
}
