/*
 * Creates labels for the buildings of the current scene and updates them when messages from the
 * server arrive. The labels are kept in buildInfoDic by position id, so a repeated building list
 * refreshes the labels that exist instead of adding more. The menu for the story levels is
 * separate: an event opens it and stores the building's position, and onLateUpdate() then keeps
 * the menu over that position. On the world map, loading also calls initMap(), and each late
 * update runs followMap().
 */
#include "features/city/Page_BuildInfoUI.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/UCamera.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/buildings.h"
#include "engine/ui/exit.h"
#include "features/buildings/CityManager.h"
#include "features/challenges/AutumnManager.h"
#include "handlers/BuildingPlayer.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/BuildingPlayer.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/world_anchor.h"

static const Screen<Page_BuildInfoUI> screen;

void Page_BuildInfoUI::OnLoadedUIObj() {
  listen<FiefChanged, LordChanged>([this] { RefreshBuildLevel(); });  // the player's level unlocks some buildings
  listen<G2C_CityBuilding_List>([this] { initBuildInfo(); });
  listen<G2C_CityBuilding_Build>([this] { RefreshBuildLevel(); });
  listen<G2C_BuildingPlayer_HarvestAll>([this] { RefreshBuildLevel(true); });
  listen([this](const G2C_BuildingPlayer_Harvest& harvest) {
    // A harvest of 0, or at a place without a label, gives null and is ignored.
    const auto plate = harvest.CountHarvest >= 1 ? buildInfoDic.find(harvest.Building.Id) : nullptr;
    if (plate) (*plate)->SetGetNum(harvest.CountHarvest);
  });
  Tran_BanditsEffObj.setActive(false);
  initBuildInfo();
  if (MainManager::Scene().IsBigMap()) initMap();
  InitLevel();
}

// --- labels -------------------------------------------------------------------------------------------------------------

template <class Building>
void Page_BuildInfoUI::add(int place, const Building& building) {
  // Makes add() repeatable: each place has at most one label, and a second call only passes on the
  // new data.
  if (const auto* known = buildInfoDic.find(place)) return (*known)->RefreshData(building);
  auto& plate = MainManager::UI().createUI<Com_CityBuildInformation>(*this, Tran_MoveUI.node());
  plate.node().name = std::to_string(place);
  plate.Init(MainManager::City().GetBuildTransformById(place), building);
  buildInfoDic[place] = plate;
}

void Page_BuildInfoUI::initBuildInfo() {
  if (MainManager::Scene().IsHost())
    for (const auto& [place, building] : MainManager::City().mCurCity.DictBuilding) add(place, building);
  if (!MainManager::Scene().IsField()) return;

  auto places = ConfigUtil::mConfigBuildingPlayerData.rows();
  // Sorts a list of pointers, so the table keeps its order. The sort is stable: rows with orders
  // 2, 1, 2 become 1, 2, 2, and the two equal ones stay in table order.
  std::ranges::stable_sort(places, {}, &ConfigBuildingPlayer::showZoder);  // labels created later are drawn on top
  const auto& buildings = UserDataManagerClient::GetFiefBuildingData();
  // The table gives the drawing order, and the player's data decides which places get a label.
  // Places without a building are skipped, and so is the 交易所.
  for (const auto* place : places)
    if (const auto building = buildings.get(place->Id);
        building && EBuildingType(building->BuildingType) != EBuildingType::交易所)
      add(place->Id, *building);
}

void Page_BuildInfoUI::RefreshBuildLevel(bool harvestedAll) {
  const auto& fief = UserDataManagerClient::GetFiefBuildingData();
  const auto& city = MainManager::City().mCurCity.DictBuilding;
  const bool inFief = MainManager::Scene().IsField();
  // Goes through existing labels only and creates none; that is the work of initBuildInfo(). A
  // label whose building isn't in the data keeps its last state. `harvestedAll` matters only in
  // the fief.
  for (const auto& [place, plate] : buildInfoDic) {
    if (inFief) {
      if (const auto building = fief.get(place)) plate->RefreshData(*building, harvestedAll);
    } else if (const auto* building = city.find(place)) {
      plate->RefreshData(*building);
    }
  }
}

// --- buttons to the story -----------------------------------------------------------------------------------------------

void Page_BuildInfoUI::InitLevel() {
  Tran_FubenEnteranceRoot.setActive(false);
  ui::Exit::of(*Tran_FubenEnteranceRoot, [this] { Tran_FubenEnteranceRoot.setActive(false); });
  setOnClick([] { MainManager::OpenUI().OpenStoryLevel({}, true); }, Btn_Plot);
  setOnClick(
      [] {
        if (MainManager::UI().checkTargetUIActive("Page_AutumnAtk")) return;
        // Set before the window opens, so that the window can already read the type.
        AutumnManager::Instance().nowType = OpenStytle::BeatLevel;
        MainManager::OpenUI().OpenAutumnSystemWindow();
      },
      Btn_Challenge);
  setOnClick([] { MainManager::Goto().OnGoTo("FieldBuild_HuoDongFuBen"); }, Btn_Active);
  listen(DispatcherName::UI_FubenEnterance, [this] { CreatFubenEnterance(); });
  listen(DispatcherName::Build_HideLevel, [this] { Tran_FubenEnteranceRoot.setActive(false); });
  listen(DispatcherName::Build_RefreshLevelLockTips, [this] { DoSystemLockLevelCheck(); });
  listen<LordChanged>([this] { DoSystemLockLevelCheck(); });
  DoSystemLockLevelCheck();
}

// Runs at load, when the player's data changes and on Build_RefreshLevelLockTips, which
// Page_CityUI::RefreshCityUI() sends.
void Page_BuildInfoUI::DoSystemLockLevelCheck() {
  for (const auto& [button, system] : std::initializer_list<std::pair<const Button&, ENameSyOpen>>{
           {Btn_Plot, ENameSyOpen::剧情副本}, {Btn_Challenge, ENameSyOpen::挑战副本}, {Btn_Active, ENameSyOpen::活动副本}})
    GameHelper::DoCreateLockLevelTipsCheck(*this, button.node(), system);
}

void Page_BuildInfoUI::CreatFubenEnterance() {
  const auto& city = MainManager::City();
  const int place = UserDataManagerClient::GetIndexBuildType(EBuildingType::剧情副本);
  const auto* building = city.GetBuildTransformById(place);
  // Without the building in the scene there is no place for the menu, so the camera and the menu
  // are left as they are.
  if (!building) return;
  // Stored before the menu is switched on, because onLateUpdate() places an active menu by this
  // value.
  buildPos = building->worldPosition();
  if (auto* camera = UCamera::main()) camera->LookAt = city.GetBuildPostionById(place, true);
  // An id of 0 means that there is no such chapter, so the red dot is hidden.
  Img_PlotRedPoint.setActive(lordMisc()[EFlagInt::章节宝箱可领的章节ID] != 0);
  Tran_FubenEnteranceRoot.setActive(true);
}

// The menu belongs to a point in the world, so it must be placed again in each frame while the
// camera can move. Nothing is touched before the screen has loaded.
void Page_BuildInfoUI::onLateUpdate() {
  if (isShowUILoaded() && MainManager::Scene().IsBigMap()) followMap();
  if (isShowUILoaded() && Tran_FubenEnteranceRoot->activeSelf()) placeOver(*Tran_FubenEnteranceRoot, buildPos);
}
