#pragma once
// The world map.
#include <cstdint>
#include <functional>

#include "app/MainManager.h"
#include "app/Singleton.h"

class WorldMapManager : public Singleton<WorldMapManager> {
public:
  using Action = std::function<void()>;

  std::int32_t mCurCityID = 0;  // selected on the map

  void loadResources();
  void LeaveScene();
  void EnterMapSceneAfterRecive(Action entered = {});  // asks the server for the map first
  void HideMapOpenUI();
  void RefreshSelect(int show);  // 0 hides the marker of the selected bandits

private:
  friend Singleton;
  WorldMapManager() = default;
};
