#include "app/GameSceneManager.h"

#include "engine/log.h"

GameSceneManager& MainManager::Scene() { return managerComponent<GameSceneManager>(); }

bool GameSceneManager::LoadScene(const std::string&, SceneType, std::function<void()>) {
  return notBuilt("GameSceneManager.LoadScene", false);
}

bool GameSceneManager::IsLoadScene(const std::string& scenename) const {
  return notBuilt("GameSceneManager.IsLoadScene", scenename.empty());
}
