#include "app/random.h"

std::mt19937& Util::generator() {
  static std::mt19937 shared{std::random_device{}()};
  return shared;
}

int Util::Random(int min, int max) { return max > min ? std::uniform_int_distribution(min, max - 1)(generator()) : min; }

float Util::Random(float min, float max) {
  const float share = float(generator()()) / float(std::mt19937::max());
  return min + (max - min) * share;
}
