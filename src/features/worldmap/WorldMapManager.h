#pragma once
// The world map.
#include <cstdint>
#include <functional>
#include <glm/vec3.hpp>
#include <string>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"

struct MapCityData {  // a city on the map
  std::string cityName;  // text key
  glm::vec3 cPostion{0};
};

class WorldMapManager : public Singleton<WorldMapManager> {
public:
  using Action = std::function<void()>;

  std::int32_t mCurCityID = 0;     // selected on the map
  std::int32_t CurClickid = 101;   // whose main city the player visits
  std::int32_t mMyMainCityID = 0;  // the player's own
  OrderedMap<std::int32_t, MapCityData> citysDic;

  void loadResources();
  void LeaveScene();
  void EnterMapSceneAfterRecive(Action entered = {});  // asks the server for the map first
  void HideMapOpenUI();
  void JumpToCity(std::int32_t cid);
  void RefreshSelect(int show);  // 0 hides the marker of the selected bandits

  // --- the siege of the selected city
  void OpenBigMapPvpSence();
  void OpenMapClosePvp();  // its objects go

private:
  friend Singleton;
  WorldMapManager() = default;
};
