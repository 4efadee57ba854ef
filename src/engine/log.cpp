/*
 * Writes each entry to stderr and passes it to up to two listeners. One is called directly on the
 * writing thread; the other gets its entries from a queue that handOverToMainThread() empties. One
 * mutex guards the listeners, the queue and the texts already written by once().
 */
#include "engine/log.h"

#include <execinfo.h>

#include <array>
#include <cstdio>
#include <cstdlib>
#include <mutex>
#include <unordered_set>
#include <vector>

#include "engine/owned.h"

namespace logs {

namespace {

struct State {
  std::mutex lock;
  std::function<void(const Entry&)> listener, mainListener;
  std::vector<Entry> waiting;
  std::unordered_set<std::string> writtenOnce;
};

State& state() {
  static State& all = *new State;  // never destroyed, because the engine still logs while the program ends
  return all;
}

constexpr std::array names{"info", "warning", "assert", "error", "exception"};

}  // namespace

std::string stack() {
  std::string text;
#if !defined(__ANDROID__) || __ANDROID_API__ >= 33  // Android has backtrace() since version 13
  std::array<void*, 24> frames{};
  const int count = backtrace(frames.data(), int(frames.size()));
  const Owned<char*, std::free> lines(backtrace_symbols(frames.data(), count));
  // Starts at 1 to leave out stack() itself. `lines` is null if the system couldn't allocate the
  // names.
  for (int i = 1; lines && i < count; ++i) text += std::string(lines.get()[i]) + "\n";
#endif
  return text;
}

void write(Kind kind, std::string text) {
  // The comparison relies on the order of Kind: Assert and the kinds after it get a call stack.
  Entry entry{kind, std::move(text), kind >= Kind::Assert ? stack() : ""};
  std::fprintf(stderr, "%s: %s\n", names[std::size_t(kind)], entry.text.c_str());

  // The listener is copied and called after the lock is released, because a listener that logs
  // would otherwise lock the same mutex twice.
  std::function<void(const Entry&)> listener;
  {
    const std::lock_guard lock(state().lock);
    listener = state().listener;
    // Without a main-thread listener nothing is queued, or the queue would grow without end.
    if (state().mainListener) state().waiting.push_back(entry);
  }
  if (listener) listener(entry);
}

void once(Kind kind, const std::string& text) {
  {
    const std::lock_guard lock(state().lock);
    if (!state().writtenOnce.insert(text).second) return;
  }
  write(kind, text);
}

void listen(std::function<void(const Entry&)> listener) {
  const std::lock_guard lock(state().lock);
  state().listener = std::move(listener);
}

void listenOnMainThread(std::function<void(const Entry&)> listener) {
  const std::lock_guard lock(state().lock);
  state().mainListener = std::move(listener);
  // Entries queued for the previous listener are dropped. This also ensures that a filled queue
  // has a listener, which handOverToMainThread() relies on when it calls it.
  state().waiting.clear();
}

void handOverToMainThread() {
  std::vector<Entry> entries;
  std::function<void(const Entry&)> listener;
  {
    const std::lock_guard lock(state().lock);
    if (state().waiting.empty()) return;
    entries.swap(state().waiting);
    listener = state().mainListener;
  }
  for (const auto& entry : entries) listener(entry);
}

}  // namespace logs

void notBuilt(const char* operation) { logs::once(logs::Kind::Warning, std::string("not built yet: ") + operation); }
