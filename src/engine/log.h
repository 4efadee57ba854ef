#pragma once
// The engine's log. Any thread can write to it.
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
  std::string where;  // call stack, innermost function first; empty for infos and warnings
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

std::string stack();  // call stack of the caller, innermost function first

// Logs a text only once per run of the program. Use it for faults in content, such as a missing row, sprite or layout.
void once(Kind kind, const std::string& text);

// Calls `listener` for each new entry, on the thread that wrote it. Replaces the previous listener; an empty function removes it.
void listen(std::function<void(const Entry&)> listener);
// Like listen(), but calls `listener` on the main thread, at the beginning of the next frame.
void listenOnMainThread(std::function<void(const Entry&)> listener);
void handOverToMainThread();

}  // namespace logs

// Runs a callback. If the callback throws, logs the exception and returns false. `what` describes the callback in the log.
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

// Logs that a feature is missing. Logs only once for each feature.
void notBuilt(const char* operation);
template <class T>
T notBuilt(const char* operation, T answer) {
  notBuilt(operation);
  return answer;
}
