/*
 * Restarts the engine to check that a kept component can still ask for the active scene in
 * onDestroy(), when that scene is named "kept".
 */
#include "engine/node.h"
#include "engine_fixture.h"

namespace {

struct AsksForAScene : Component {
  std::string* answer = nullptr;
  void onDestroy() override { *answer = engine().activeScene().name; }
};

using EngineEnd = WithEngine;

TEST_F(EngineEnd, KeptObjectsStillHaveASceneWhenTheyEnd) {
  std::string answer;
  Node& kept = scene.addChild("manager");
  kept.add<AsksForAScene>().answer = &answer;
  engine().keep(kept);
  restartEngine();
  EXPECT_EQ(answer, "kept");
}

}  // namespace
