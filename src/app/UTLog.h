#pragma once
// The game's log, callable from any thread. In release mode it only reports failed assertions. The engine's log (engine/log.h)
// is always on: use it for failures that a player's report should contain.
#include <fmt/core.h>

#include <string>

#include "app/Singleton.h"
#include "engine/log.h"

// Scripts can't replace these functions, because scripts only run on the main thread.
class UTLog : public Singleton<UTLog> {
  friend Singleton;
  UTLog();

public:
  static void Log(const std::string& info);
  static void Warn(const std::string& info);
  static void LogWarning(const std::string& message);  // adds the time and a stack trace
  static void Error(const std::string& info);
  static void Assert(bool condition, const std::string& info);  // logs if the condition is false, in every mode

  // Placeholders are only formatted if the log is on: Log("{} of {}", part, all)
  template <class First, class... Rest>
  static void Log(fmt::format_string<First, Rest...> info, First&& first, Rest&&... rest) {
    if (!silent()) Log(fmt::format(info, std::forward<First>(first), std::forward<Rest>(rest)...));
  }
  template <class First, class... Rest>
  static void Warn(fmt::format_string<First, Rest...> info, First&& first, Rest&&... rest) {
    if (!silent()) Warn(fmt::format(info, std::forward<First>(first), std::forward<Rest>(rest)...));
  }
  template <class First, class... Rest>
  static void Error(fmt::format_string<First, Rest...> info, First&& first, Rest&&... rest) {
    if (!silent()) Error(fmt::format(info, std::forward<First>(first), std::forward<Rest>(rest)...));
  }

  static std::string AddTimeString(const std::string& str);

  ~UTLog() override;  // ends writing to the file

private:
  static bool silent();
};
