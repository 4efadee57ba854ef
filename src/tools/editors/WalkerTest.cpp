// Components with which a developer tries camera paths in a scene.
#include <algorithm>

#include "app/CameraWalker.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/rotation.h"
#include "engine/world/authored_fields.h"

struct WalkerTestObjects {
  std::string walker;  // name of the object that moves, such as a camera
  std::string config;  // name of the object with the path (PathItemConfig)
};

// The key A starts a flight along the path.
class WalkerTest : public WithFields<WalkerTestObjects> {
  void onUpdate() override {
    if (!input().keyDown(Key::A)) return;
    Node *const camera = engine().find(walker), *const path = engine().find(config);
    if (auto* settings = path ? path->get<PathItemConfig>() : nullptr; settings && camera)
      camera->getOrAdd<CameraWalker>().To(
          *settings, [] { logs::info("执行show事件"); }, [] { logs::info("行走完成"); });
  }
};

struct TestWalkerSettings {
  std::string spline;        // name of the object with the path (BezierSpline)
  float duration = 1;        // seconds
  bool lookForward = false;  // true: turns the node along the path
  float progress = 0;        // share of the path at the start of the movement
};

// Moves its node along a path once, after the scene has loaded.
class TestWalker : public WithFields<TestWalkerSettings> {
  void onUpdate() override {
    const Node* const path = engine().find(spline);
    const auto* curve = path ? path->get<BezierSpline>() : nullptr;
    if (!curve) return;
    progress = std::min(progress + float(engine().deltaTime()) / duration, 1.f);
    const auto at = curve->GetPoint(progress);
    node().setPosition(at);
    if (lookForward) node().setWorldRotation(rotation::looking(at + curve->GetDirection(progress) - node().worldPosition()));
  }
};

static const world::AuthoredFields<WalkerTest> flight;
static const world::AuthoredFields<TestWalker> movement;
