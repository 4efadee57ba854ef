#pragma once
// Log entries with a stack trace, filtered by level.
#include <exception>
#include <string>

class LogUtil {
public:
  enum class E_LogLevel { None, Exception, Error, Warning, Info };

  static void SetLogLevel(E_LogLevel level);  // sets Error in release mode, and Info in developing mode, whatever `level` is

  static void Log(const std::string& message);
  static void LogWarning(const std::string& message);
  static void LogError(const std::string& message);
  static void LogException(const std::exception& exption);
};
