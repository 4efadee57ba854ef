/*
 * Walks a camera rig along a path with a corner and checks its position, direction and callbacks.
 * Time advances in frames of a quarter second, and `calls` logs the order of the callbacks.
 */
#include "app/CameraWalker.h"

#include "app_fixture.h"

namespace {

void expectNear(glm::vec3 a, glm::vec3 b) { EXPECT_LT(glm::distance(a, b), 0.001f) << a.x << ' ' << a.y << ' ' << a.z; }

class Walker : public WithApp {
protected:
  PathItemConfig& path = scene.addChild("path").add<PathItemConfig>();
  CameraWalker& walker = scene.addChild("rig").add<CameraWalker>();
  std::string calls;

  Walker() {
    auto& spline = path.node().add<BezierSpline>();
    // Two cubic segments share the point {3, 0, 0}: the first runs along x, the second along z.
    spline.points = {{0, 0, 0}, {1, 0, 0}, {2, 0, 0}, {3, 0, 0}, {3, 0, 1}, {3, 0, 2}, {3, 0, 3}};
    path.moveDuration = 1;
    path.showModelTime = 0.5f;
    path.stopTime = 1;
  }
  void go() {
    walker.To(
        path, [this] { calls += "show "; }, [this] { calls += "end"; });
  }
};

TEST_F(Walker, PositionsBeyondASplineAreClamped) {
  const auto& spline = path.spline();
  expectNear(spline.GetPoint(-1), {0, 0, 0});
  // 0.75 is the middle of the second segment, hence z = 1.5.
  expectNear(spline.GetPoint(0.75f), {3, 0, 1.5f});
  expectNear(spline.GetPoint(5), {3, 0, 3});
  expectNear(spline.GetDirection(1), {0, 0, 1});
}

TEST_F(Walker, MovesAlongThePathAndPausesBeforeItEnds) {
  go();
  frames(3, 0.25);
  EXPECT_EQ(calls, "show ");
  expectNear(walker.node().worldPosition(), {3, 0, 1.5f});
  expectNear(walker.node().worldRotation() * glm::vec3(0, 0, 1), {0, 0, 1});
  // Now 1.75 seconds have passed, less than the move and the stop together, which take 2.
  frames(4, 0.25);
  EXPECT_EQ(calls, "show ");
  frames(3, 0.25);
  EXPECT_EQ(calls, "show end");
}

TEST_F(Walker, StartsAtTheBeginningAndCanBeStopped) {
  walker.node().setPosition({0, 0.3f, 0});
  go();
  frames(2, 0.25);
  expectNear(walker.node().worldPosition(), {0, 0, 0});
  walker.Stop();
  // Five seconds would be enough for the whole walk, so the empty log shows that Stop also cancels
  // the callbacks.
  frames(20, 0.25);
  EXPECT_EQ(calls, "");
  go();
  frames(20, 0.25);
  EXPECT_EQ(calls, "show end");
}

}  // namespace
