#pragma once
// Measures how long each part of a frame takes on the main thread. Separates the time spent on computing from the time spent on
// waiting for other threads or for a free processor. The results explain slow frames.
#include <ctime>
#include <vector>

class Laps {
public:
  struct Lap {
    const char* part;
    double computed, waited;  // seconds
  };

  void begin() {
    all_.clear();
    last_ = now();
  }
  void done(const char* part) {
    const Lap before = last_;
    last_ = now();
    all_.push_back({part, last_.computed - before.computed, last_.waited - before.waited});
  }
  const std::vector<Lap>& all() const { return all_; }

private:
  std::vector<Lap> all_;
  Lap last_{};

  static Lap now() {
    const auto read = [](clockid_t clock) {
      timespec time{};
      clock_gettime(clock, &time);
      return double(time.tv_sec) + double(time.tv_nsec) * 1e-9;
    };
    const double computed = read(CLOCK_THREAD_CPUTIME_ID);
    return {"", computed, read(CLOCK_MONOTONIC) - computed};
  }
};
