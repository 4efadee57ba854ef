#pragma once
// The state of a tween (tween.h), and the list of all running tweens.
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "engine/ease.h"
#include "engine/object.h"

struct TweenState {
  using Step = std::function<void(float part)>;

  std::optional<Ref<Object>> target;  // object whose destruction ends the tween; not set if there is none
  double seconds = 0;                 // duration of one round
  int times = 1;                      // number of rounds; below 0: forever
  bool thereAndBack = false;          // every second round runs backwards; sequences don't support this
  Ease ease = Ease::Default;
  std::function<Step()> begin;                     // called when the tween starts; returns the function that changes the value
  std::vector<std::shared_ptr<TweenState>> steps;  // steps of a sequence
  std::function<void()> onUpdate, onDone, onKill;

  std::uint64_t frame = 0;  // frame in which the tween was created; the tween starts in the next frame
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
