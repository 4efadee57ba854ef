#include "engine/ui/pointer.h"

#include <algorithm>
#include <glm/geometric.hpp>
#include <utility>

#include "engine/display.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/ui/pointer_target.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/stage.h"

namespace ui {

namespace {

std::vector<std::pair<Ref<Component>, PointerHandler*>> handlersOn(const Node& node, PointerEvent::Kind kind) {
  std::vector<std::pair<Ref<Component>, PointerHandler*>> handlers;
  for (const auto& component : node.components())
    if (auto* handler = dynamic_cast<PointerHandler*>(component.get()); handler && component->active() && handler->handles(kind))
      handlers.emplace_back(component.get(), handler);
  return handlers;
}

// Returns the list around `hit` that is still moving after a drag, or null.
Node* movingListAround(Node* hit) {
  const auto isMovingList = [](const Node& node) {
    const auto* const list = node.get<ScrollView>();
    return list && list->handles(PointerEvent::Kind::Down);
  };
  while (hit && !isMovingList(*hit)) hit = hit->parent();
  return hit;
}

}  // namespace

Node* handlerOf(Node* hit, PointerEvent::Kind kind) {
  while (hit && handlersOn(*hit, kind).empty()) hit = hit->parent();
  return hit;
}

// Sends an event to a node's components. A PointerTarget gets the event last, so that its listeners see the new state of a
// control, such as a toggle.
bool execute(Node& node, PointerEvent::Kind kind, const PointerEvent& event) {
  auto handlers = handlersOn(node, kind);
  std::ranges::stable_partition(handlers, [](const auto& handler) { return !dynamic_cast<PointerTarget*>(handler.second); });
  for (const auto& [component, handler] : handlers)
    if (component) guarded("a pointer event", [&] { handler->handle(kind, event); });
  return !handlers.empty();
}

void Pointer::tell(const Ref<Node>& node, Kind kind) {
  if (node) execute(*node, kind, event_);
}

void Pointer::follow(const Touch& touch) {
  event_.position = touch.position;
  event_.delta = touch.delta;
  const auto hits = stage().touchableAt(touch.position);
  event_.over = hits.empty() ? nullptr : hits.front();
  hover();
  if (touch.phase == TouchPhase::Began) return press();
  if (touch.delta != glm::vec2(0)) move();
  if (touch.over()) release(touch.phase == TouchPhase::Cancelled);
}

void Pointer::hover() {
  const Ref<Node> now = handlerOf(event_.over.get(), Kind::Enter);
  if (now == entered_) return;
  tell(std::exchange(entered_, now), Kind::Exit);
  tell(now, Kind::Enter);
}

void Pointer::press() {
  tooEarly_ = !secondTap().press(event_.position);
  Node* const over = event_.over.get();
  Node* const hit = tooEarly_ ? nullptr : over;
  event_.pressPosition = event_.position;
  event_.dragged = nullptr;
  // The first touch on a moving list only stops it, and doesn't press the row under the finger.
  Node* const movingList = movingListAround(over);
  event_.pressed = movingList ? movingList : handlerOf(hit, Kind::Down);
  clicked_ = movingList ? nullptr : handlerOf(hit, Kind::Click);
  dragTarget_ = handlerOf(over, Kind::Drag);
  if (!tooEarly_ && handlerOf(hit, Kind::Select) != input().selected()) input().select(nullptr);
  tell(event_.pressed, Kind::Down);
}

void Pointer::move() {
  if (!event_.dragged && dragTarget_ &&
      glm::distance(event_.position, event_.pressPosition) >= dragDistance * display().scale()) {
    event_.dragged = std::exchange(dragTarget_, nullptr);
    // If the player scrolls a list by dragging one of its buttons, the button is released now and won't be clicked.
    if (event_.pressed != event_.dragged) tell(std::exchange(event_.pressed, nullptr), Kind::Up);
    if (clicked_ != event_.dragged) clicked_ = nullptr;
    tell(event_.dragged, Kind::BeginDrag);
  }
  tell(event_.dragged, Kind::Drag);
}

void Pointer::release(bool cancelled) {
  if (event_.dragged && !tooEarly_) secondTap().remember(event_.position);  // the drag may have moved what lies here
  tell(event_.pressed, Kind::Up);
  if (!cancelled) {
    if (clicked_ && handlerOf(event_.over.get(), Kind::Click) == clicked_.get()) {
      // Text fields are selected here, not in press(), because a drag only scrolls their text.
      input().select(handlerOf(clicked_.get(), Kind::Select));
      tell(clicked_, Kind::Click);
    } else if (event_.dragged) tell(handlerOf(event_.over.get(), Kind::Drop), Kind::Drop);
  }
  tell(event_.dragged, Kind::EndDrag);
  tell(std::exchange(entered_, nullptr), Kind::Exit);
}

}  // namespace ui
