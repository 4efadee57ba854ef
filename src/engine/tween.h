#pragma once
// Changes values gradually, for example to move or fade an object. This takes longer if the game runs slower
// (engine().timeScale). Examples:
//
//   tween::fade(scope(), image, 0, 0.3).ease(Ease::InQuad).onDone([this] { close(); });
//   tween::sequence(scope(), {tween::localMove(scope(), node, up, 0.5), tween::pause(0.2), tween::fade(scope(), image, 0, 1)});
//
// A tween ends when its scope ends or its target is destroyed. No callback is called then. kill() ends a tween, too, but calls
// its onKill callback. The value stays as it is at that moment.
#include <cstdint>
#include <functional>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <memory>
#include <vector>

#include "engine/ease.h"
#include "engine/node.h"

namespace ui {
class Graphic;
class AlphaGroup;
class ScrollView;
}  // namespace ui

struct TweenState;

class Tween {  // a handle; destroying it doesn't stop the tween
public:
  Tween() = default;
  explicit Tween(std::shared_ptr<TweenState> state) : state_(std::move(state)) {}

  Tween& ease(Ease ease);  // default: OutQuad; for a whole sequence: Linear
  // Runs the tween `times` times, or forever if `times` is -1. If `thereAndBack` is true, every second run goes backwards.
  // Sequences ignore `thereAndBack`.
  Tween& repeat(int times, bool thereAndBack = false);
  Tween& onUpdate(std::function<void()> call);
  Tween& onDone(std::function<void()> call);
  Tween& onKill(std::function<void()> call);  // called after onDone, or when the tween is killed

  void kill();
  bool running() const;
  const std::shared_ptr<TweenState>& state() const { return state_; }

private:
  std::shared_ptr<TweenState> state_;
};

namespace tween {

// run() calls `step` in each frame with a value from 0 to 1. With some kinds of Ease, the value also leaves this range. In all
// three functions, `target` is an object whose destruction ends the tween, or null.
Tween run(Scope& scope, const Ref<Object>& target, double seconds, std::function<void(float part)> step);
Tween value(Scope& scope, const Ref<Object>& target, float from, float to, double seconds, std::function<void(float)> set);
Tween counter(Scope& scope, const Ref<Object>& target, std::int64_t from, std::int64_t to, double seconds,
              std::function<void(std::int64_t)> set);

// These tweens change a value of an object from its current value to the given one.
Tween fade(Scope& scope, ui::Graphic& graphic, float alpha, double seconds);
Tween fade(Scope& scope, ui::AlphaGroup& group, float alpha, double seconds);
Tween move(Scope& scope, Node& node, glm::vec3 worldPosition, double seconds);
Tween localMove(Scope& scope, Node& node, glm::vec3 position, double seconds);
Tween localMoveX(Scope& scope, Node& node, float x, double seconds);
Tween localMoveY(Scope& scope, Node& node, float y, double seconds);
Tween localMoveZ(Scope& scope, Node& node, float z, double seconds);
Tween anchoredMove(Scope& scope, Node& node, glm::vec2 position, double seconds);
Tween rotate(Scope& scope, Node& node, glm::vec3 degrees, double seconds);
Tween scale(Scope& scope, Node& node, glm::vec3 scale, double seconds);
Tween scroll(Scope& scope, ui::ScrollView& view, glm::vec2 position, double seconds);

Tween pause(double seconds);                             // a pause between two steps of a sequence
Tween sequence(Scope& scope, std::vector<Tween> steps);  // runs the steps one after the other

void kill(const Object& target);  // ends all tweens whose target is this object, and sequences that contain such a tween
void killAll();
void pauseAll();
void resumeAll();

}  // namespace tween
