#pragma once
// The world map that all players share: its scene, its camera, its cities, and the objects around the player's city.
//
// The owners of the cities are in stores/MapCities.h.
#include <cstdint>
#include <functional>
#include <optional>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/object.h"
#include "engine/ordered_map.h"
#include "features/worldmap/SiegeView.h"
#include "protocol/world/Strategy.h"
#include "stores/MapCityData.h"

class Node;
class UCamera;
namespace world {
struct RayHit;
}

enum class CityEffect { None, Attackable, Shield, Fire };

class WorldMapManager : public Singleton<WorldMapManager> {
public:
  using Action = std::function<void()>;

  // --- opening and leaving the map
  bool mInitEnd = false;  // true from the end of loading until the player leaves the map
  void loadResources();
  void EnterMapSceneAfterRecive(Action act = {});  // requests the map from the server first
  // Opens the map's scene. Call this when the server has answered. If the map is already open, the callback doesn't run.
  void EnterMapScene(Action LoadFinishCallback = {});
  void stay() { mReciveAction = {}; }  // discards the waiting action. Call this if the server refuses the map
  void onMap(Action act);              // runs the action on the map, after opening it if necessary
  void LeaveScene();

  // --- camera
  Ref<UCamera> cam;
  std::int32_t ownCity() const;      // capital of the player's clan. Without a capital, the neutral city of his state
  std::int32_t mCurCityID = 102;     // result of ownCity(). Bandits and events are placed around this city
  std::int32_t mMyMainCityID = 102;  // the same city, as the target of the arrow on the screen
  void JumpToCity(std::int32_t cid);
  void JumpToCity(glm::vec3 targetPos);
  void GotoTheCity(std::int32_t cid);  // opens the map, or closes all screens if it is open. Then moves the camera to the city

  // --- taps
  std::int32_t CurClickid = 101;           // city that was tapped last
  std::int64_t CurClickidallianceID = -1;  // clan that owned the city when it was tapped
  std::int32_t cityId = 0;                 // city of the clan that the player last entered from the map; 0: none
  bool CityallianceIdIsChange() const;     // despite its name, returns true if the owner has NOT changed since the tap
  void HideMapOpenUI();                    // hides the buttons over the tapped city
  void RefreshSelect(bool show);           // marks the selected bandits

  // --- cities
  void SetEffectPos(const MapCityData& cdata, CityEffect effect);  // each city has at most one effect

  // --- objects near the player's city
  OrderedMap<std::int32_t, Ref<Node>> mBanditsList;  // key: army uid
  Ref<Node> mEventObj;                               // building that opens the resource points
  void initWorldMapEvent();  // requests the objects near the player's city. Call this also when that city changes
  void CreatMapEventEx();
  void InitWorldMapBandits();  // places all bandits at new positions
  void RefreshBanditsInfo();
  glm::vec3 getRandomPos();  // returns a random position near the city, not close to other objects if possible

  SiegeView siegeView;

private:
  friend Singleton;
  WorldMapManager() = default;

  Action mReciveAction;
  Ref<Node> mMapBanditsObj, mMapEventObj, mMapEffectObj;
  OrderedMap<std::int32_t, Ref<Node>> mEffList;  // effects on cities; key: city id

  void Init();
  void OnItemClick(const world::RayHit& hit);
  void CreatMapBandits(const CLS_BanditsArmyInfo& banditsData);
  void ClearMapBandits();
  static Node* put(const std::string& model, Node& parent, glm::vec3 position);  // uses a preloaded model
};
