/*
 * Gathers touches, keys and text as they arrive and turns them into one consistent state per
 * frame. Device events and simulated steps enter through the same methods: touches queue in
 * `waiting_`, key changes and text in `next_`. beginFrame() runs one simulated step, makes the
 * queued input current, and then lets one ui::Pointer per finger follow its touch. Key and text
 * queries therefore show changes only after the next beginFrame(), except keyHeld() and
 * composing(), which change at once.
 */
#include "engine/input.h"

#include <algorithm>
#include <functional>
#include <utility>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/stage.h"
#include "engine/ui/wheel.h"

DeviceInput& input() { return engine().service<DeviceInput>(); }

// --- frame ------------------------------------------------------------------------------------------------------------

void DeviceInput::beginFrame() {
  ui::secondTap().watch();
  // The step runs before the queues are emptied, so its input already counts in this frame. It
  // leaves the script first, so a step that throws is logged and not repeated.
  if (!script_.empty()) {
    const auto step = std::move(script_.front());
    script_.pop_front();
    guarded("simulated input", step);
  }
  now_ = std::exchange(next_, {});
  takeTouches();
  ui::wheel().beginFrame();

  // The loop runs over a copy, so a change to `touches_` during follow() can't invalidate it.
  for (const auto& touch : std::vector(touches_)) {
    const auto known = std::ranges::find(pointers_, touch.finger, &ui::Pointer::finger);
    ui::Pointer& pointer = known == pointers_.end() ? pointers_.emplace_back(touch.finger) : *known;
    pointer.follow(touch);
  }
  // A finished touch stays in `touches_` for one frame, so its pointer still follows the release
  // and is removed in the frame after.
  std::erase_if(pointers_, [this](const auto& pointer) {
    return std::ranges::find(touches_, pointer.finger(), &Touch::finger) == touches_.end();
  });
  if (selected_) execute(*selected_, ui::PointerEvent::Kind::UpdateSelected);
}

void DeviceInput::select(Node* node) {
  if (selected_ == node) return;
  // `selected_` changes before the events are sent, so a Deselect handler that calls selected()
  // already gets the new node. It is tested again below, because a handler may call select()
  // itself.
  const Ref<Node> before = std::exchange(selected_, node);
  if (before) execute(*before, ui::PointerEvent::Kind::Deselect);
  if (selected_) execute(*selected_, ui::PointerEvent::Kind::Select);
}

// Processes the touch changes in `waiting_`. If a finger goes down and up within one frame, the release is processed in the next
// frame.
void DeviceInput::takeTouches() {
  // Touches that ended are dropped only now, so callers could see their last phase for a whole
  // frame.
  std::erase_if(touches_, std::mem_fn(&Touch::over));
  for (auto& touch : touches_) {
    touch.phase = TouchPhase::Stationary;
    touch.delta = {0, 0};
  }
  std::deque<Touch> later;
  for (const auto& change : std::exchange(waiting_, {})) {
    const auto same = [&](const Touch& touch) { return touch.finger == change.finger; };
    const auto known = std::ranges::find_if(touches_, same);
    // A finger that began in this frame takes no more changes, or a quick release would overwrite
    // Began before anyone could see it.
    const bool taken = known != touches_.end() && (known->over() || known->phase == TouchPhase::Began);
    // without multi-touch, a finger waits for the frame after the one in which the previous finger is released
    const bool isNext = change.phase == TouchPhase::Began && !multiTouch && std::ranges::any_of(touches_, &Touch::over);
    // Once one change of a finger is put off, its following changes are too, which keeps them in
    // order. For Began, Moved, Ended in one frame, only Began is taken now; the other two are
    // taken in the next frame.
    if (taken || isNext || std::ranges::any_of(later, same)) later.push_back(change);
    else take(change);
  }
  waiting_ = std::move(later);
  if (!touches_.empty()) pointer_ = touches_.front().position;
}

void DeviceInput::take(const Touch& change) {
  const auto known = std::ranges::find(touches_, change.finger, &Touch::finger);
  if (change.phase == TouchPhase::Began) {
    // A second press of a finger that is already down changes nothing.
    if (known == touches_.end() && (multiTouch || touches_.empty())) touches_.push_back(change);
    return;
  }
  if (known == touches_.end()) return;  // the press of this finger was ignored, because another finger was down
  known->phase = change.phase;
  // Several moves in one frame add up: from x = 10 to 14 and then to 20, the delta is 4 + 6 = 10.
  known->delta += change.position - known->position;
  known->position = change.position;
}

void DeviceInput::touch(int finger, TouchPhase phase, glm::vec2 pixels) {
  constexpr double longest = 30;  // seconds without an event, after which the end of a touch is probably lost
  const double now = engine().unscaledTime();
  // Without multi-touch, a finger whose release got lost would block all other fingers. The first
  // press after more than 30 silent seconds therefore cancels it. The cancellation is queued ahead
  // of the press, so takeTouches() meets it first.
  const bool endsOthers = phase == TouchPhase::Began && !multiTouch && now - touchedAt_ > longest;
  if (endsOthers) cancelTouches();
  // Events of ignored fingers don't count, because the player may tap again and again if nothing happens.
  const bool isIgnored = !touches_.empty() && std::ranges::find(touches_, finger, &Touch::finger) == touches_.end();
  if (endsOthers || !isIgnored) touchedAt_ = now;
  if (phase == TouchPhase::Began) lastTouch_ = pixels;
  waiting_.push_back({finger, phase, pixels});
}

// Only queues the cancellations at the last known positions; `touches_` itself stays as it is
// until the next beginFrame().
void DeviceInput::cancelTouches() {
  for (const auto& [finger, phase, position, delta] : touches_) waiting_.push_back({finger, TouchPhase::Cancelled, position});
}

// If a key goes down and up between two frames, keyDown() and keyUp() are both true in the next
// frame, while keyHeld() is already false.
void DeviceInput::keyChanged(Key key, bool down) {
  // A phone's keyboard can send several Backspaces and letters in one frame. Their order must be kept.
  if (down && key == Key::Backspace) next_.text += '\b';
  (down ? next_.down : next_.up).insert(key);
  if (down) held_.insert(key);
  else held_.erase(key);
}

void DeviceInput::wheelTurned(glm::vec2 pixels, float notches) {
  const auto hits = touchableAt(pixels);
  ui::wheel().turn(hits.empty() ? nullptr : hits.front(), notches);
}

std::string DeviceInput::takeComposing() {
  // `|=` keeps a request that is still pending when this is called again with nothing to take.
  restartsInputMethod |= !composing_.empty();
  return std::exchange(composing_, {});
}

// --- the UI under a point ---------------------------------------------------------------------------------------------

bool DeviceInput::overInterface(int finger) const {
  // A finger without a pointer, such as one whose press no frame has processed yet, counts as not
  // over the UI.
  const auto pointer = std::ranges::find(pointers_, finger, &ui::Pointer::finger);
  return pointer != pointers_.end() && pointer->overInterface();
}

bool DeviceInput::isTooEarly(int finger) const {
  const auto pointer = std::ranges::find(pointers_, finger, &ui::Pointer::finger);
  return pointer != pointers_.end() && pointer->tooEarly();
}

std::vector<Node*> DeviceInput::touchableAt(glm::vec2 pixels) const { return ui::stage().touchableAt(pixels); }

bool DeviceInput::execute(Node& node, ui::PointerEvent::Kind kind, const ui::PointerEvent& event) {
  return ui::execute(node, kind, event);
}

// --- simulated input --------------------------------------------------------------------------------------------------

namespace {

glm::vec2 middleOf(Node& node) {
  const auto area = ui::stage().visibleArea(node);
  return area ? (area->min + area->max) / 2.0f : glm::vec2(0);
}

// Returns the point at which simulated input touches a node. Throws if the player couldn't touch the node now.
glm::vec2 placeToTouch(const Ref<Node>& node) {
  // The exception ends only the current step, because beginFrame() runs steps in guarded(). If the
  // press of a drag fails this way, take() ignores the moves and the release that follow, unless
  // finger 0 is already down.
  if (const auto obstacle = input().obstacle(*node)) throw std::runtime_error("can't touch " + node->name + ": " + *obstacle);
  return middleOf(*node);
}

}  // namespace

std::optional<std::string> DeviceInput::obstacle(Node& node) const {
  if (!ui::stage().visibleArea(node)) return "nothing of it can be seen";
  const auto hits = touchableAt(middleOf(node));
  if (hits.empty()) return "pointers go through it";
  const auto handler = [](Node* hit) { return ui::handlerOf(hit, ui::PointerEvent::Kind::Click); };
  // Another node in front is no obstacle if a click on it reaches the same handler, as with two
  // parts of one button. Two nodes without any handler don't count as equal.
  if (hits.front()->isBelow(node) || (handler(&node) && handler(hits.front()) == handler(&node))) return {};
  return hits.front()->name + " lies over it";
}

void DeviceInput::tap(Node& node) {
  // The place is looked up when the step runs, so the node may still move after tap() is called.
  // Both events fit in one step, because takeTouches() puts off the release by a frame.
  script_.push_back([this, ref = Ref(node)] {
    const glm::vec2 pixels = placeToTouch(ref);
    touch(0, TouchPhase::Began, pixels);
    touch(0, TouchPhase::Ended, pixels);
  });
}

// With 0 frames, drag() adds no moves and never divides by `frames`; only the press and the
// release remain, as two steps.
void DeviceInput::tap(glm::vec2 pixels) { drag(pixels, pixels, 0); }

// Queues `frames` + 2 steps. From x = 0 to 100 in 10 frames, the moves go to 10, 20 and so on up
// to 100, so the release at `to` adds no further movement.
void DeviceInput::drag(glm::vec2 from, glm::vec2 to, int frames) {
  script_.push_back([=, this] { touch(0, TouchPhase::Began, from); });
  for (int i = 1; i <= frames; ++i)
    script_.push_back([=, this] { touch(0, TouchPhase::Moved, from + (to - from) * (float(i) / float(frames))); });
  script_.push_back([=, this] { touch(0, TouchPhase::Ended, to); });
}

void DeviceInput::drag(Node& node, glm::vec2 points, int frames) {
  // The start is known only once the first step has found the node, so the steps share it through
  // this pointer.
  const auto from = std::make_shared<glm::vec2>();
  const glm::vec2 way = points * display().scale();
  script_.push_back([=, this, ref = Ref(node)] { touch(0, TouchPhase::Began, *from = placeToTouch(ref)); });
  for (int i = 1; i <= frames; ++i)
    script_.push_back([=, this] { touch(0, TouchPhase::Moved, *from + way * (float(i) / float(frames))); });
  script_.push_back([=, this] { touch(0, TouchPhase::Ended, *from + way); });
}

void DeviceInput::type(std::string text) {
  script_.push_back([this, text = std::move(text)] { textEntered(text); });
}

void DeviceInput::press(Key key, bool withShift) {
  // Down and up are separate steps, so keyHeld() is true for the frame between them. Shift changes
  // before the key, so it is already held when the key goes down.
  for (const bool down : {true, false})
    script_.push_back([=, this] {
      if (withShift) keyChanged(Key::Shift, down);
      keyChanged(key, down);
    });
}
