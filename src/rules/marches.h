#pragma once
// Rules for marches of the players' armies on the exile maps: direction, and duration in seconds.
#include <cmath>
#include <cstdint>
#include <cstdlib>
#include <string_view>

#include "engine/split.h"
#include "protocol/world/Exile.h"

namespace rules {

inline bool isGoingOut(EExileArmyState state) {
  using enum EExileArmyState;
  return state == 进攻途中 || state == 支援途中 || state == 侦查途中 || state == 摸金寻宝出征途中;
}

inline bool isReturning(EExileArmyState state) {
  using enum EExileArmyState;
  return state == 进攻撤回途中 || state == 支援撤回途中 || state == 侦查撤回途中 || state == 摸金寻宝撤回途中;
}

inline bool isMarching(EExileArmyState state) { return isGoingOut(state) || isReturning(state); }

// Seconds that an army marches between two points of the same map. Returns 0 if the points are invalid.
inline int secondsWithinMap(CLS_Vector2 from, CLS_Vector2 to, double speed) {
  const float x = to.X - from.X, y = to.Y - from.Y;
  const double seconds = std::sqrt(double(x * x + y * y)) / speed;
  return seconds >= 0 && seconds < 1e8 ? int(seconds) : 0;
}

// Seconds that an army marches from its home region (ConfigState) to the region with the id `state`. `distances` contains the
// seconds to regions 1, 2, 3 and so on, such as "7|70|35".
inline int secondsToState(std::string_view distances, int state) {
  const auto seconds = splitInts(distances, '|');
  return state >= 1 && state <= std::ssize(seconds) ? seconds[std::size_t(state - 1)] : 0;
}

inline int secondsBetweenMaps(int from, int to, int base, int forEachMap) {
  return from == to ? 0 : base + std::abs(from - to) * forEachMap;
}

// Route of a march. To reach another map, an army leaves through the exit gate, is out of sight for some time, and appears at the
// entry gate of the other map.
struct MarchRoute {
  CLS_Vector2 start, exit, entry, end;

  int seconds(bool isWithinMap, int unseen, double speed) const {
    if (isWithinMap) return secondsWithinMap(start, end, speed);
    return secondsWithinMap(start, exit, speed) + unseen + secondsWithinMap(entry, end, speed);
  }
};

// Seconds that scouts need for a march: `share`/10000 of the seconds that an army needs (`march`).
inline int scoutingSeconds(int march, int share) { return int(std::int64_t(march) * share / 10'000); }

}  // namespace rules
