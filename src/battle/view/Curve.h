#pragma once
// A value that changes over time. It is stored for some points in time (keys), and changes smoothly between them. The wrap modes
// define the value before the first and after the last key.
#include <vector>

class Curve {
public:
  enum class Wrap { Default = 0, Once = 1, Loop = 2, PingPong = 4, ClampForever = 8 };
  struct Key {
    float time, value;
  };

  Curve() = default;
  explicit Curve(std::vector<Key> byTime, bool flat = false) : keys(std::move(byTime)), flat_(flat) {}
  static Curve ramp() { return Curve({{0, 0}, {1, 1}}); }

  std::vector<Key> keys;
  Wrap preWrapMode = Wrap::Default, postWrapMode = Wrap::Default;

  float Evaluate(float time) const;  // returns 0 if there are no keys

private:
  bool flat_ = false;  // slope 0 at every key

  float slopeAt(std::size_t key) const;
};
