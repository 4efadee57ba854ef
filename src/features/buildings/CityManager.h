#pragma once
// The two cities: the player's fief and the main city of his clan. Loads their scenes, finds buildings, and handles touches on
// them.
// In a city's scene, a building whose design row has the model M is an object M. It has two children: "M_PZ", which is touched,
// and "bq1", which is the position of labels and menus.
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
  enum class CityType { HOST, FIELD };  // the main city, the fief

  CityType cityType = CityType::FIELD;                       // the visible city, or the one that is loading
  G2C_CityBuilding_List mCurCity;                            // last known data of the main city
  Ref<Com_OpnOfBuildingCnAndAnFun> OpnOfBuildingCnAndAnFun;  // menu over a building, part of the city screen

  void loadResources();
  // Sends "SceneSwitchEvent" when the city is ready, which can be immediately.
  void EnterCityScene(CityType type, Action finished = {});

  // --- buildings, by their position id
  Node* GetBuildTransformById(int index) const;                      // position of the building's label
  glm::vec3 GetBuildPostionById(int index, bool add = false) const;  // with `add`: the camera target that shows the building
  void OpenBuildingJudgment(BuildSystemType system, EBuildingType type, int buildPosId, int showBtnType = 0);
  void HideOpnOfBuildingCnAndAnFunUI();
  void OpenBuildInfo(BuildSystemType system, EBuildingType type, int buildPosId, Action shown = {});

private:
  friend Singleton;
  CityManager() = default;

  Scope countdown_;

  Task<> LoadCityUI(Action finished);
  void OnItemClick(const world::RayHit& hit);
  void touch(const ConfigBuildingPlayer& place);
  void touch(const ConfigBuildingCity& place);
  Node* buildingAt(int place) const;
};
