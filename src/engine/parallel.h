#pragma once
#include <functional>

// Calls work(0) to work(count - 1) on several threads, and returns when all calls are done. With `little`, all calls run on this
// thread, because waking other threads would take longer than the work.
void inParallel(int count, const std::function<void(int)>& work, bool little = false);
