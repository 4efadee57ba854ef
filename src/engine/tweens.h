#pragma once
// All tweens that run, in the order in which they began.
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "engine/ease.h"
#include "engine/object.h"

struct TweenState {
  using Step = std::function<void(float part)>;

  std::optional<Ref<Object>> target;  // none: it moves nothing of the engine's
  double seconds = 0;                 // of one round
  int times = 1;                      // below 0: for ever
  bool thereAndBack = false;          // every other round runs backwards; not those of a sequence
  Ease ease = Ease::Default;
  std::function<Step()> begin;                     // called at its start, to take over what stands there then
  std::vector<std::shared_ptr<TweenState>> steps;  // of a sequence
  std::function<void()> onUpdate, onDone, onKill;

  std::uint64_t frame = 0;  // in which it was begun: it first moves in the next one
  double elapsed = 0;
  bool over = false;

  double length() const { return seconds * times; }
  void goTo(double time);
  void end(bool done);

private:
  Step step_;
  double round_ = 0;

  void play(double round, double time);
};

class Tweens {
public:
  bool paused = false;
  void run(double delta);

  void add(const std::shared_ptr<TweenState>& tween) { all_.push_back(tween); }
  void remove(const std::shared_ptr<TweenState>& tween) { std::erase(all_, tween); }
  void kill(const std::function<bool(const TweenState&)>& which);

private:
  std::vector<std::shared_ptr<TweenState>> all_;
};
