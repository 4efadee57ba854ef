#include "engine/parallel.h"

#include <algorithm>
#include <atomic>
#include <latch>

#include "engine/workers.h"

void inParallel(int count, const std::function<void(int)>& work, bool isQuick) {
  if (isQuick || count < 2) {
    for (int i = 0; i < count; ++i) work(i);
    return;
  }
  // Helpers that start late find no calls left. They share this object, because inParallel() may have returned by then.
  struct Calls {
    const std::function<void(int)>& work;
    const int count;
    std::atomic<int> next = 0;
    std::latch done{count};

    void run() noexcept {
      for (int i = next++; i < count; i = next++) work(i), done.count_down();
    }
  };
  const auto calls = std::make_shared<Calls>(work, count);
  static const int helpers = std::min(6, int(std::thread::hardware_concurrency())) - 1;
  static Workers workers(helpers);
  for (int i = 0; i < std::min(helpers, count - 1); ++i) workers.begin([calls] { calls->run(); });
  calls->run();
  calls->done.wait();
}
