#pragma once
// The game's log. Any thread can write to it. In release mode, only failed assertions are logged. To log errors in release mode,
// too, use engine/log.h.
#include <fmt/core.h>

#include <string>

#include "app/Singleton.h"
#include "engine/log.h"

// If a script replaces one of these functions (a hotfix), only calls from the main thread use the new version, because scripts
// don't run on other threads.
class UTLog : public Singleton<UTLog> {
  friend Singleton;
  UTLog();

public:
  static void Log(const std::string& info);
  static void Warn(const std::string& info);
  static void LogWarning(const std::string& message);  // adds the time and a stack trace
  static void Error(const std::string& info);
  static void Assert(bool condition, const std::string& info);  // logs `info` if the condition is false, also in release mode

  // The following functions also format the text: Log("{} of {}", part, all). They do nothing in release mode.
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

  ~UTLog() override;  // stops writing to the log file

private:
  static bool silent();
};
