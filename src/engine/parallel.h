#pragma once
#include <algorithm>
#include <atomic>
#include <thread>
#include <vector>

// Calls work(0) to work(count - 1), several at a time, and comes back when all are done. Where there is little to do, it
// does so one after the other: threads cost more than they bring.
template <class Work>
void inParallel(int count, const Work& work, bool little = false) {
  std::atomic<int> next = 0;
  const auto takeTurns = [&] {
    for (int i = next++; i < count; i = next++) work(i);
  };
  const int helpers = little ? 0 : std::min({count, 4, int(std::thread::hardware_concurrency())}) - 1;
  std::vector<std::jthread> threads;  // joined at the end
  for (int i = 0; i < helpers; ++i) threads.emplace_back(takeTurns);
  takeTurns();
}
