#pragma once
// The two kinds of city that the player can enter: his own city (the fief), and a city of his clan. Loads their scenes, finds
// buildings, and handles touches on them.
// In the scene, the object of a building (such as "build_wall") has two children: "build_wall_PZ", which the player touches, and
// "bq1", which marks the position of labels and menus.
#include <functional>
#include <glm/vec3.hpp>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "data/building_types.h"
#include "engine/object.h"
#include "engine/task.h"
#include "protocol/economy/City.h"

class Com_OpnOfBuildingCnAndAnFun;
class Node;
namespace world {
struct RayHit;
}
struct ConfigBuildingCity;
struct ConfigBuildingPlayer;

class CityManager : public Singleton<CityManager> {
public:
  using Action = std::function<void()>;
  enum class CityType { HOST, FIELD };  // HOST: a city of the player's clan; FIELD: the fief

  CityType cityType = CityType::FIELD;                       // kind of the city that the player entered last
  G2C_CityBuilding_List mCurCity;                            // last known buildings of the clan's city
  Ref<Com_OpnOfBuildingCnAndAnFun> OpnOfBuildingCnAndAnFun;  // menu over a building, part of the city screen

  void loadResources();
  // Loads the city's scene, then calls `finished` and sends "SceneSwitchEvent". Skips the loading if the player is
  // already in a city of this type.
  void EnterCityScene(CityType type, Action finished = {});

  // --- buildings. `index` and `buildPosId` are ids of building sites
  Node* GetBuildTransformById(int index) const;  // object that marks the position of the building's label
  // Returns the building's position or, if `add` is true, the point that the camera must look at to show the building.
  glm::vec3 GetBuildPostionById(int index, bool add = false) const;
  void OpenBuildingJudgment(BuildSystemType system, EBuildingType type, int buildPosId, int showBtnType = 0);
  void HideOpnOfBuildingCnAndAnFunUI();
  void OpenBuildInfo(BuildSystemType system, EBuildingType type, int buildPosId, Action shown = {});

private:
  friend Singleton;
  CityManager() = default;

  Scope visit_;  // ends when the player enters another city

  Task<> LoadCityUI(Action finished);
  void leaveLostCity();
  void OnItemClick(const world::RayHit& hit);
  void touch(const ConfigBuildingPlayer& place);
  void touch(const ConfigBuildingCity& place);
  Node* buildingAt(int place) const;
};
