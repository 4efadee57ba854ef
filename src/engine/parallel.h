#pragma once
#include <functional>

// Calls work(0) to work(count - 1) on several threads, and returns when all calls are done. Set `isQuick` to true if the work
// takes less time than waking other threads. Then all calls run on this thread.
void inParallel(int count, const std::function<void(int)>& work, bool isQuick = false);
