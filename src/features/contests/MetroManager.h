#pragma once
// Scene of the clans' contest for the county city that is selected on the world map.
#include <functional>

#include "app/MainManager.h"
#include "app/Singleton.h"

class MetroManager : public Singleton<MetroManager> {
public:
  void loadResources();
  void EnterMetroScene(std::function<void()> LoadFinishCallback = {});

private:
  friend Singleton;
  MetroManager() = default;
};
