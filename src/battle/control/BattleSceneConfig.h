#pragma once
// The layout of a battle's scene: where armies appear, what they storm, and how far the camera may go. It stands on the
// root of the object pre_sceneConfig_<scene>; a text names what is what below it.
#include <array>
#include <string>
#include <vector>

#include "battle/control/Obstacles.h"
#include "battle/control/battle_types.h"
#include "engine/component.h"
#include "engine/node.h"

class ScenePoint : public Component {  // a special place
public:
  enum class eState { None, We, Enemy };
  enum class eType { None, WallHitEff, WallTipEff, Bartizan, Wall };

  int index = 0;
  eState mState = eState::None;
  eType mType = eType::None;
  std::string effectName;       // shown there
  std::string building, ruins;  // objects of the scene, by their paths

  void fall() const;  // the ruins take the place of the building

protected:
  void onCreate() override;
  void copyFrom(const Component& other) override;
};

struct BattleLayout {  // as its text names it
  using Nodes = std::vector<Ref<Node>>;

  Ref<Node> CameraViewObj;  // looks down on all that the camera may see
  float MaxDistance = 100, halfFOVValue = 60, viewAspect = 1;
  Ref<Node> commandArea, commandArea_2;  // where the reserves of both sides may land
  Nodes heroSpawnList, enemySpawnList;   // of the blue side, of the yellow side
  Nodes heroBuildList, enemyBuildList;   // places at the walls
  Ref<Node> heroBuild, enemyBuild;       // the camps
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
  std::array<glm::vec3, 4> GetCorners(float distance) const;  // of what the camera may see from there

protected:
  void onCreate() override { Instance = this; }

private:
  void CheckPoint();
};
