#pragma once
// Random numbers. The same seed gives the same numbers on every device.
#include <cstdint>
#include <random>

class Random {
public:
  Random() : Random(std::random_device{}()) {}
  explicit Random(std::uint32_t seed) : engine_(seed) {}
  static Random& shared();

  int between(int min, int max);        // excludes `max`, unless `min` and `max` are equal
  float between(float min, float max);  // includes `min` and `max`

private:
  std::mt19937 engine_;
};
