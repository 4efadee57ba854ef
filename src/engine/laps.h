#pragma once
// What the main thread computed for each part of a frame: tells what made a long one long. Waiting and other programs don't
// count.
#include <ctime>
#include <vector>

class Laps {
public:
  struct Lap {
    const char* part;
    double seconds;
  };

  void begin() {
    all_.clear();
    last_ = now();
  }
  void done(const char* part) {
    const double before = last_;
    all_.push_back({part, (last_ = now()) - before});
  }
  const std::vector<Lap>& all() const { return all_; }

private:
  std::vector<Lap> all_;
  double last_ = 0;

  static double now() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) + double(time.tv_nsec) * 1e-9;
  }
};
