// Behaviours that change the appearance of effects. Only the XML files of models use these classes: see Glint.h.
#include "app/random.h"
#include "battle/view/effects/Glint.h"
#include "engine/world/camera.h"
#include "engine/world/shape.h"

// Hides the children of the node, and shows them after delayTime seconds.
struct DelaySettings {
  float delayTime = 1;
};
class GlintDelay : public Glint<DelaySettings> {
  Scope waiting_;

  void showChildren(bool show) {
    for (const auto& child : node().children()) child->setActive(show);
  }
  void onEnable() override {
    waiting_.end();
    showChildren(false);
    engine().scheduler.after(waiting_, delayTime, [this] { showChildren(true); });
  }
};

// Imitates a point light with a shape: the shape's size is the light's range, and the shape's opacity is the
// light's intensity.
struct LightSettings {
  bool useIntensityCurve = false;
  Curve lightIntensity;
  float maxIntensity = 1;
  bool useLightRangeCurve = false;
  Curve lightRange;
  float maxRange = 10;
  float times = 1;  // length of the curves in seconds
};
class GlintPointLightControl : public Glint<LightSettings> {
  float m_startTime = 0;

  void onEnable() override { m_startTime = clock(); }
  void onLateUpdate() override {
    auto* glow = node().get<world::Shape>();
    if (!glow) return;
    const float part = (clock() - m_startTime) / times;
    const float intensity = std::clamp(maxIntensity * lightIntensity.Evaluate(part), 0.f, 1.f);
    if (useIntensityCurve) glow->change([=](auto& look) { look.color = look.color.withAlpha(intensity); });
    if (useLightRangeCurve) node().setScale(glm::vec3(std::max(maxRange * lightRange.Evaluate(part), 0.001f)));
  }
};

// Shakes the image of the main camera for shakeTime seconds, after a delay of StartTime seconds.
struct ShakeSettings {
  float StartTime = 1, shakeTime = 1;
  float shakeRange = 5;  // largest shift, in 1/1000 of the screen's size
};
class GlintShakeControl : public Glint<ShakeSettings> {
  float time = 0;
  bool shakes_ = false;

  static void shift(glm::vec2 by) {
    if (auto* camera = world::Camera::main()) camera->change([=](auto& lens) { lens.viewport = by; });
  }
  void onDisable() override {
    if (std::exchange(shakes_, false)) shift({0, 0});
  }
  void onUpdate() override {
    time += frameTime();
    if (time < StartTime || time >= StartTime + shakeTime) return onDisable();
    shakes_ = true;
    shift(glm::vec2(Util::Random(-1.f, 1.f), Util::Random(-1.f, 1.f)) * shakeRange / 1000.f);
  }
};

// Scrolls the image on the node's shape.
struct UvSettings {
  float fTilingX = 1, fTilingY = 1, fStartOffsetX = 0, fStartOffsetY = 0, fScrollSpeedX = 0, fScrollSpeedY = 0;
  float fDurationTime = 0;  // length of scrollCurve in seconds; 0: constant speed, without the curve
  Curve scrollCurve = Curve::ramp();
};
class GlintUvAnimation : public Glint<UvSettings> {
  glm::vec2 offset_{0};

  void onUpdate() override {
    auto* shape = node().get<world::Shape>();
    if (fDurationTime < 0) return logs::once(logs::Kind::Info, "'fDurationTime' is wrong!");
    if (!shape) return;
    const float step = fDurationTime > 0 ? scrollCurve.Evaluate(clock() / fDurationTime) : frameTime();
    offset_ = glm::fract(offset_ + glm::vec2(fScrollSpeedX, fScrollSpeedY) * step);
    shape->change([this](auto& look) {
      look.spriteScale = {fTilingX, fTilingY};
      look.spriteOffset = glm::vec2(fStartOffsetX, fStartOffsetY) + offset_;
    });
  }
};

static const world::AuthoredFields<GlintDelay> delay;
static const world::AuthoredFields<GlintPointLightControl> light;
static const world::AuthoredFields<GlintShakeControl> shake;
static const world::AuthoredFields<GlintUvAnimation> uv;
