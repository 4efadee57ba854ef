/*
 * Loads the scene of the county city contest and borrows the city's sounds for it. Music, screen
 * and the caller's callback follow in this order, and only after loading, so the callback can
 * count on the opened screen.
 */
#include "features/contests/MetroManager.h"

#include "app/GameSceneManager.h"
#include "features/buildings/CityManager.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/UIManager.h"

MetroManager& MainManager::Metro() { return MetroManager::Instance(); }

void MetroManager::loadResources() {
  MainManager::City().loadResources();  // the same sounds as in a city
}

void MetroManager::EnterMetroScene(std::function<void()> LoadFinishCallback) {
  MainManager::Scene().LoadScene(GameSceneName::Metro, GameSceneManager::SceneType::Metro, [=] {
    MainManager::Music().PlayBacksound(BGM::battle_gongcheng_bgm);
    MainManager::UI().open("Page_MetroPvpState");
    if (LoadFinishCallback) LoadFinishCallback();
  });
}
