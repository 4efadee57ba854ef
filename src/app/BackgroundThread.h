#pragma once
// Processes items on a background thread, one after another. In each frame, the main thread receives a limited number of results.
// When the component is destroyed, it waits for the current item and drops the others. The game doesn't use this class yet.
#include <algorithm>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <utility>

#include "engine/log.h"
#include "engine/node.h"

template <class T>
class BackgroundThread : public Behaviour {
public:
  int ItemsAmountToProcessAtForground = 1;  // maximum number of results received per frame; 0: no limit

  void EnqueueItem(T item) {
    {
      const std::lock_guard lock(lock_);
      _inQueue.push_back(std::move(item));
    }
    enqueued_.notify_one();
  }
  void ClearInputQueue() {
    const std::lock_guard lock(lock_);
    _inQueue.clear();
  }

protected:
  virtual T OnWorkerTickInBackground(T item) = 0;  // runs on the background thread, so it may only use the item
  virtual void OnResultFromWorker(T result) = 0;

  void onStart() override {
    _thread = std::jthread([this](const std::stop_token& ending) { work(ending); });
  }
  void onDestroy() override { _thread = {}; }

  void onUpdate() override {
    std::deque<T> results;
    {
      const std::lock_guard lock(lock_);
      const auto most = ItemsAmountToProcessAtForground < 1 ? _outQueue.size() : std::size_t(ItemsAmountToProcessAtForground);
      for (auto count = std::min(most, _outQueue.size()); count > 0; --count) {
        results.push_back(std::move(_outQueue.front()));
        _outQueue.pop_front();
      }
    }
    for (auto& result : results) OnResultFromWorker(std::move(result));
  }

private:
  std::mutex lock_;
  std::condition_variable_any enqueued_;
  std::deque<T> _inQueue, _outQueue;
  std::jthread _thread;

  void work(const std::stop_token& ending) {
    std::unique_lock lock(lock_);
    while (enqueued_.wait(lock, ending, [this] { return !_inQueue.empty(); }) && !ending.stop_requested()) {
      T item = std::move(_inQueue.front());
      _inQueue.pop_front();
      lock.unlock();
      std::deque<T> result;
      guarded("a job on a background thread", [&] { result.push_back(OnWorkerTickInBackground(std::move(item))); });
      lock.lock();
      if (!result.empty()) _outQueue.push_back(std::move(result.front()));
    }
  }
};
