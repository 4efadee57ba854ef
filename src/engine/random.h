#pragma once
// Random numbers that are the same on every device for the same seed.
#include <cstdint>
#include <random>

class Random {
public:
  Random() : Random(std::random_device{}()) {}
  explicit Random(std::uint32_t seed) : engine_(seed) {}
  static Random& shared();

  int between(int min, int max);        // excludes `max`, unless both are equal
  float between(float min, float max);  // includes both limits

private:
  std::mt19937 engine_;
};
