/*
 * Keeps the client's copy of the fief's buildings up to date with the server's answers and pushes,
 * and gives the player feedback on finished buildings and harvests. The table of handlers links
 * each message to its function, which stores the received buildings in UserDataManagerServer. The
 * first list after a login also leads the player into the city scene, either at once or after a
 * delay. Starting a building, finishing one and harvesting can also change tasks, so their
 * handlers request task data again.
 */
#include "handlers/BuildingPlayer.h"

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerServer.h"
#include "data/building_rows.h"
#include "data/tables/buildings.h"
#include "features/buildings/CityManager.h"
#include "handlers/Task.h"
#include "net/Handlers.h"
#include "net/ReconnetManager.h"
#include "resources/MusicManager.h"
#include "stores/TaskCenter.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

// --- entering the game --------------------------------------------------------------------------------------------------

void goScene() {
  // The player may have logged out during the login animation.
  if (MainManager::Reconnet().session() == ReconnetManager::Session::Outside) return;
  // Reached directly for a new role, otherwise from the timer that listed() starts.
  MainManager::UI().CloseUI("Page_LoginNew");
  MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
}

// Stores the buildings of the fief, which is the player's own city. After a login, also opens the fief's scene.
void listed(const Received<G2C_BuildingPlayer_List>& answer) {
  // Must come first: for a new role, goScene() below enters the city within this same call, and
  // the buildings have to be in the store by then.
  UserDataManagerServer::SetFiefBuildingData(answer.body.DictBuilding);
  const auto& scene = MainManager::Scene();
  // Outside the login and character creation scenes, the list is only a refresh, so the scene
  // stays and the new buildings go out with the event.
  if (!scene.IsLogin() && !scene.IsCreatCharactor()) {
    MessageDispatcher::SendMessage(DispatcherName::UI_BuildFeifMsg_Event, answer.body.DictBuilding);
  } else if (UserDataManager::Instance().isNewRole) {
    // A new role skips the animation and its wait.
    goScene();
  } else {
    MessageDispatcher::SendMessage(DispatcherName::LoginScene::UI_StartAnimation);
    MessageDispatcher::SendMessage(DispatcherName::UI_PlayTheLoginAnimation);
    // If a second list arrives during the three seconds, the pending timer is dropped and the wait
    // starts again, so the scene is entered only once.
    Util::KillTimer("goScene");
    Util::DelayCall(3, goScene, "goScene");
  }
}

// --- building -----------------------------------------------------------------------------------------------------------

void begun(const Received<G2C_BuildingPlayer_Build>& answer) {
  UserDataManagerServer::SetFiefBuildingItemData(answer.body.Building);
  GameMsgHandler::SendTaskListSprog();
}

void finished(const Received<G2C_BuildingPlayer_NotifyBuilt>& push) {
  const auto& building = push.body.Building;
  const auto type = EBuildingType(building.BuildingType);
  UserDataManagerServer::SetFiefBuildingItemData(building);
  // A building type without a row in the view table gives null here; its name then comes from
  // GetBuildName().
  const auto* view = ConfigUtil::mConfigBuildingViewData.find(building.BuildingType);
  const auto name = view ? LanguageManager::GetTextByKey(view->Name) : UIDataManager::GetBuildName(type);
  prompt(Util::StringFormat("LangIns20190521_99", name));
  // Only these two types, the warehouse and the supply depot, send the refresh event for the
  // city's resources.
  if (type == EBuildingType::仓库 || type == EBuildingType::物资所)
    MessageDispatcher::SendMessage("UI_CityUIResRefresh_Event", building.BuildingType);
  // While Page_CityUI isn't active, no tasks are requested here.
  if (MainManager::UI().checkTargetUIActive("Page_CityUI")) TaskCenter::Instance().OnRequestAllTask();
}

// --- harvesting ---------------------------------------------------------------------------------------------------------

void suggestLargerDepot(std::string text) {
  // `text` is the key of the message. The button takes the player to the upgrade of the depot.
  MainManager::UI().ShowPopUp({.Text = std::move(text),
                               .GoButtonClick = [] { MainManager::Goto().OnGoTo("FieldBuild_depot_levelup"); },
                               .GoString = "Gain_gocangku"});
}

// Chooses the feedback from the amount harvested and the stock left in the building. With
// CountHarvest 0 and Stock 500, the player is advised to enlarge the depot; with 0 and 0, he sees
// "Gain_failed". With CountHarvest 200 there is no pop-up, even if stock is left, and only the
// mint plays a sound.
void reportHarvest(const G2C_BuildingPlayer_Harvest& harvest) {
  const bool stockLeft = harvest.Building.Stock >= 1;
  if (harvest.CountHarvest >= 1) {
    if (EBuildingType(harvest.Building.BuildingType) == EBuildingType::铸币厂)
      MainManager::Music().Play("maininterface_ui_jinbi");
  } else if (stockLeft) {
    suggestLargerDepot("Popup_NoCapacity");
  } else {
    MainManager::UI().ShowPopUp({.Text = "Gain_failed"});
  }
}

// Both harvest handlers call this last, after they have stored the buildings.
void refreshTasks() {
  TaskCenter::Instance().OnRequestAllTask();
  GameMsgHandler::SendTaskListSprog();
}

void harvested(const Received<G2C_BuildingPlayer_Harvest>& answer) {
  // Barracks get no sound or pop-up, but they are stored and the tasks refreshed as for other
  // buildings.
  if (!isBarracks(EBuildingType(answer.body.Building.BuildingType))) reportHarvest(answer.body);
  UserDataManagerServer::SetFiefBuildingItemData(answer.body.Building);
  refreshTasks();
}

// Adds up what is left in the resource buildings, to tell a full depot from buildings that had
// nothing to give. If stocks of 300 and 200 remain and CountHarvest is 0, `stock` is 500 and the
// advice about the depot follows "Gain_failed".
void allHarvested(const Received<G2C_BuildingPlayer_HarvestAll>& answer) {
  std::int64_t stock = 0;
  for (const auto& [place, building] : answer.body.DictBuilding) {
    UserDataManagerServer::SetFiefBuildingItemData(building);
    const auto type = EBuildingType(building.BuildingType);
    // Relies on the order of EBuildingType: a type inserted between these two values would be
    // counted too.
    if (type >= EBuildingType::铸币厂 && type <= EBuildingType::铁矿场3) stock += building.Stock;
  }
  if (answer.body.CountHarvest >= 1) {
    MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  } else {
    MainManager::UI().ShowPopUp({.Text = "Gain_failed"});
    if (stock > 0) suggestLargerDepot("Gain_full");
  }
  refreshTasks();
}

const Handlers handlers{
    on<G2C_BuildingPlayer_List>("ReciveFeifMsgData", listed).reads(),
    on<G2C_BuildingPlayer_PushInfoSimple>(
        "PushInfoSimple", [](const auto& push) { UserDataManagerServer::RefreshFiefBuildingItemData(push.body.DictBuilding); })
        .push(),
    acts<G2C_BuildingPlayer_Build>("ReciveFiefBuildUpdateLevel", begun)
        .announce("UI_BuildUpdateLevel_Event", &G2C_BuildingPlayer_Build::Building),
    on<G2C_BuildingPlayer_NotifyBuilt>("ReciveFiefBuildUpdateEnd", finished)
        .push()
        .announce("UI_BuildUpdateEnd_Event", &G2C_BuildingPlayer_NotifyBuilt::Building),
    on<G2C_BuildingPlayer_Harvest>("ReciveFiefBuildHarvest", harvested)
        .announce("UI_FiefHarvest_Event")
        .announce("City_GetReceive")
        .announce("Page_BuildInfoUI_City_GetReceive"),
    on<G2C_BuildingPlayer_HarvestAll>("ReciveFiefBuildHarvestAll", allHarvested).signal("Build_FiefHavrstAll"),
};

}  // namespace

void GameMsgHandler::SendMsgToSeverByBuildInfo(BuildSystemType state) {
  if (state == BuildSystemType::Fief) send(C2G_BuildingPlayer_List{});
}

// Sends the same request type as SendMsgToSeverByFiefBuildUpdate, but with Shuttle "1". begun()
// handles the answers to both.
void GameMsgHandler::SendRequestQuicklyBuild(int place) { send(C2G_BuildingPlayer_Build{.Id = place}, {.Shuttle = "1"}); }
