/*
 * Switches to test mode, then starts the asset bundles, the sprite configuration and the scene in
 * that order, each step in the callback of the one before.
 */
#include "tools/editors/tool_scene.h"

#include "app/AppMain.h"
#include "app/GameSceneManager.h"
#include "resources/AssetBundleManager.h"
#include "resources/LoadSpriteManager.h"

void startToolScene(std::string name) {
  AppMain::mode = AppMode::Test;  // shows the developer buttons of battles
  MainManager::ABSystem().Init([name] {
    MainManager::LoadSprite().LoadConfig([name] { MainManager::Scene().LoadScene(name, GameSceneManager::SceneType::None); });
  });
}
