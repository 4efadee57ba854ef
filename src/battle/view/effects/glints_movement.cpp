// Behaviours that move and turn the nodes of effects. Only the XML files of models use these classes: see Glint.h.
#include <cmath>

#include "app/random.h"
#include "battle/view/effects/Glint.h"
#include "engine/rotation.h"

namespace {

void turnTo(Node& node, glm::vec3 degrees, bool local) {
  if (local) node.setRotation(rotation::fromDegrees(degrees));
  else node.setWorldRotation(rotation::fromDegrees(degrees));
}

glm::vec3 randomBetween(glm::vec3 low, glm::vec3 high) {
  return {Util::Random(low.x, high.x), Util::Random(low.y, high.y), Util::Random(low.z, high.z)};
}

}  // namespace

// Moves the node. If `time` is 0, the node moves by `value` per second and never stops. Otherwise it moves in each frame by
// `value`, multiplied by the curve, and is hidden after `time` seconds.
struct PositionSettings {
  float time = 1;
  Curve positionCurve = Curve::ramp();
  bool isLocal = true;
  glm::vec3 value{0};
};
class GlintPositionOverLifetime : public Glint<PositionSettings> {
  float _sleepTime = 0, _tempTime = 0;

  void onEnable() override { _sleepTime = clock(); }
  void onUpdate() override {
    if (time < 0) return logs::once(logs::Kind::Info, "'time' is no effective");
    const auto step = value * (time == 0 ? frameTime() : positionCurve.Evaluate((clock() - _sleepTime) / time));
    if (isLocal) node().setPosition(node().position() + step);
    else node().setWorldPosition(node().worldPosition() + step);
    if (time > 0 && (_tempTime += frameTime()) >= time) node().setActive(false);
  }
};

// Moves the node back and forth.
struct DriftSettings {
  float x = 5, y = 5, z = 5;
};
class GlintRandomPosition : public Glint<DriftSettings> {
  glm::vec3 phase_{0};

  void onStart() override { phase_ = randomBetween(glm::vec3(0), {x, y, z}); }
  void onUpdate() override {
    node().setWorldPosition(node().worldPosition() + glm::sin(phase_ + clock()) * glm::vec3(x, y, z) * frameTime() * frameTime());
  }
};

struct RotateSettings {
  bool isLocal = true;
  glm::vec3 rotateSpeed{0};  // degrees per second
};
class GlintRotate : public Glint<RotateSettings> {
  void onUpdate() override {
    const auto step = rotation::fromDegrees(rotateSpeed * frameTime());
    node().setWorldRotation(glm::normalize(isLocal ? node().worldRotation() * step : step * node().worldRotation()));
  }
};

struct TurnSettings {
  Curve rotateCurve = Curve::ramp();
  bool isLocal = true;
  glm::vec3 rotateSpeed{0};  // degrees, not a speed: the node's rotation is this value, multiplied by the curve
  float time = 1;
};
class GlintRotateOverLifetime : public Glint<TurnSettings> {
  float _sleepTime = 0;

  void onEnable() override { _sleepTime = clock(); }
  void onUpdate() override { turnTo(node(), rotateSpeed * rotateCurve.Evaluate((clock() - _sleepTime) / time), isLocal); }
};

struct RandomTurnSettings {
  bool isLocal = true;
  glm::vec3 randomEulerVar{0};
};
class GlintStartRandomRotation : public Glint<RandomTurnSettings> {
  void onEnable() override {
    const auto now = rotation::toDegrees(isLocal ? node().rotation() : node().worldRotation());
    turnTo(node(), now + randomBetween(-randomEulerVar, randomEulerVar), isLocal);
  }
};

// Shakes the node, but only if `repeat` is true: first after startTime seconds, then every repTime seconds. If repTime is 0, the
// node shakes only once.
struct WallShakeSettings {
  float startTime = 1;
  glm::vec3 directionStrength{0, 1, 0};
  float Speed = 1;
  Curve curve{{{0, 0}, {0.13f, 0.4f}, {0.33f, -0.33f}, {0.5f, 0.17f}, {0.71f, -0.12f}, {1, 0}}, true};
  bool repeat = false;
  float repTime = 0;
};
class WallCamShake : public Glint<WallShakeSettings> {
  float timer = 0;
  glm::vec3 shakePosition{0};

  void onFixedUpdate() override {
    if (!repeat || curve.keys.empty()) return;
    const float length = curve.keys.back().time;
    if (const float shaken = timer - startTime; shaken >= 0 && shaken <= length) {
      // If `Speed` is above 1, the curve ends before the shake does. It repeats while `timer` is below `length`, and then keeps
      // its last value.
      curve.postWrapMode = timer < length ? Curve::Wrap::Loop : Curve::Wrap::Once;
      const auto rest = node().worldPosition() - shakePosition;
      shakePosition = directionStrength * curve.Evaluate(shaken * Speed);
      node().setWorldPosition(rest + shakePosition);
    }
    timer += float(Engine::fixedDeltaTime);
    if (repTime > 0 && timer >= repTime) timer = 0;
  }
};

static const world::AuthoredFields<GlintPositionOverLifetime> position;
static const world::AuthoredFields<GlintRandomPosition> drift;
static const world::AuthoredFields<GlintRotate> rotate;
static const world::AuthoredFields<GlintRotateOverLifetime> turn;
static const world::AuthoredFields<GlintStartRandomRotation> randomTurn;
static const world::AuthoredFields<WallCamShake> wallShake;
