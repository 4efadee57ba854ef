#include "engine/parallel.h"

#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <mutex>
#include <thread>
#include <vector>

namespace {

// Threads that wait for work. Creating new threads instead would take a millisecond in each frame.
class Helpers {
public:
  Helpers() {
    for (int i = 1; i < std::min(4, int(std::thread::hardware_concurrency())); ++i) threads_.emplace_back([this] { help(); });
  }
  ~Helpers() {
    const std::unique_lock lock(mutex_);
    ending_ = true;
    begun_.notify_all();
  }

  void run(int count, const std::function<void(int)>& work) noexcept {
    next_ = 0;
    count_ = count;
    {
      const std::lock_guard lock(mutex_);
      work_ = &work;
      ++number_;
    }
    begun_.notify_all();
    takeTurns(work);
    std::unique_lock lock(mutex_);
    work_ = nullptr;  // so that threads that wake up later don't begin this work
    done_.wait(lock, [this] { return busy_ == 0; });
  }

private:
  std::mutex mutex_;
  std::condition_variable begun_, done_;
  const std::function<void(int)>* work_ = nullptr;
  int number_ = 0, busy_ = 0, count_ = 0;
  std::atomic<int> next_ = 0;
  bool ending_ = false;
  std::vector<std::jthread> threads_;  // must be the last member, so that the threads end before the other members are destroyed

  void takeTurns(const std::function<void(int)>& work) {
    for (int i = next_++; i < count_; i = next_++) work(i);
  }
  void help() {
    std::unique_lock lock(mutex_);
    for (int last = 0;;) {
      begun_.wait(lock, [&] { return ending_ || (work_ && number_ != last); });
      if (ending_) return;
      last = number_;
      const auto& work = *work_;
      ++busy_;
      lock.unlock();
      takeTurns(work);
      lock.lock();
      if (--busy_ == 0) done_.notify_one();
    }
  }
};

}  // namespace

void inParallel(int count, const std::function<void(int)>& work, bool isQuick) {
  static Helpers helpers;
  static std::atomic<bool> busy = false;  // true while the helpers work on an earlier call
  if (isQuick || count < 2 || busy.exchange(true)) {
    for (int i = 0; i < count; ++i) work(i);
    return;
  }
  helpers.run(count, work);
  busy = false;
}
