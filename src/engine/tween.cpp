/*
 * Creates tweens and hands out Tween handles that change their settings. The functions in `tween`
 * fill a TweenState, whose `begin` function returns the step function that sets values for a given
 * part of the way. The local begin() then adds the state to the Tweens service and ties it to a
 * Scope. sequence() takes its steps out of that service again and keeps them in a state of its
 * own. A handle shares its state, so settings made after the creation still reach the tween.
 */
#include "engine/tween.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/gtc/quaternion.hpp>

#include "engine/engine.h"
#include "engine/tweens.h"
#include "engine/ui/alpha_group.h"
#include "engine/ui/graphic.h"
#include "engine/ui/scroll_view.h"

// --- the handle -------------------------------------------------------------------------------------------------------

Tween& Tween::ease(Ease ease) {
  // An empty handle has no state. The setters then do nothing, but can still be chained.
  if (state_) state_->ease = ease;
  return *this;
}

Tween& Tween::repeat(int times, bool thereAndBack) {
  // A sequence, recognised by its steps, never goes back, even if the caller asks for it.
  if (state_) state_->times = times, state_->thereAndBack = thereAndBack && state_->steps.empty();
  return *this;
}

Tween& Tween::onUpdate(std::function<void()> call) {
  // There is one callback of each kind: a second call replaces the first.
  if (state_) state_->onUpdate = std::move(call);
  return *this;
}

Tween& Tween::onDone(std::function<void()> call) {
  if (state_) state_->onDone = std::move(call);
  return *this;
}

Tween& Tween::onKill(std::function<void()> call) {
  if (state_) state_->onKill = std::move(call);
  return *this;
}

void Tween::kill() {
  if (state_) state_->end(false);
}

bool Tween::running() const { return state_ && !state_->over; }

// --- kinds of tweens --------------------------------------------------------------------------------------------------

namespace tween {

namespace {

Tweens& all() { return engine().service<Tweens>(); }

Tween begin(Scope& scope, std::shared_ptr<TweenState> state) {
  state->frame = engine().frame();
  all().add(state);
  // The weak pointer keeps this callback from holding the tween alive. When the scope ends, the
  // tween is only marked as over; no callback of the tween is called here.
  scope.hold(state, [weak = std::weak_ptr(state)] {
    if (const auto tween = weak.lock()) tween->over = true;
  });
  return Tween(std::move(state));
}

// Creates a tween that ends with the value `to`. It begins with the value that `get` returns when the tween starts.
template <class T, class Target, class Get, class Set>
Tween between(Scope& scope, Target& target, T to, double seconds, Get get, Set set) {
  auto state = std::make_shared<TweenState>();
  state->target = Ref<Object>(target);
  state->seconds = seconds;
  // The start value is read here and not in between(), so a tween that starts late begins where
  // the target is by then. From 0.2 to 1, the part 0.5 gives 0.2 + 0.8 * 0.5 = 0.6. The functions
  // keep a plain reference to the target, so they mustn't be called after it is destroyed.
  state->begin = [to, get, set, &target]() -> TweenState::Step {
    return [from = T(get(target)), to, set, &target](float part) { set(target, from + (to - from) * part); };
  };
  return begin(scope, std::move(state));
}

Tween localAxis(Scope& scope, Node& node, int axis, float to, double seconds) {
  // Reads the position anew at each step and replaces one coordinate, so tweens of x and y can
  // move the same node at the same time.
  const auto set = [axis](Node& moved, float value) {
    glm::vec3 position = moved.position();
    position[axis] = value;
    moved.setPosition(position);
  };
  return between(scope, node, to, seconds, [axis](const Node& moved) { return moved.position()[axis]; }, set);
}

}  // namespace

Tween run(Scope& scope, const Ref<Object>& target, double seconds, std::function<void(float part)> step) {
  auto state = std::make_shared<TweenState>();
  // Without a target, the tween can't be found by kill(target).
  if (target) state->target = target;
  state->seconds = seconds;
  state->begin = [step = std::move(step)] { return step; };
  return begin(scope, std::move(state));
}

// Unlike in between(), the start is fixed by the caller: from 10 to 20, the part 0.25 sets 12.5.
Tween value(Scope& scope, const Ref<Object>& target, float from, float to, double seconds, std::function<void(float)> set) {
  return run(scope, target, seconds, [from, to, set = std::move(set)](float part) { set(from + (to - from) * part); });
}

Tween counter(Scope& scope, const Ref<Object>& target, std::int64_t from, std::int64_t to, double seconds,
              std::function<void(std::int64_t)> set) {
  return run(scope, target, seconds, [from, to, set = std::move(set)](float part) {
    set(part == 1 ? to : from + std::int64_t(std::round((double(to) - double(from)) * double(part))));
  });
}

Tween fade(Scope& scope, ui::Graphic& graphic, float alpha, double seconds) {
  return between(scope, graphic, alpha, seconds, std::mem_fn(&ui::Graphic::alpha), std::mem_fn(&ui::Graphic::setAlpha));
}

Tween fade(Scope& scope, ui::AlphaGroup& group, float alpha, double seconds) {
  return between(scope, group, alpha, seconds, std::mem_fn(&ui::AlphaGroup::alpha), std::mem_fn(&ui::AlphaGroup::setAlpha));
}

Tween move(Scope& scope, Node& node, glm::vec3 worldPosition, double seconds) {
  return between(scope, node, worldPosition, seconds, std::mem_fn(&Node::worldPosition), std::mem_fn(&Node::setWorldPosition));
}

Tween localMove(Scope& scope, Node& node, glm::vec3 position, double seconds) {
  return between(scope, node, position, seconds, std::mem_fn(&Node::position), std::mem_fn(&Node::setPosition));
}

Tween localMoveX(Scope& scope, Node& node, float x, double seconds) { return localAxis(scope, node, 0, x, seconds); }
Tween localMoveY(Scope& scope, Node& node, float y, double seconds) { return localAxis(scope, node, 1, y, seconds); }
Tween localMoveZ(Scope& scope, Node& node, float z, double seconds) { return localAxis(scope, node, 2, z, seconds); }

Tween anchoredMove(Scope& scope, Node& node, glm::vec2 position, double seconds) {
  // A node without a rect starts from the anchoredPosition of a default Rect.
  const auto get = [](const Node& moved) { return moved.rect().value_or(Rect{}).anchoredPosition; };
  const auto set = [](Node& moved, glm::vec2 to) { moved.changeRect([to](Rect& rect) { rect.anchoredPosition = to; }); };
  return between(scope, node, position, seconds, get, set);
}

// Doesn't use between(), because rotations are blended with slerp, which takes the shorter way.
// From no rotation to 270 degrees around one axis, the node turns 90 degrees backwards, and a full
// turn of 360 degrees doesn't move it.
Tween rotate(Scope& scope, Node& node, glm::vec3 degrees, double seconds) {
  auto state = std::make_shared<TweenState>();
  state->target = Ref<Object>(node);
  state->seconds = seconds;
  state->begin = [&node, to = glm::quat(glm::radians(degrees))]() -> TweenState::Step {
    return [&node, from = node.rotation(), to](float part) { node.setRotation(glm::slerp(from, to, part)); };
  };
  return begin(scope, std::move(state));
}

Tween scale(Scope& scope, Node& node, glm::vec3 scale, double seconds) {
  return between(scope, node, scale, seconds, std::mem_fn(&Node::scale), std::mem_fn(&Node::setScale));
}

Tween scroll(Scope& scope, ui::ScrollView& view, glm::vec2 position, double seconds) {
  return between(scope, view, position, seconds, std::mem_fn(&ui::ScrollView::position),
                 std::mem_fn(&ui::ScrollView::setPosition));
}

// Is neither added to the service nor tied to a scope, so it only has an effect as a step of a
// sequence, which it makes longer.
Tween pause(double seconds) {
  auto state = std::make_shared<TweenState>();
  state->seconds = seconds;
  return Tween(std::move(state));
}

Tween sequence(Scope& scope, std::vector<Tween> steps) {
  auto state = std::make_shared<TweenState>();
  // Steps have their own ease, and another one over the whole sequence would distort their timing.
  state->ease = Ease::Linear;
  for (const auto& step : steps) {
    // Steps that are already over, and empty handles, are left out and add no time.
    if (!step.running()) continue;
    // Each step was added to the service when it was created. If it stayed there, it would also
    // run on its own, beside the sequence.
    all().remove(step.state());
    state->steps.push_back(step.state());
    // Steps with lengths of 0.5, 0.2 and 0.3 add 1 second.
    state->seconds += step.state()->length();
  }
  return begin(scope, std::move(state));
}

// --- all tweens -------------------------------------------------------------------------------------------------------

void kill(const Object& target) {
  all().kill([&](const TweenState& tween) {
    const auto moves = [&](const TweenState& one) { return one.target && one.target->get() == &target; };
    return moves(tween) || std::ranges::any_of(tween.steps, [&](const auto& step) { return moves(*step); });
  });
}

void killAll() {
  all().kill([](const TweenState&) { return true; });
}

// This is one flag, not a counter: a single resumeAll() undoes several calls of pauseAll().
void pauseAll() { all().paused = true; }
void resumeAll() { all().paused = false; }

}  // namespace tween
