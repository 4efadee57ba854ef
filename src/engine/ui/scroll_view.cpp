#include "engine/ui/scroll_view.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

#include "engine/engine.h"
#include "engine/ui/pointer.h"
#include "engine/ui/stage.h"

namespace ui {

namespace {

// Returns how far the content moves if the player drags it past its end by `beyond` points. The content follows the finger less
// and less, so the result stays below `length`, the length of the viewport.
float stretched(float beyond, float length) {
  return length <= 0 ? 0 : std::copysign((1 - 1 / (std::abs(beyond) * 0.55f / length + 1)) * length, beyond);
}

}  // namespace

Node& ScrollView::viewport() const {
  Node* const viewport = viewport_.get();
  return viewport ? *viewport : node();
}

Node* ScrollView::content() const {
  if (auto* content = content_.get()) return content;
  const auto& children = viewport().children();
  return children.empty() ? nullptr : children.front().get();
}

ScrollView::Extent ScrollView::extent(const Node& content) const {
  const Node& viewport = this->viewport();
  const glm::vec2 pivot = viewport.rect() ? viewport.rect()->pivot : glm::vec2(0),
                  size = content.size() * glm::vec2(content.scale());
  const glm::vec2 at = glm::vec2(content.position()) + pivot * viewport.size();
  return {at - size * (content.rect() ? content.rect()->pivot : glm::vec2(0)), size};
}

// Returns how far the content must move back if it was scrolled beyond its end. Content that is smaller than the viewport moves
// to the viewport's top left.
glm::vec2 ScrollView::beyond(const Extent& extent) const {
  const glm::vec2 room = viewport().size(), high = extent.low + extent.size;
  const auto axis = [](float low, float high, float room, bool toLow) {
    if (high - low <= room) return toLow ? -low : room - high;
    return low > 0 ? -low : high < room ? room - high : 0;
  };
  return {axis(extent.low.x, high.x, room.x, true), axis(extent.low.y, high.y, room.y, false)};
}

glm::vec2 ScrollView::position() const {
  const Node* const content = this->content();
  if (!content) return {0, 1};
  const Extent extent = this->extent(*content);
  const glm::vec2 hidden = extent.size - viewport().size();
  const auto share = [](float low, float hidden, float none) {
    return hidden > 0.01f ? std::clamp(-low / hidden, 0.0f, 1.0f) : none;
  };
  return {share(extent.low.x, hidden.x, 0), share(extent.low.y, hidden.y, 1)};
}

void ScrollView::setPosition(glm::vec2 position) {
  Node* const content = this->content();
  if (!content) return;
  const Extent extent = this->extent(*content);
  const glm::vec2 hidden = extent.size - viewport().size();
  glm::vec2 by{0};
  for (const int axis : {0, 1})
    if (hidden[axis] > 0) by[axis] = -position[axis] * hidden[axis] - extent.low[axis];
  stop();
  moveBy(*content, by);
}

void ScrollView::moveBy(Node& content, glm::vec2 points) {
  if (points != glm::vec2(0)) content.setPosition(content.position() + glm::vec3(points, 0));
}

void ScrollView::beginDrag(const PointerEvent& event) {
  const Node* const content = this->content();
  if (!content || !active()) return;
  stop();
  dragging_ = true;
  grabbed_ = pointIn(viewport(), event.position);
  contentAtGrab_ = lastPlace_ = content->position();
}

void ScrollView::drag(const PointerEvent& event) {
  Node* const content = this->content();
  if (!content || !dragging_) return;
  glm::vec2 by = contentAtGrab_ + pointIn(viewport(), event.position) - grabbed_ - glm::vec2(content->position());
  Extent extent = this->extent(*content);
  extent.low += by;
  const glm::vec2 beyond = this->beyond(extent), room = viewport().size();
  by += beyond;
  if (elastic) by -= glm::vec2(stretched(beyond.x, room.x), stretched(beyond.y, room.y));
  if (!horizontal) by.x = 0;
  if (!vertical) by.y = 0;
  moveBy(*content, by);
}

void ScrollView::endDrag(const PointerEvent&) {
  dragging_ = false;
  if (!inertia) stop();
}

void ScrollView::glide(Node& content, float seconds) {
  const glm::vec2 beyond = this->beyond(extent(content));
  glm::vec2 by{0};
  for (const int axis : {0, 1}) {
    if (!(axis == 0 ? horizontal : vertical)) continue;
    if (std::abs(beyond[axis]) > 0.01f) {  // content that was pulled past its end moves back
      speed_[axis] = 0;
      by[axis] = std::abs(beyond[axis]) < 0.5f || !elastic ? beyond[axis] : beyond[axis] * (1 - std::exp(-12 * seconds));
    } else if (speed_[axis] != 0) {
      speed_[axis] *= std::pow(0.135f, seconds);
      if (std::abs(speed_[axis]) < 8) speed_[axis] = 0;
      by[axis] = speed_[axis] * seconds;
    }
  }
  moveBy(content, by);
}

void ScrollView::onLateUpdate() {
  Node* const content = this->content();
  if (!content) return;
  const auto seconds = float(engine().deltaTime());
  if (!dragging_) glide(*content, seconds);
  else if (seconds > 0)
    speed_ = glm::mix(speed_, (glm::vec2(content->position()) - lastPlace_) / seconds, std::min(1.0f, seconds * 10));
  lastPlace_ = content->position();
  const glm::vec2 now = position();
  if (const auto before = std::exchange(last_, now); before && before != now) moved(now);
}

void ScrollView::onDisable() {
  dragging_ = false;
  stop();
}

// Handles Down only while the list is moving: the touch then stops it. A list that has almost stopped doesn't count as moving, so
// that the player can tap its rows.
bool ScrollView::handles(PointerEvent::Kind kind) const {
  using enum PointerEvent::Kind;
  constexpr float almostStopped = 30;  // points per second
  if (kind == Down) return !dragging_ && glm::length(speed_ * glm::vec2(horizontal, vertical)) > almostStopped;
  return kind == BeginDrag || kind == Drag || kind == EndDrag;
}

// If this list can't scroll in the drag's direction, passes the drag to the nearest parent that handles drags.
void ScrollView::handle(PointerEvent::Kind kind, const PointerEvent& event) {
  using enum PointerEvent::Kind;
  if (kind == Down) return stop();
  if (kind == BeginDrag) {
    const glm::vec2 way = glm::abs(event.position - event.pressPosition);
    outerTarget_ = {};
    if (auto* above = (way.x > way.y ? horizontal : vertical) ? nullptr : handlerOf(node().parent(), kind)) outerTarget_ = *above;
  }
  if (outerTarget_) return void(execute(*outerTarget_, kind, event));
  if (kind == BeginDrag) beginDrag(event);
  if (kind == Drag) drag(event);
  if (kind == EndDrag) endDrag(event);
}

void ScrollView::copyFrom(const Component& other) {
  const auto& from = static_cast<const ScrollView&>(other);
  horizontal = from.horizontal;
  vertical = from.vertical;
  inertia = from.inertia;
  elastic = from.elastic;
  content_.copyFrom(from.content_);
  viewport_.copyFrom(from.viewport_);
}

}  // namespace ui
