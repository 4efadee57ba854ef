#pragma once
// Values that move over time, in scaled game time:
//
//   tween::fade(scope(), image, 0, 0.3).ease(Ease::InQuad).onDone([this] { close(); });
//   tween::sequence(scope(), {tween::localMove(scope(), node, up, 0.5), tween::pause(0.2), tween::fade(scope(), image, 0, 1)});
//
// A tween ends with its scope, and dies silently with its target. Killing one doesn't complete it.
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

class Tween {  // a handle: the tween goes on when nobody keeps it
public:
  Tween() = default;
  explicit Tween(std::shared_ptr<TweenState> state) : state_(std::move(state)) {}

  Tween& ease(Ease ease);                               // of a sequence: over its whole length, linear unless said otherwise
  Tween& repeat(int times, bool thereAndBack = false);  // in all; -1: for ever
  Tween& onUpdate(std::function<void()> call);
  Tween& onDone(std::function<void()> call);
  Tween& onKill(std::function<void()> call);  // whenever it ends, done or killed; not with its scope or target

  void kill();
  bool running() const;
  const std::shared_ptr<TweenState>& state() const { return state_; }

private:
  std::shared_ptr<TweenState> state_;
};

namespace tween {

// `step` gets 0 to 1 over the time, eased; beyond that with easings that swing. `target` may be any engine object.
Tween run(Scope& scope, const Ref<Object>& target, double seconds, std::function<void(float part)> step);
Tween value(Scope& scope, const Ref<Object>& target, float from, float to, double seconds, std::function<void(float)> set);
Tween counter(Scope& scope, const Ref<Object>& target, std::int64_t from, std::int64_t to, double seconds,
              std::function<void(std::int64_t)> set);

// From where it is when the tween starts.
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

Tween pause(double seconds);                             // in a sequence
Tween sequence(Scope& scope, std::vector<Tween> steps);  // one after the other

void kill(const Object& target);  // all that move it
void killAll();
void pauseAll();
void resumeAll();

}  // namespace tween
