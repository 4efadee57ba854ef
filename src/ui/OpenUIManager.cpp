#include "ui/OpenUIManager.h"

#include "app/GameSceneManager.h"
#include "engine/script/hook.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

OpenUIManager& MainManager::OpenUI() { return OpenUIManager::Instance(); }

void OpenUIManager::OpenCityUI(Action shown) {
  HOTFIX(this, shown);
  const auto& scene = MainManager::Scene();
  auto& manager = MainManager::UI();
  if (scene.IsCity() || scene.IsBigMap() || scene.IsExileArmy()) {
    if (auto* city = manager.GetTargetUI("Page_CityUI")) {
      city->SetUIActive(true);
      if (shown) shown();
    } else {
      manager.OpenSwitchSceneCloseUI("Page_CityUI", EUIOderType::CityUI, std::move(shown));
    }
  }
  manager.refreshUI("Page_CityUI");
}

void OpenUIManager::HideCityUI() {
  HOTFIX(this);
  if (auto* city = MainManager::UI().GetTargetUI("Page_CityUI")) city->SetUIActive(false);
}

void OpenUIManager::OpenCityUIAfterCloseAll(Action shown) {
  HOTFIX(this, shown);
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Close);
  OpenCityUI(std::move(shown));
}

void OpenUIManager::ClosePopUI() {
  HOTFIX(this);
  auto& manager = MainManager::UI();
  if (manager.GetTargetUI("Page_StateInfo", false)) manager.CloseUI("Page_StateInfo");
}
