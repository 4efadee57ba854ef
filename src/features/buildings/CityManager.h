#pragma once
// The two cities: the player's fief, and the main city of his clan. Enters their scenes, knows which building stands where, and
// does what a touch on one asks for.
//
// In a city's scene the building of a design row with the model M is an object M. It holds what is touched, "M_PZ", and "bq1",
// where labels and menus hang.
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

  CityType cityType = CityType::FIELD;                       // shown, or on its way
  G2C_CityBuilding_List mCurCity;                            // the main city as the server told it last
  Ref<Com_OpnOfBuildingCnAndAnFun> OpnOfBuildingCnAndAnFun;  // the menu over a building, on the city screen

  void loadResources();
  // Sends "SceneSwitchEvent" once the city stands: at once where it does already.
  void EnterCityScene(CityType type, Action finished = {});

  // --- its buildings, by their places
  Node* GetBuildTransformById(int index) const;                      // where its label hangs
  glm::vec3 GetBuildPostionById(int index, bool add = false) const;  // `add`: where the camera looks to show it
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
