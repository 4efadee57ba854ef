/*
 * Advances the running tweens by the time of a frame and ends them. Tweens::run() moves a tween
 * with goTo(), which works out the current round and passes it to play(). That calls the step
 * function or, for a sequence, moves the steps with goTo() in turn. Tweens that are over leave the
 * list after the loop.
 */
#include "engine/tweens.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/engine.h"
#include "engine/log.h"

void Tweens::run(double delta) {
  if (paused || all_.empty()) return;
  // Loops over a copy, because callbacks can add or remove tweens.
  for (const auto& tween : std::vector(all_))
    if (!tween->over && tween->frame != engine().frame())
      if (!guarded("a tween", [&] { tween->goTo(tween->elapsed + delta); })) tween->over = true;
  std::erase_if(all_, [](const auto& tween) { return tween->over; });
}

void Tweens::kill(const std::function<bool(const TweenState&)>& which) {
  for (const auto& tween : std::vector(all_))
    if (!tween->over && which(*tween)) tween->end(false);
}

void TweenState::goTo(double time) {
  if (target && !*target) over = true;
  if (over) return;
  elapsed = time;
  const bool done = times >= 0 && time >= length();
  // With 0.5 seconds and 3 times, a time of 1.2 is 0.2 into round 2. At 1.5, floor() would give
  // round 3, so the end of round 2 is played instead.
  const double round = done ? times - 1 : seconds > 0 ? std::floor(time / seconds) : 0;
  play(round, done ? seconds : time - round * seconds);
  if (onUpdate && !over) onUpdate();
  if (done) end(true);
}

void TweenState::play(double round, double time) {
  if (thereAndBack && std::fmod(round, 2) == 1) time = seconds - time;
  const float part = eased(ease, seconds > 0 ? float(time / seconds) : 1);
  if (steps.empty()) {
    if (!step_ && begin) step_ = begin();
    if (step_) step_(part);
    return;
  }

  if (std::exchange(round_, round) != round)
    for (const auto& step : steps) {
      step->goTo(step->length());  // finishes the steps that weren't complete at the end of the previous round
      step->elapsed = 0;
      step->over = false;
    }
  double start = 0;
  for (const auto& step : steps) {
    const double now = part * seconds - start;
    if (now < 0) break;
    step->goTo(std::min(now, step->length()));
    start += step->length();
  }
}

void TweenState::end(bool done) {
  // Sets `over` before the callbacks, so a callback that ends the tween again doesn't run them
  // twice.
  if (std::exchange(over, true)) return;
  if (done && onDone) guarded("a tween's end", onDone);
  if (onKill) guarded("a tween's end", onKill);
}
