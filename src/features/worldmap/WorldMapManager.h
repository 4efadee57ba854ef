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
  // Requests the map from the server. When the answer arrives, opens the map's scene and runs `act`.
  void EnterMapSceneAfterRecive(Action act = {});
  // Opens the map's scene. Call this when the server has sent the map. If the scene is already open, LoadFinishCallback doesn't
  // run.
  void EnterMapScene(Action LoadFinishCallback = {});
  void cancelEntering() { mReciveAction = {}; }  // drops the waiting action; call this if the server refuses to send the map
  void onMap(Action act);                        // opens the map if necessary, then runs the action
  void LeaveScene();

  // --- camera
  Ref<UCamera> cam;
  std::int32_t ownCity() const;      // capital of the player's clan; if there is none, the neutral city of his home region
  std::int32_t mCurCityID = 102;     // result of ownCity(). Bandits are placed near this city
  std::int32_t mMyMainCityID = 102;  // same value as mCurCityID; an arrow on the screen points to this city
  void JumpToCity(std::int32_t cid);
  void JumpToCity(glm::vec3 targetPos);
  // Opens the map, or closes all screens if the map is already open. Then moves the camera to the city.
  void GotoTheCity(std::int32_t cid);

  // --- taps
  std::int32_t CurClickid = 101;           // id of the city that the player tapped last
  std::int64_t CurClickidallianceID = -1;  // id of the clan that held the city when the player tapped it
  std::int32_t cityId = 0;                 // id of the city that the player entered last; 0: none
  void chooseCityToEnter();                // if the chosen city isn't the clan's, chooses ownCity()
  bool CityallianceIdIsChange() const;     // despite its name, returns true if the owner has NOT changed since the tap
  void HideMapOpenUI();                    // hides the buttons over the tapped city
  void RefreshSelect(bool show);           // marks the selected bandits, or removes the mark

  // --- cities
  void SetEffectPos(const MapCityData& cdata, CityEffect effect);  // replaces the previous effect at the city

  // --- objects near the player's city
  OrderedMap<std::int32_t, Ref<Node>> mBanditsList;  // key: army uid
  Ref<Node> mEventObj;                               // building that opens the screen of the resource points
  // Places the building and the bandits near ownCity(), and requests the player's military affairs. Call this again when
  // ownCity() has changed.
  void initWorldMapEvent();
  void CreatMapEventEx();
  void InitWorldMapBandits();  // places all bandits at new positions
  void RefreshBanditsInfo();
  glm::vec3 getRandomPos();  // returns a random position near the player's city, if possible with room for a label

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
  static Node* put(const std::string& model, Node& parent, glm::vec3 position);  // adds a copy of a preloaded model to the map
};
