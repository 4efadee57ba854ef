#pragma once
// Layout of a battle scene: spawn points, walls and camps. BattleSceneConfig is a component of the object
// pre_sceneConfig_<scene>. Its fields refer to objects below that object.
#include <array>
#include <string>
#include <vector>

#include "battle/control/Obstacles.h"
#include "battle/control/battle_types.h"
#include "engine/component.h"
#include "engine/node.h"

class ScenePoint : public Component {  // marks a wall, a gate or a tower in the scene
public:
  enum class eState { None, We, Enemy };
  enum class eType { None, WallHitEff, WallTipEff, Bartizan, Wall };

  int index = 0;
  eState mState = eState::None;
  eType mType = eType::None;
  std::string effectName;       // effect that is shown at this point
  std::string building, ruins;  // paths of objects in the scene

  // Shows the damage to the building: the fewer HP are left, the more children of its object `damage` are visible. `hp` is the
  // share that is left, 0 to 1.
  void showHit(float hp) const;
  void fall() const;  // hides the building and shows its ruins

protected:
  void onCreate() override;
  void copyFrom(const Component& other) override;

private:
  Node* find(const std::string& path) const;  // returns null if there is no such object
};

struct BattleLayout {  // the scene's config file can set these fields; its entries have the same names
  using Nodes = std::vector<Ref<Node>>;

  Ref<Node> CameraViewObj;  // marks the top of the pyramid in which the model editor's camera can move
  float MaxDistance = 100, halfFOVValue = 60, viewAspect = 1;
  Ref<Node> commandArea, commandArea_2;  // areas where reserve generals can enter the field: attacker, defender
  Nodes heroSpawnList, enemySpawnList;   // spawn points: attacker, defender
  Nodes heroBuildList, enemyBuildList;   // parts of the camps' walls that enemies can attack: attacker, defender
  Ref<Node> heroBuild, enemyBuild;       // camps: attacker, defender
};

class BattleSceneConfig : public Component, public BattleLayout {
public:
  static inline Ref<BattleSceneConfig> Instance;

  const Nodes& spawns(Battle::BattleCamp of) const { return of == Battle::BattleCamp::CampBlue ? heroSpawnList : enemySpawnList; }
  const Nodes& walls(Battle::BattleCamp of) const { return of == Battle::BattleCamp::CampBlue ? heroBuildList : enemyBuildList; }
  Node* commandAreaOf(Battle::BattleCamp of) const {
    return (of == Battle::BattleCamp::CampBlue ? commandArea : commandArea_2).get();
  }
  Node* camp(Battle::BattleCamp of) const { return (of == Battle::BattleCamp::CampBlue ? heroBuild : enemyBuild).get(); }

  Obstacles obstacles;

  void ImportConfig(const std::string& rConfigName);
  ScenePoint* GetPoint(ScenePoint::eType type, ScenePoint::eState state, int index = 0) const;
  // Returns the corners of the area in which the camera of the model editor can move, at this distance from CameraViewObj.
  std::array<glm::vec3, 4> GetCorners(float distance) const;

protected:
  void onCreate() override { Instance = this; }

private:
  void CheckPoint();
};
