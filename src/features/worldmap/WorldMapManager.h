#pragma once
// The world map that all players share: the way onto it, its camera, its cities, and what stands around the player's own.
//
// Who holds which city: stores/MapCities.h.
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

  // --- entering and leaving
  bool mInitEnd = false;  // the scene stands
  void loadResources();
  void EnterMapSceneAfterRecive(Action act = {});      // asks the server for the map first
  void EnterMapScene(Action LoadFinishCallback = {});  // once it has answered; on the map already, without the callback
  void stay() { mReciveAction = {}; }                  // it has refused
  void onMap(Action act);                              // at once where the player is there already
  void LeaveScene();

  // --- the camera
  Ref<UCamera> cam;
  std::int32_t ownCity() const;      // the capital of the player's clan, else the neutral city of his state
  std::int32_t mCurCityID = 102;     // the same, for what stands around it
  std::int32_t mMyMainCityID = 102;  // where the arrow leads back to
  void JumpToCity(std::int32_t cid);
  void JumpToCity(glm::vec3 targetPos);
  void GotoTheCity(std::int32_t cid);  // out of all screens

  // --- taps
  std::int32_t CurClickid = 101;           // the city that was tapped last
  std::int64_t CurClickidallianceID = -1;  // and who held it then
  std::int32_t cityId = 0;                 // whose main city the player went to from the map
  bool CityallianceIdIsChange() const;     // true while it has NOT changed hands since the tap
  void HideMapOpenUI();                    // the buttons over it
  void RefreshSelect(bool show);           // the mark on the selected bandits

  // --- cities
  void SetEffectPos(const MapCityData& cdata, CityEffect effect);  // one to a city

  // --- what stands near the player's city
  OrderedMap<std::int32_t, Ref<Node>> mBanditsList;  // by the armies' Uid
  Ref<Node> mEventObj;                               // the way to the resource points
  void initWorldMapEvent();                          // also when another city has become his
  void CreatMapEventEx();
  void InitWorldMapBandits();  // each at a new spot
  void RefreshBanditsInfo();
  glm::vec3 getRandomPos();  // as far from all else as can be found

  SiegeView siegeView;

private:
  friend Singleton;
  WorldMapManager() = default;

  Action mReciveAction;
  Ref<Node> mMapBanditsObj, mMapEventObj, mMapEffectObj;
  OrderedMap<std::int32_t, Ref<Node>> mEffList;  // by city

  void Init();
  void OnItemClick(const world::RayHit& hit);
  void CreatMapBandits(const CLS_BanditsArmyInfo& banditsData);
  void ClearMapBandits();
  static Node* put(const std::string& model, Node& parent, glm::vec3 position);  // of what was preloaded
};
