#include "ui/Gesture.h"

#include <glm/geometric.hpp>
#include <utility>

#include "app/MainManager.h"
#include "app/MathAssist.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "ui/OpenUIManager.h"

namespace {

constexpr float tapReach = 50;      // in pixels; a touch that moves less than this is a tap
constexpr double swipeSpeed = 0.5;  // in pixels per second; a swipe is faster than this
constexpr char mapShowsThrough[] = "Img_Click_GuideNeedCheckThroughUI";

}  // namespace

void Gesture::_update() {
  const auto frame = engine().frame();
  if (frame > std::exchange(seen_, frame) + 1) IsTouchUI = true;  // ignores a touch that began while _update() wasn't called
  if (input().touches().empty()) return;
  const auto& touch = input().touches().front();
  alone_ = input().touches().size() == 1 && (alone_ || touch.phase == TouchPhase::Began);
  switch (touch.phase) {
    case TouchPhase::Began:
      IsTouchUI = CheckTouchUI();
      if (!IsTouchUI) HandleTouchBegin(touch.position);
      break;
    case TouchPhase::Moved:
      if (!IsTouchUI) HandleTouchMove(touch.position);
      break;
    case TouchPhase::Stationary: break;
    case TouchPhase::Ended:
      if (!std::exchange(IsTouchUI, true)) HandleTouchEnd(touch.position);
      break;
    case TouchPhase::Cancelled:
      if (!std::exchange(IsTouchUI, true) && !CheckTouchUI()) HandleTouchEnd(touch.position);
      break;
  }
}

// True if the touch is on the UI. Exception: in some steps of a guide, a UI element covers the map, but the player must tap the
// map through it.
bool Gesture::CheckTouchUI() const {
  if (!input().overInterface(input().touches().front().finger)) return false;
  return !(GuideManager::LeadsPlayer() && SystemGuideManager::Instance().IsNeedThroughUI() && CheckIsIgnoreTargetUI());
}

bool Gesture::CheckIsIgnoreTargetUI() const {
  return std::ranges::any_of(input().touchableAt(input().pointer()),
                             [](const Node* hit) { return hit->name == mapShowsThrough; });
}

double Gesture::GetGestureDuration() const { return engine().unscaledTime() - timeBegin; }

void Gesture::HandleTouchBegin(glm::vec2 position) {
  beginPoint = lastPoint = position;
  ignored_ = input().isTooEarly(input().touches().front().finger);
  timeBegin = engine().unscaledTime();
  OnGestureBegin();
  if (!ignored_) MainManager::OpenUI().ClosePopUI();
}

void Gesture::reportMove(glm::vec2 position) {
  OnGestureMove(position - lastPoint);
  OnGestureDrag(position, position - beginPoint);
}

void Gesture::HandleTouchMove(glm::vec2 position) {
  ignored_ = ignored_ && glm::distance(beginPoint, position) < tapReach;
  if (ignored_) return;
  reportMove(position);
  lastPoint = position;
}

// Doesn't update LastPoint(), because a finger often slips when it is lifted. So LastPoint() stays where the player meant to tap.
void Gesture::HandleTouchEnd(glm::vec2 position) {
  const float distance = glm::distance(beginPoint, position);
  if (ignored_ && distance < tapReach) return OnGestureEnd();
  reportMove(position);
  if (distance < tapReach && alone_) OnGestureTap(distance);
  else if (distance >= tapReach && distance > swipeSpeed * GetGestureDuration())
    OnGestureSwipe(MathAssist::AngleOfLine(beginPoint, position), distance);
  OnGestureEnd();
}
