/*
 * Moves the battle camera according to currentState, once per frame. For a skill, SkillReady
 * swings the camera to the caster, SKILL shows him on a black screen, and Back returns to the
 * start. Two saved positions link these steps: tempCamPos is where the swing began, tempCamPos_2
 * where it ended. SkillReady must therefore come before the other two. In FreeMove the player
 * drags the camera within the limits of the scene; shaking runs beside the states as a tween.
 */
#include "battle/view/BattleCamera.h"

#include <glm/gtc/constants.hpp>
#include <glm/gtc/quaternion.hpp>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UCamera.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/rotation.h"
#include "engine/tween.h"
#include "engine/ui/alpha_group.h"
#include "ui/UCameraTouch.h"
#include "ui/UIManager.h"
#include "ui/scene_objects.h"

namespace {

constexpr std::uint32_t usualLayers = 3841;  // bit mask of the layers that the camera normally shows

// Interpolates between two vectors. Direction and length change evenly.
glm::vec3 slerp(glm::vec3 from, glm::vec3 to, float part) {
  const float first = glm::length(from), last = glm::length(to);
  // A zero vector has no direction, and dividing by its length would fail, so the vectors are
  // mixed directly.
  if (first == 0 || last == 0) return glm::mix(from, to, part);
  // The quaternion turns one direction into the other, and part of that turn is applied. Between
  // lengths 2 and 4, part 0.5 gives half the angle and length 3.
  return glm::slerp(glm::quat(1, 0, 0, 0), glm::quat(from / first, to / last), part) * (from / first) *
         std::lerp(first, last, part);
}

}  // namespace

void BattleCamera::onStart() {
  if (auto* other = node().get<UCamera>()) other->destroy();
  if (auto* other = node().get<UCameraTouch>()) other->destroy();
  MainCam().change([](auto& lens) { lens.culling = usualLayers; });
  // The skill view turns the camera, so CameraOverState() needs this rotation to restore the
  // normal view.
  restRotation_ = node().worldRotation();
  currentState = CameraViewState::FreeMove;
}

void BattleCamera::EnterReadyState(CameraViewState state, Ref<Node> caster) {
  readyTime = 0;
  // Saved only here, because the later Back movement needs the position from before the skill.
  if (state == CameraViewState::SkillReady) tempCamPos = node().worldPosition(), skillObj = caster;
  currentState = state;
}

void BattleCamera::EnterState(CameraViewState state, Ref<Node> caster) {
  if (state == CameraViewState::SKILL) skillObj = caster, blackScreen(true);
  currentState = state;
}

void BattleCamera::CameraOverState(CameraViewState state) {
  currentState = CameraViewState::NONE;
  if (state != CameraViewState::SKILL) return;
  blackScreen(false);
  node().setWorldPosition(tempCamPos_2);
  node().setWorldRotation(restRotation_);
}

void BattleCamera::blackScreen(bool black) {
  // usual_ holds the normal settings exactly while the screen is black. A repeated call stops
  // here, so the black settings are never saved as the normal ones.
  if (black == usual_.has_value()) return;
  // When the screen turns black, this copies the current settings; on the way back it takes the
  // saved ones.
  auto lens = usual_.value_or(MainCam().settings());
  usual_ = black ? std::optional(lens) : std::nullopt;
  if (black) {
    lens.culling = world::layers::mask(world::layers::number("Skill"));
    lens.clear = world::Camera::Clear::Color;
    lens.background = Color::black;
  }
  MainCam().change([&](auto& settings) { settings = lens; });
  MainManager::UI().root().getOrAdd<ui::AlphaGroup>().setAlpha(black ? 0 : 1);
}

// --- each frame ---------------------------------------------------------------------------------------------------------

void BattleCamera::onLateUpdate() {
  switch (currentState) {
    case CameraViewState::SkillReady: return swingToCaster();
    case CameraViewState::SKILL: return showCaster();
    case CameraViewState::Back: return swingBack();
    case CameraViewState::FreeMove: return pan();
    default: return;
  }
}

// Updates readyTime, the progress of the camera's movement. Returns false if the movement has ended.
bool BattleCamera::swings() {
  // Progress grows by 1.5 per second, so a movement lasts about two thirds of a second. The last
  // step may pass 1, which is why callers limit it; they reach the exact end before the next call
  // reports the end.
  const bool arrived = readyTime > 1;
  readyTime = arrived ? 0 : readyTime + float(engine().deltaTime()) * 1.5f;
  return !arrived;
}

void BattleCamera::swingToCaster() {
  // If the caster disappears, the swing ends where the camera is, and that position becomes the
  // start of the way back.
  if (!swings() || !skillObj) {
    currentState = CameraViewState::NONE;
    tempCamPos_2 = node().worldPosition();
    return;
  }
  // The end lies 3 units above the caster and 12 units back along the view, so the caster comes
  // into view without turning the camera.
  const auto end = skillObj->worldPosition() + glm::vec3(0, 3, 0) + node().worldRotation() * glm::vec3(0, 0, -12);
  const auto way = tempCamPos - end;
  auto pivot = (tempCamPos + end) * 0.4f;
  if (way != glm::vec3(0)) {
    const auto aside = way * glm::dot(pivot, way) / glm::dot(way, way) - pivot;
    // Shifts the pivot by at most 1 unit at right angles to the way, which bends the path into an
    // arc. From (10,20,0) to (0,20,0), the pivot (4,16,0) gets aside (0,-16,0) and moves to
    // (4,15,0). The lower bound of 1 also prevents a division by zero.
    pivot += aside / std::max(glm::length(aside), 1.f);
  }
  node().setWorldPosition(pivot + slerp(tempCamPos - pivot, end - pivot, std::min(readyTime, 1.f)));
}

void BattleCamera::showCaster() {
  const auto shoot = [this](glm::vec3 from, glm::vec3 at, float roll) {
    node().setWorldPosition(from);
    // Two equal points give no direction to look in, so the rotation is kept.
    if (at != from) node().setWorldRotation(rotation::looking(at - from) * rotation::fromDegrees({0, 0, roll}));
  };
  // If both guide objects exist, they determine the view, including its roll. Otherwise the camera
  // stands 2.78 units in front of the caster and looks back at him.
  if (lookAtObj && followObj) {
    shoot(followObj->worldPosition(), lookAtObj->worldPosition(), -rotation::toDegrees(followObj->worldRotation()).z);
  } else if (skillObj) {
    const auto before = [this](float far) {
      return skillObj->worldPosition() + skillObj->worldRotation() * glm::vec3(0, 1, far);
    };
    shoot(before(2.78f), before(0), 0);
  }
}

void BattleCamera::swingBack() {
  if (swings()) return node().setWorldPosition(glm::mix(tempCamPos_2, tempCamPos, std::min(readyTime, 1.f)));
  // Set before the game resumes and the message is sent, so a state chosen by their handlers is
  // not overwritten.
  currentState = CameraViewState::FreeMove;
  if (!BattleManager::Instance) return;
  BattleManager::Instance->PauseGame(false);
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_OpenMainUI_Event, true);
}

// Moves the camera when the player drags a finger, within the limits that BattleSceneConfig defines.
void BattleCamera::pan() {
  // Forgetting the finger makes the next touch start with a step of zero, so the camera does not
  // jump to it.
  if (input().touches().empty()) return finger_.reset();
  if (Util::CheckTouchUI() || moveCamState == 1) return;
  // Old position minus new: the camera moves against the finger, as if the player pulled the
  // ground.
  const auto now = input().pointer(), step = finger_.value_or(now) - now;
  finger_ = now;
  const auto* layout = BattleSceneConfig::Instance.get();
  if (step == glm::vec2(0) || !layout || !layout->CameraViewObj) return;

  // Only the turn about the vertical axis is used, so a drag does not change the height although
  // the camera looks down.
  const auto yaw = rotation::fromDegrees({0, rotation::toDegrees(node().worldRotation()).y, 0});
  const auto wanted = node().worldPosition() + yaw * glm::vec3(step.x, 0, step.y) * moveSensitivity;
  const float top = layout->CameraViewObj->worldPosition().y;
  // The limits depend on the camera's height: the corners are taken at its distance below the view
  // object. Their enclosing box limits x and z, while the height gets its own range.
  const auto corners = layout->GetCorners(top - wanted.y);
  auto low = corners[0], high = corners[0];
  for (const auto& corner : corners) low = glm::min(low, corner), high = glm::max(high, corner);
  low.y = top - layout->MaxDistance, high.y = top;
  node().setWorldPosition(glm::clamp(wanted, low, high));
}

// --- shaking and geometry -------------------------------------------------------------------------------------------------

void BattleCamera::PlayShake(int count, float duration, float strength, float shakeDecline) {
  // Must come before the height is read below. Ending a running shake puts the camera back, so
  // base is the resting height and not a shaken one.
  shake_.end();
  const auto lift = [this, base = node().position().y](float by) {
    node().setPosition({node().position().x, base + by, node().position().z});
  };
  shake_.onEnd([self = Ref(this), lift] {
    if (self) lift(0);
  });
  const auto step = [=](float part) {
    const float periods = part * float(count);
    // The shaking becomes weaker with each period, and each decrease is 10 % larger than the previous one.
    const float lost = shakeDecline * 11 * (std::pow(1.1f, std::floor(periods)) - 1);
    // Each period starts at the lowest point, rises to the highest by its first quarter, stays
    // there for half the period and falls again. With strength 0.5 and decline 0.1, the swing is
    // 0.5 in the first period, 0.39 in the second and 0.269 in the third. It stops at 0 instead of
    // turning negative.
    lift(std::max(strength - lost, 0.f) * (1 - 2 * std::max(std::cos(glm::two_pi<float>() * periods), 0.f)));
  };
  tween::run(shake_, this, duration, step).ease(Ease::Linear).onDone([this] { shake_.end(); });
}

std::array<glm::vec3, 4> BattleCamera::GetCorners(glm::vec3 from, float distance) const {
  const auto half = MainCam().halfSizeAt(distance);
  const auto corner = [&](float right, float up) {
    return from + node().worldRotation() * glm::vec3(right * half.x, up * half.y, distance);
  };
  // The order is upper left, upper right, lower left, lower right, as seen by the camera.
  return {corner(-1, 1), corner(1, 1), corner(-1, -1), corner(1, -1)};
}

// Follows a ray from the point towards larger x and flips the result at each edge it crosses; an
// odd number means inside. Height is ignored. The points must follow the outline in order, and an
// empty polygon contains nothing.
bool BattleCamera::rayCasting(glm::vec3 point, std::span<const glm::vec3> polygon) {
  bool inside = false;
  for (std::size_t i = 0; i < polygon.size(); ++i) {
    const auto &to = polygon[i], &from = polygon[(i + polygon.size() - 1) % polygon.size()];
    if (point.x == to.x && point.z == to.z) return true;
    // Skips edges that do not cross the point's z. This also excludes edges with equal z at both
    // ends, which would cause a division by zero below.
    if ((to.z < point.z) == (from.z < point.z)) continue;
    // For an edge from x 0, z 0 to x 4, z 4 and a point at x 1, z 2, the crossing is at x 2. It
    // lies to the right of the point, so the edge counts.
    const float crossing = to.x + (point.z - to.z) * (from.x - to.x) / (from.z - to.z);
    if (crossing == point.x) return true;
    inside ^= point.x < crossing;
  }
  return inside;
}
