#pragma once
#include <functional>

// Calls work(0) to work(count - 1), several at a time, and comes back when all are done. Where there is little to do, it
// does so one after the other: waking threads costs more than they bring.
void inParallel(int count, const std::function<void(int)>& work, bool little = false);
