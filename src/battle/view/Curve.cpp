/*
 * Evaluates a curve by moving the time into the range of the keys, finding the two keys around it
 * and blending their values and slopes. Keys must be sorted by time, without duplicates.
 */
#include "battle/view/Curve.h"

#include <algorithm>
#include <cmath>

namespace {

float wrapped(float time, float first, float last, Curve::Wrap mode) {
  const float length = last - first;
  const auto within = [&](float period) { return time - first - period * std::floor((time - first) / period); };
  if (mode == Curve::Wrap::Loop) return first + within(length);
  // Runs back and forth: for keys from 0 to 2, time 2.5 becomes 1.5.
  if (mode == Curve::Wrap::PingPong) return last - std::abs(within(2 * length) - length);
  return std::clamp(time, first, last);
}

}  // namespace

// An end key has only one neighbour, so the slope is measured from the key itself.
float Curve::slopeAt(std::size_t key) const {
  const Key &before = keys[key == 0 ? 0 : key - 1], &after = keys[std::min(key + 1, keys.size() - 1)];
  return flat_ ? 0 : (after.value - before.value) / (after.time - before.time);
}

float Curve::Evaluate(float time) const {
  if (keys.empty()) return 0;
  const float first = keys.front().time, last = keys.back().time;
  if (last <= first) return keys.front().value;
  if (time < first || time > last) time = wrapped(time, first, last, time < first ? preWrapMode : postWrapMode);

  const auto next = std::size_t(std::ranges::upper_bound(keys, time, {}, &Key::time) - keys.begin());
  if (next == 0 || next == keys.size()) return (next == 0 ? keys.front() : keys.back()).value;
  const Key &from = keys[next - 1], &to = keys[next];
  const float span = to.time - from.time, t = (time - from.time) / span;
  // With two keys (0, 0) and (1, 1), both slopes are 1, and t = 0.25 gives 0.15625 + 0.09375 =
  // 0.25, a straight line.
  return std::lerp(from.value, to.value, t * t * (3 - 2 * t)) +
         span * t * (1 - t) * ((1 - t) * slopeAt(next - 1) - t * slopeAt(next));
}
