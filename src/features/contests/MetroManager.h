#pragma once
// Opens the scene of the contest in which clans fight for the county city that the player has tapped on the world map.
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
