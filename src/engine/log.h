#pragma once
// The engine's log: always on, from any thread. What the game writes, and when, is the game's own business.
#include <fmt/core.h>

#include <exception>
#include <functional>
#include <string>
#include <string_view>

namespace logs {

enum class Kind { Info, Warning, Assert, Error, Exception };

struct Entry {
  Kind kind;
  std::string text;
  std::string where;  // the stack of an error, innermost first; empty for the rest
};

void write(Kind kind, std::string text);

template <class... Args>
void info(fmt::format_string<Args...> format, Args&&... args) {
  write(Kind::Info, fmt::format(format, std::forward<Args>(args)...));
}
template <class... Args>
void warning(fmt::format_string<Args...> format, Args&&... args) {
  write(Kind::Warning, fmt::format(format, std::forward<Args>(args)...));
}
template <class... Args>
void error(fmt::format_string<Args...> format, Args&&... args) {
  write(Kind::Error, fmt::format(format, std::forward<Args>(args)...));
}

std::string stack();  // of the caller, innermost first

// Failures of content (a missing row, sprite, layout) are told once a run, by name.
void once(Kind kind, const std::string& text);

// Every entry, on the thread that wrote it. An empty function takes the listener away.
void listen(std::function<void(const Entry&)> listener);
// The entries of other threads wait for the main thread's next frame, which hands them on with its own.
void listenOnMainThread(std::function<void(const Entry&)> listener);
void handOverToMainThread();

}  // namespace logs

// Runs a callback of somebody else's: an error in it is logged with what ran, and whoever called goes on.
template <class Call>
bool guarded(std::string_view what, Call&& call) {
  try {
    call();
    return true;
  } catch (const std::exception& error) {
    logs::write(logs::Kind::Exception, fmt::format("{}: {}", what, error.what()));
    return false;
  }
}

// The one way to leave a body for later: warns once a run, and answers what the caller can go on with.
void notBuilt(const char* operation);
template <class T>
T notBuilt(const char* operation, T answer) {
  notBuilt(operation);
  return answer;
}
