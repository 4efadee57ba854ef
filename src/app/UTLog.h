#pragma once
// What the game says while it runs, from any thread. In release mode only failed assertions are told. The engine's own log
// (engine/log.h) is always on: failures that a player's report should show go there.
#include <fmt/core.h>

#include <string>

#include "app/Singleton.h"
#include "engine/log.h"

// Scripts can't take the place of these: they run on the main thread only.
class UTLog : public Singleton<UTLog> {
  friend Singleton;
  UTLog();

public:
  static void Log(const std::string& info);
  static void Warn(const std::string& info);
  static void LogWarning(const std::string& message);  // with the time and the calls that led here
  static void Error(const std::string& info);
  static void Assert(bool condition, const std::string& info);  // tells if it is false, in every mode

  // With placeholders, which cost nothing while the log is silent: Log("{} of {}", part, all)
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

  ~UTLog() override;  // from here on nothing is written to the file any more

private:
  static bool silent();
};
