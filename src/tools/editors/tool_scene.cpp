#include "tools/editors/tool_scene.h"

#include "app/GameSceneManager.h"
#include "resources/AssetBundleManager.h"
#include "resources/LoadSpriteManager.h"

void startToolScene(std::string name) {
  MainManager::ABSystem().Init([name] {
    MainManager::LoadSprite().LoadConfig([name] { MainManager::Scene().LoadScene(name, GameSceneManager::SceneType::None); });
  });
}
