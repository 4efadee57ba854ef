/*
 * Moves the camera by its fields, by its methods and by simulated touches, and checks where it
 * stands after some frames. Most camera tests turn Smoothing off, so that the final place is
 * reached within a frame or two; the test for turning leaves it on to see the steps between. The
 * gesture tests work without a UCamera: they collect the events of a Gesture in one string and
 * compare their order and numbers.
 */
#include "app/UCamera.h"
#include "app_fixture.h"
#include "engine/input.h"
#include "engine/ui/canvas.h"
#include "engine/ui/image.h"
#include "engine/ui/second_tap.h"
#include "engine/world/space.h"
#include "ui/Gesture.h"
#include "ui/UCameraTouch.h"

namespace {

void expectAbout(glm::vec3 a, glm::vec3 b) { EXPECT_LT(glm::distance(a, b), 0.01f) << a.x << ' ' << a.y << ' ' << a.z; }

class Camera : public WithApp {
protected:
  UCamera& camera = scene.addChild("Main Camera").add<UCamera>();
  glm::vec3 place() const { return camera.node().worldPosition(); }
};

TEST_F(Camera, StaysInsideItsBounds) {
  camera.Smoothing = false;
  camera.Distance = 100;
  camera.Tilt = 5;
  camera.JumpTo({500, 0, 3});
  frames(1);
  // After a frame the fields themselves hold the limited values: 100 became 32 and 5 became 30. In
  // the same way the target's x went from 500 to 100.
  EXPECT_EQ(camera.Distance, 32);
  EXPECT_EQ(camera.Tilt, 30);
  expectAbout(camera.CameraTarget().worldPosition(), {100, 0, 3});
  // With a tilt of 30 degrees, the height is 32 * sin 30 = 16 and the distance on the ground is 32
  // * cos 30, about 27.7.
  expectAbout(place(), {100, 16, 3 - 32 * std::sqrt(0.75f)});  // the camera is behind and above its target
}

TEST_F(Camera, TurnsInTheShorterDirection) {
  camera.Rotation = 350;
  // Lets the smoothed rotation arrive at 350 before the turn that is tested begins.
  frames(200);
  camera.Rotation = 10;
  camera.JumpTo({6, 0, 0});
  frames(1);
  expectAbout(camera.CameraTarget().worldPosition(), {1, 0, 0});  // one frame covers a sixth of the distance
  frames(2);
  // From 350 to 10 it is 20 degrees through 0, but 340 degrees through 180. At a sixth of the rest
  // per frame, the long way would have reached about 207 degrees after three frames, where z is
  // negative.
  EXPECT_GT((camera.node().worldRotation() * glm::vec3(0, 0, 1)).z, 0);
  frames(200);
  expectAbout(camera.CameraTarget().worldPosition(), {6, 0, 0});
}

TEST_F(Camera, PansRelativeToItsDirection) {
  camera.Smoothing = false;
  camera.Rotation = 90;
  frames(1);
  camera.AddToPosition(0, 7, 2);
  frames(2);
  // At a rotation of 90 the camera looks along x, so the 2 steps ahead become x = 2. The 7 for the
  // height is ignored.
  expectAbout(camera.LookAt, {2, 0, 0});
}

TEST_F(Camera, SwitchesBetweenFollowedObjects) {
  Node &one = scene.addChild("one"), &two = scene.addChild("two");
  std::string calls;
  camera.OnBeginFollow = [&](Node& node) { calls += "+" + node.name; };
  camera.OnEndFollow = [&](Node& node) { calls += "-" + node.name; };
  camera.Smoothing = false;
  camera.Follow(&one);
  // Following another object first ends the old one, so "-one" comes before "+two". JumpTo ends
  // following too, which adds "-two".
  camera.Follow(&two);
  two.setPosition({4, 0, 0});
  frames(1);
  expectAbout(camera.LookAt, {4, 0, 0});
  camera.JumpTo({0, 0, 0});
  EXPECT_EQ(calls, "+one-one+two-two");
  EXPECT_FALSE(camera.IsFollowing());
}

TEST_F(Camera, MovesInFrontOfAnObstacleThatHidesItsTarget) {
  Node& followed = scene.addChild("followed");
  Node& wall = scene.addChild("wall");
  wall.add<world::Collider>().size = {50, 50, 1};
  // The wall is 1 thick, so it reaches from z = -5.5 to -4.5. The camera stands on the negative
  // side of its target and has to come closer than -4.5 to see it.
  wall.setPosition({0, 0, -5});
  camera.Smoothing = false;
  camera.TargetVisbilityViaPhysics = true;
  camera.CameraRadius = 0.1f;
  camera.Follow(&followed);
  frames(2);
  EXPECT_GT(place().z, -4.5f);
}

TEST_F(Camera, DragsMoveItAndPinchesZoom) {
  camera.node().add<world::Camera>();
  auto& touch = camera.node().add<UCameraTouch>();
  Node& house = scene.addChild("house");
  house.add<world::Collider>().size = {3, 3, 3};
  std::string picked;
  touch.OnPickItem.add([&](const world::RayHit& hit) { picked += hit.node->name; });
  camera.Smoothing = false;
  frames(2);
  input().tap({640, 360});
  frames(4);
  EXPECT_EQ(picked, "house");

  // The finger goes right and the camera goes left, so the world seems to follow the finger.
  input().drag({600, 300}, {660, 300}, 2);
  frames(6, 0.1);                            // slow frames don't change how far the camera moves
  EXPECT_NEAR(camera.LookAt.x, -100, 0.01);  // 60 pixels * PanSpeed (50) * frameSeconds (1/30)

  input().multiTouch = true;
  // Each finger is `apart` pixels away from the middle, so the distance between the two is twice
  // that: 128, 256 and then 384 pixels.
  const auto both = [](TouchPhase phase, float apart) {
    input().touch(0, phase, {640 - apart, 360});
    input().touch(1, phase, {640 + apart, 360});
    frames(1);
  };
  both(TouchPhase::Began, 64);
  both(TouchPhase::Moved, 128);  // begins the pinch, but doesn't zoom yet
  both(TouchPhase::Moved, 192);
  // Only the second move counts, and spreading the fingers brings the camera closer: from 16 to
  // about 14.33.
  EXPECT_NEAR(camera.Distance, 16 - 0.1f * 500 / 30, 0.01);
  both(TouchPhase::Ended, 192);
}

TEST_F(Camera, AQuickSecondTapPicksNothingIfTheFirstMovesTheCamera) {
  camera.node().add<world::Camera>();
  auto& touch = camera.node().add<UCameraTouch>();
  scene.addChild("ground").add<world::Collider>().size = {300, 1, 300};
  int picked = 0;
  bool follows = false;
  touch.OnPickItem.add([&](const world::RayHit& hit) {
    ++picked;
    // This moves the camera during the first tap. The ground under the finger is then another one,
    // so the second tap at the same pixel must not pick anything.
    if (follows) camera.LookAt = hit.point;
  });
  const auto tapTwice = [&] {
    picked = 0;
    for (int i = 0; i < 2; ++i) {
      input().tap({700, 400});
      frames(6);
    }
    return picked;
  };
  frames(2);
  EXPECT_EQ(tapTwice(), 2);
  follows = true;
  EXPECT_EQ(tapTwice(), 1);
}

// --- gestures -----------------------------------------------------------------------------------------------------------

class Gestures : public WithApp {
protected:
  // The gesture needs a call of _update in each frame to see touches. This behaviour makes it from
  // the same node.
  struct Driver : Behaviour {
    void onUpdate() override { node().get<Gesture>()->_update(); }
  };
  Gesture& gesture = scene.addChild("camera").add<Gesture>();
  std::string calls;

  Gestures() {
    gesture.node().add<Driver>();
    gesture.OnGestureBegin.add([this] { calls += "begin "; });
    gesture.OnGestureTap.add([this](float distance) { calls += fmt::format("tap {} ", distance); });
    gesture.OnGestureSwipe.add([this](double angle, float distance) { calls += fmt::format("swipe {} {} ", angle, distance); });
    gesture.OnGestureEnd.add([this] { calls += "end "; });
  }
  // Sends no Moved phase, so the whole way shows up with the end of the touch. `seconds` is the
  // length of each frame and so decides how long the touch lasts. The exchange empties `calls`, so
  // each result holds the events of one drag only.
  std::string drag(glm::vec2 way, double seconds = 1.0 / 30) {
    input().touch(0, TouchPhase::Began, {300, 300});
    frames(1, seconds);
    input().touch(0, TouchPhase::Ended, glm::vec2(300, 300) + way);
    frames(2, seconds);
    return std::exchange(calls, "");
  }
};

TEST_F(Gestures, DistinguishesTapsAndSwipes) {
  EXPECT_EQ(drag({49, 0}), "begin tap 49 end ");
  // 50 pixels are the limit: one less is still a tap. Angles count from +y over +x, so a way to
  // the right gives 90 and one towards -y gives 180.
  EXPECT_EQ(drag({50, 0}), "begin swipe 90 50 end ");
  EXPECT_EQ(drag({0, -60}), "begin swipe 180 60 end ");
  EXPECT_EQ(drag({50, 0}, 200), "begin end ");  // too far for a tap, too slow for a swipe
}

TEST_F(Gestures, IgnoresTouchesThatBeginOnTheUI) {
  Node& button = scene.addChild("Btn");
  button.setRect(Rect::fill());
  button.add<ui::Canvas>();
  button.add<ui::Image>();
  frames(1);
  input().touch(0, TouchPhase::Began, {640, 360});
  frames(1);
  input().touch(0, TouchPhase::Cancelled, {640, 360});
  frames(1);
  EXPECT_EQ(calls, "");
  // An inactive button no longer catches touches, so the same screen belongs to the world again.
  button.setActive(false);
  EXPECT_EQ(drag({0, 0}), "begin tap 0 end ");  // only the new tap counts, not the cancelled touch
}

TEST_F(Gestures, ATapThatComesTooEarlyCanOnlyBecomeADrag) {
  EXPECT_EQ(drag({0, 0}), "begin tap 0 end ");
  // From here on, taps are held back for a while. The way of 5 pixels gives neither a tap nor a
  // move, the way of 60 still counts as a swipe and moves, and after 20 more frames taps work
  // again.
  ui::secondTap().worldMoves();
  std::vector<float> moves;
  gesture.OnGestureMove.add([&](glm::vec2 offset) { moves.push_back(offset.x); });
  EXPECT_EQ(drag({5, 0}), "begin end ");
  EXPECT_EQ(moves, std::vector<float>{});
  EXPECT_EQ(drag({60, 0}), "begin swipe 90 60 end ");
  EXPECT_EQ(moves, std::vector<float>{60});
  frames(20);
  EXPECT_EQ(drag({0, 0}), "begin tap 0 end ");
}

// The touch that closes a full screen ends when the world is visible again. The world must ignore this touch.
TEST_F(Gestures, IgnoresTheEndOfATouchThatBeganWhileDisabled) {
  drag({0, 0});
  gesture.node().setActive(false);
  input().touch(0, TouchPhase::Began, {900, 700});
  frames(3);
  gesture.node().setActive(true);
  input().touch(0, TouchPhase::Ended, {910, 700});
  frames(2);
  EXPECT_EQ(calls, "");
  EXPECT_EQ(drag({0, 0}), "begin tap 0 end ");
}

}  // namespace
