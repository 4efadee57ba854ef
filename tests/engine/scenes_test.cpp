/*
 * Writes a small model and a scene that repeats it into the test's folder, then loads them through
 * the same calls as the game. The tests follow a scene from loading to activation and check the
 * objects and animations built from the files. They also check that mistakes in the files, such as
 * a model that contains itself, leave the rest usable. Loading is spread over frames, so results
 * are checked only after some have passed.
 */
#include "engine/world/scenes.h"

#include "engine/world/animator.h"
#include "engine/world/authored.h"
#include "engine/world/camera.h"
#include "engine/world/scene_builder.h"
#include "engine/world/shape.h"
#include "engine_fixture.h"

using namespace world;

namespace {

struct Windmill : Component {
  float speed = 1;
  std::string miller;
};
// Connects the tag and its attributes with the component's fields, so that the model below can
// contain a Windmill.
const Authored<Windmill> authored{"Windmill", {{"speed", &Windmill::speed}, {"miller", &Windmill::miller}}};

class ScenesTest : public WithEngine {
protected:
  // Redirects the content to the test's folder before it writes the files. The tower of the mill
  // rises by 4 until the middle of the clip "jump" and then returns.
  ScenesTest() {
    files::useContent(folder);
    files::write("models/mill.xml", R"(<model> <box name="tower" size="2 6 2"/> <Windmill speed="3" miller="Li"/>
      <clip name="rest" seconds="2"/>
      <clip name="jump" seconds="2" repeat="no"> <swing of="tower" move="0 4 0" times="0.5"/> </clip> </model>)");
    files::write("scenes/Village.xml", R"(
      <scene>
        <camera tag="MainCamera" at="0 10 -20" turn="30 0 0" view="40"/>
        <object name="square">
          <repeat count="3" step="5 0 0"> <model of="mill" name="mill" at="0 0 2"/> </repeat>
        </object>
        <box name="last" color="#no" size="1 2 3"/>
      </scene>)");
  }
  ~ScenesTest() override { files::useContent(content); }

  // Remembers the real content folder for the destructor. It has to be initialized here, because
  // the constructor's body already changes the folder.
  const std::filesystem::path content = files::content("");
};

TEST_F(ScenesTest, ALoadedSceneReplacesTheOthersWhenActivated) {
  Node& kept = scene.addChild("kept");
  engine().keep(kept);
  const Ref<Node> old = scene.addChild("old");

  const auto loading = scenes().load("Village");
  loading->activate = false;
  frames(20);
  // Loading stops at 0.9 until activation is allowed. Up to then, the old scene stays untouched
  // and the new camera can't be found.
  EXPECT_FLOAT_EQ(loading->progress, 0.9f);
  EXPECT_FALSE(loading->done());
  EXPECT_TRUE(old);
  EXPECT_FALSE(Camera::main());

  loading->activate = true;
  frames(2);
  EXPECT_TRUE(loading->done());
  EXPECT_FALSE(old);
  EXPECT_TRUE(engine().find("kept"));
  EXPECT_EQ(engine().activeScene().name, "Village");
  EXPECT_TRUE(scenes().loaded("Village"));
  EXPECT_EQ(engine().scenes().size(), 2u);
  ASSERT_TRUE(Camera::main());
  EXPECT_EQ(Camera::main()->settings().fieldOfView, 40);
}

TEST_F(ScenesTest, ASceneFileCreatesItsObjects) {
  scenes().load("Village", SceneMode::Additive);
  frames(20);
  EXPECT_TRUE(scenes().loaded("test"));
  const auto mills = engine().findAll<Windmill>();
  ASSERT_EQ(mills.size(), 3u);
  float east = 0;
  for (const auto* mill : mills) {
    EXPECT_EQ(mill->speed, 3);
    EXPECT_EQ(mill->miller, "Li");
    EXPECT_EQ(mill->node().worldPosition().z, 2);
    EXPECT_TRUE(mill->node().find("tower"));
    // The mills stand at 0, 5 and 10. Adding up their positions makes the check independent of the
    // order in which they are found.
    east += mill->node().worldPosition().x;
  }
  EXPECT_EQ(east, 15);
  // The colour of this box is invalid, but its size must still be applied.
  EXPECT_EQ(engine().find("last")->get<Shape>()->settings().size, glm::vec3(1, 2, 3));
}

TEST_F(ScenesTest, AModelsAnimationsMoveItsParts) {
  Node& mill = *SceneBuilder::model("mill", scene);
  Node& tower = *mill.find("tower");
  auto& animator = *mill.get<Animator>();
  frames(3);
  EXPECT_EQ(animator.playing(), "rest");
  EXPECT_EQ(animator.length("jump"), 2);
  EXPECT_EQ(mill.copy(scene).get<Animator>()->playing(), "rest");

  animator.play("jump");
  // Ten frames of 0.1 seconds reach the middle of the 2 second clip.
  frames(10, 0.1);
  EXPECT_NEAR(tower.position().y, 4, 0.01);  // the highest position, in the middle of the animation
  // A disabled animator must stop its clock too. The 30 frames after it is enabled again last 3
  // seconds, more than the remaining one.
  animator.setEnabled(false);
  frames(5, 0.1);
  EXPECT_NEAR(tower.position().y, 4, 0.01);
  animator.setEnabled(true);
  frames(30, 0.1);
  EXPECT_TRUE(animator.ended());
  EXPECT_NEAR(tower.position().y, 0, 0.01);

  animator.play("jump", 1);
  // No frame runs between the two calls, so play() itself must undo what the other clip has moved.
  animator.play("rest");
  EXPECT_EQ(tower.position().y, 0);  // the tower is back at its original position
}

TEST_F(ScenesTest, AModelThatContainsItselfIsBuiltOnce) {
  // The two mills around the inner copies show that building goes on after a refused copy.
  files::write("models/copied.xml",
               "<model> <model of='mill'/> <model of='copied'/> <model of='copied'/> <model of='mill'/> </model>");
  SceneBuilder::model("copied", scene);
  EXPECT_EQ(engine().findAll<Windmill>().size(), 2u);
}

TEST_F(ScenesTest, OnlyImpossibleNumbersOfCopiesAreRefused) {
  // Only the first group is built, so there are exactly 1200 shapes: the second is refused as a
  // whole and not cut short.
  files::write(
      "models/field.xml",
      "<model> <repeat count='1200' step='2'> <box/> </repeat> <repeat count='900000' step='2'> <box/> </repeat> </model>");
  SceneBuilder::model("field", scene);
  EXPECT_EQ(engine().findAll<Shape>().size(), 1200u);
}

TEST_F(ScenesTest, AMissingSceneChangesNothing) {
  const auto loading = scenes().load("Nowhere");
  frames(3);
  EXPECT_TRUE(loading->failed);
  // A failed load counts as done, so code that waits for the end doesn't wait forever.
  EXPECT_TRUE(loading->done());
  EXPECT_EQ(&engine().activeScene(), &scene);
  EXPECT_EQ(SceneBuilder::model("nothing", scene), nullptr);
}

}  // namespace
