#include "engine/ui/wheel.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <utility>

#include "engine/engine.h"
#include "engine/input.h"

namespace ui {

namespace {

constexpr float notch = 90;  // points that a list scrolls when the wheel turns by one notch, a step that the player can feel

// Returns how many points the list can scroll horizontally and vertically.
glm::vec2 hidden(const ScrollView& list) {
  const Node* const content = list.content();
  if (!content || !list.active()) return {0, 0};
  const auto size = content->size() * glm::vec2(content->scale()) - list.viewport().size();
  return glm::max(size, glm::vec2(0)) * glm::vec2(list.horizontal, list.vertical);
}

// Returns the innermost list around `hit` that can scroll vertically. If there is none, returns the innermost one that
// can scroll horizontally, or null.
ScrollView* listAround(Node& hit) {
  ScrollView* aside = nullptr;
  for (Node* node = &hit; node; node = node->parent()) {
    auto* const list = node->get<ScrollView>();
    const glm::vec2 more = list ? hidden(*list) : glm::vec2(0);
    if (more.y >= 1) return list;
    if (more.x >= 1 && !aside) aside = list;
  }
  return aside;
}

}  // namespace

Wheel& wheel() { return engine().service<Wheel>(); }

void Wheel::turn(Node* over, float notches) {
  if (!over) return void(next_ += notches);
  auto* const list = listAround(*over);
  if (!(list_ == list)) left_ = 0;
  list_ = list;
  left_ += notches * notch;
}

void Wheel::beginFrame() {
  now_ = std::exchange(next_, 0.f);
  if (left_ == 0 || !list_ || !input().touches().empty()) return void(left_ = 0);
  const float by = std::abs(left_) < 1 ? left_ : left_ * (1 - std::exp(-15 * float(engine().deltaTime())));
  left_ -= by;
  const glm::vec2 more = hidden(*list_);
  const int axis = more.y >= 1 ? 1 : 0;
  if (more[axis] < 1) return void(left_ = 0);
  auto place = list_->position();
  const float wanted = place[axis] + (axis == 1 ? by : -by) / more[axis];
  place[axis] = std::clamp(wanted, 0.f, 1.f);
  if (place[axis] != wanted) left_ = 0;
  list_->setPosition(place);
}

}  // namespace ui
