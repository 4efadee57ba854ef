/*
 * Each thread waits for a task in the shared queue, takes the first one and runs it with the mutex
 * released.
 */
#include "engine/workers.h"

Workers::Workers(int threads) {
  for (int i = 0; i < threads; ++i) threads_.emplace_back([this] { work(); });
}

Workers::~Workers() {
  // Released at the end of the body, before threads_ joins: the threads need the mutex to wake up.
  const std::lock_guard lock(mutex_);
  ending_ = true;
  added_.notify_all();
}

void Workers::add(std::function<void()> task) {
  const std::lock_guard lock(mutex_);
  tasks_.push_back(std::move(task));
  added_.notify_one();
}

void Workers::work() {
  for (std::unique_lock lock(mutex_);;) {
    added_.wait(lock, [this] { return ending_ || !tasks_.empty(); });
    if (ending_) return;
    const auto task = std::move(tasks_.front());
    tasks_.pop_front();
    lock.unlock();
    task();
    lock.lock();
  }
}
