/*
 * Runs scene changes one at a time, from closing the old screens to calling the caller's function
 * in the new scene. LoadScene() takes a lock, isSceneLoadOK, records the old and new scene types,
 * and starts a task that clears the old scene, loads the queued resources and then the new scene.
 * The steps of the task read sceneType and mPreSceneType, so both must be set before it starts. A
 * failed change ends in a prompt that calls LoadScene() again.
 */
#include "app/GameSceneManager.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "battle/control/battle_resources.h"
#include "battle/view/DisplayActorManager.h"
#include "data/ConfigUtil.h"
#include "engine/engine.h"
#include "engine/world/scenes.h"
#include "features/buildings/CityManager.h"
#include "features/contests/MetroManager.h"
#include "features/exile/ExileArmyManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "resources/AssetBundleManager.h"
#include "resources/LoadSpriteManager.h"
#include "resources/LuaScriptManager.h"
#include "resources/MusicManager.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourcesPreload.h"
#include "sdk/IMManager.h"
#include "ui/UIManager.h"

GameSceneManager& MainManager::Scene() { return managerComponent<GameSceneManager>(); }

bool GameSceneManager::IsField() const { return IsCity() && MainManager::City().cityType == CityManager::CityType::FIELD; }
bool GameSceneManager::IsHost() const { return IsCity() && MainManager::City().cityType == CityManager::CityType::HOST; }

bool GameSceneManager::IsLoadScene(const std::string& scenename) const { return world::scenes().loaded(scenename); }

bool GameSceneManager::LoadScene(const std::string& scenename, SceneType type, std::function<void()> baseLoadedCal) {
  // While another change is running, the request is dropped together with its callback, so a
  // caller that must not lose it has to try again later.
  if (!isSceneLoadOK) return false;
  isSceneLoadOK = false;
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);  // keeps screens that OpenDontDestroyUI() has opened
  // Going from Map to MainCity leaves Map in mPreSceneType and MainCity in sceneType. A retry
  // after a failure passes the same type again, so both then hold MainCity.
  mPreSceneType = std::exchange(sceneType, type);
  LoadSingleScene(scenename, std::move(baseLoadedCal));
  return true;
}

// Changes the scene. If this fails, shows a prompt with which the player can try again.
Task<> GameSceneManager::LoadSingleScene(std::string scenename, std::function<void()> baseLoadedCal) {
  bool loaded = false;
  try {
    loaded = co_await changeScene(scenename);
  } catch (const std::exception& error) {
    logs::error("the scene {} can't be entered: {}", scenename, error.what());
  }
  MainManager::ResLoad().OnLoadProgress(1);
  co_await nextFrame();
  // Must come before the callback and the prompt, because both can call LoadScene(), which refuses
  // requests until this is set.
  isSceneLoadOK = true;
  MainManager::ResLoad().CloseLoadLayer();
  if (loaded) OnLevelBaseLoaded(baseLoadedCal);
  else
    MainManager::UI().ShowPopUp({.Text = "Load_SceneFailed",
                                 .OKButtonClick = [=, this, type = sceneType] { LoadScene(scenename, type, baseLoadedCal); },
                                 .mCanBack = false});
}

// Queues the resources first, but loads them only after ClearPreScene(), which empties the pool
// and unloads unused bundles and could otherwise drop what was just loaded. The scene itself comes
// last, so that its resources are ready when it starts.
Task<bool> GameSceneManager::changeScene(std::string scenename) {
  auto& preload = MainManager::ResLoad();
  try {
    co_await endOf([&](auto then) { preload.OpenLoadLayer(then); });
  } catch (const TaskEnded&) {  // the loading screen didn't open: continues without it
  }
  LoadCommonResources();
  loadOwnResources(scenename);
  co_await ClearPreScene();
  co_await endOf([&](auto then) { preload.loadFiles(then); });
  co_return co_await AsyncLoadScene(scenename);
}

// --- preloaded resources ------------------------------------------------------------------------------------------------

namespace {

using enum GameSceneManager::SceneType;

// One row: the named resources are queued for each scene type in the list. BattleScene, for
// example, matches the last two rows, and Cha only the last.
struct CommonResources {
  std::vector<GameSceneManager::SceneType> scenes;
  BundleType type;
  std::vector<std::string> names;
};

const std::vector<CommonResources> commonResources{
    {{MainCity, Map, Metro, ExileArmy}, BundleType::PREFABS, {"sce_showmodel"}},
    {{MainCity, Map, Metro, ExileArmy},
     BundleType::EFFECT,
     {"eff_ui_xsyd_yuan_k", "eff_ui_xsyd_yuan_h", "eff_ui_xsyd_jiantou", "eff_ui_gantaohao", "eff_ui_huodong_ty",
      "eff_ui_chengchi_xyz", "Img_treasureBox_5"}},
    {{MainCity, Map, Metro, ExileArmy}, BundleType::UI, {"Page_CityUI", "Page_BuildInfoUI"}},
    {{MainCity, Map, Metro, ExileArmy, BattleScene}, BundleType::EFFECT, {"Img_get_award"}},
    {{MainCity, Map, Metro, ExileArmy, BattleScene, Login, KingdomBattle, Cha}, BundleType::EFFECT, {"eff_ui_dianji"}},
};

}  // namespace

void GameSceneManager::LoadCommonResources() const {
  for (const auto& each : commonResources)
    if (std::ranges::count(each.scenes, sceneType) > 0) MainManager::ResLoad().AddLoadFilesList(each.type, each.names);
}

void GameSceneManager::loadOwnResources(const std::string& scenename) const {
  switch (sceneType) {
    case MainCity: return MainManager::City().loadResources();
    case BattleScene: return loadBattleResources(scenename);
    case Map: return MainManager::WMap().loadResources();
    case Login: return ConfigUtil::LoadBigConfig();
    case Metro: return MainManager::Metro().loadResources();
    case ExileArmy: return MainManager::ExileArmy().loadResources();
    case KingdomBattle:
    case Cha:
    case None: return;
  }
}

// --- changing the scene -------------------------------------------------------------------------------------------------

Task<> GameSceneManager::ClearPreScene() {
  // sceneType already names the next scene here, so the scene being left is found in
  // mPreSceneType.
  if (mPreSceneType == Map) MainManager::WMap().LeaveScene();
  if (mPreSceneType == ExileArmy) MainManager::ExileArmy().LeaveScene();
  engine().timeScale = 1;  // resets the game's speed, which a battle can change

  // Switches to the scene "Load" first, so that the old scene's objects no longer use the music,
  // sprites and bundles released below.
  const auto empty = world::scenes().load("Load");
  while (!empty->done()) co_await nextFrame();
  MainManager::Music().unloadAll();
  MainManager::LoadSprite().clear();
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Close);
  MainManager::Pool().ClearAllRes();
  MainManager::DisplayActor().Clear();
  MainManager::ABSystem().UnloadUnusedBundle();
  if (const auto& scripts = MainManager::Lua().mLuaEnv) lua_gc(scripts->state(), LUA_GCCOLLECT);
}

// Loads a scene. Moves the loading bar in small steps, so that it doesn't jump.
Task<bool> GameSceneManager::AsyncLoadScene(std::string scenename) {
  const auto loading = world::scenes().load(std::move(scenename));
  // Holds the finished scene back until the loading bar is full.
  loading->activate = false;
  for (int displayProgress = 0; displayProgress < 100; co_await nextFrame()) {
    if (loading->failed) co_return false;
    const bool made = loading->progress >= 0.9f;
    // Until the scene is made, the bar gains at most 2 per frame and can't pass the real progress:
    // at 49 with progress 0.5 it moves to 50, not 51. Afterwards it gains 6 per frame without that
    // cap, so 90 goes to 96 and then to 102, which ends the loop.
    displayProgress = made ? displayProgress + 6 : std::min(displayProgress + 2, int(loading->progress * 100));
    MainManager::ResLoad().OnLoadProgress(gResScale + float(displayProgress) * 0.01f * gSceneScale);
  }
  loading->activate = true;
  while (!loading->done()) co_await nextFrame();
  co_return true;
}

void GameSceneManager::OnLevelBaseLoaded(const std::function<void()>& baseLoadedCal) {
  if (!IsBattle()) {
    MainManager::UI().OpenSwitchSceneCloseUI("Page_HorseLamp", EUIOderType::TopUI);
    // Sent after the screen is opened, so that the screen is there to receive it.
    MessageDispatcher::SendMessage(DispatcherName::UI_PlayerHorseLamp_Event);
  }
  MainManager::Im().AutoRecieveMeaage(!IsBattle());
  if (baseLoadedCal) guarded("entering the scene", baseLoadedCal);
  MainManager::Music().ClearCameraAudio();
}
