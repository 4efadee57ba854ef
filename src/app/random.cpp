/*
 * Draws the numbers for both Random() overloads from one shared generator, seeded on first use,
 * and offers them to scripts.
 */
#include "app/random.h"

#include <cmath>

#include "engine/script/table.h"

std::mt19937& Util::generator() {
  static std::mt19937 shared{std::random_device{}()};
  return shared;
}

// An empty or reversed range gives `min`.
int Util::Random(int min, int max) { return max > min ? std::uniform_int_distribution(min, max - 1)(generator()) : min; }

float Util::Random(float min, float max) {
  const float share = float(generator()()) / float(std::mt19937::max());
  return min + (max - min) * share;
}

double Util::retryPause(int failedAttempts) {
  constexpr double longest = 32;
  // After 3 failed attempts, the limit is 8 seconds and the pause 4 to 8. From 5 attempts on, it
  // is 16 to 32.
  return std::min(std::exp2(failedAttempts), longest) * double(Random(0.5f, 1.f));
}

// For scripts, Util.Random returns an integer if both limits are integers.
static const bool exposed = [] {
  const auto draw = [](lua_State* state) {
    if (lua_isinteger(state, 1) && lua_isinteger(state, 2))
      script::push(state, Util::Random(script::read<int>(state, 1), script::read<int>(state, 2)));
    else script::push(state, Util::Random(script::read<float>(state, 1), script::read<float>(state, 2)));
    return 1;
  };
  script::expose("Util", typeid(std::mt19937), nullptr, {"Random", draw, true});
  return true;
}();
