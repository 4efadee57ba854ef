#pragma once
// Runs tasks on background threads. Tasks start in the order in which begin() was called. The threads are reused, because
// starting a thread takes half a millisecond.
#include <condition_variable>
#include <deque>
#include <functional>
#include <future>
#include <memory>
#include <mutex>
#include <thread>
#include <utility>
#include <vector>

class Workers {
public:
  explicit Workers(int threads);
  ~Workers();  // drops tasks that haven't started, and waits for running ones

  template <class Work>
  auto begin(Work work) {
    const auto task = std::make_shared<std::packaged_task<std::invoke_result_t<Work>()>>(std::move(work));
    add([task] { (*task)(); });
    return task->get_future();
  }

private:
  std::mutex mutex_;
  std::condition_variable added_;
  std::deque<std::function<void()>> tasks_;
  bool ending_ = false;
  std::vector<std::jthread> threads_;  // must be the last member: the threads use the other members until they end

  void add(std::function<void()> task);
  void work();
};
