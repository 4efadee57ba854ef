#include "engine/random.h"

#include "engine/engine.h"

// The standard library's distributions can give different numbers on different platforms. The functions below give the same
// numbers everywhere.

int Random::between(int min, int max) {
  if (min == max) return min;
  const auto span = std::int64_t(max) - min;
  const auto count = std::uint64_t(span < 0 ? -span : span);
  const auto step = std::int64_t(engine_() * count >> 32);
  return int(min + (span < 0 ? -step : step));
}

float Random::between(float min, float max) {
  return float(min + (double(max) - min) * (double(engine_()) / double(std::mt19937::max())));
}

Random& Random::shared() { return engine().service<Random>(); }
