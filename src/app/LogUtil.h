#pragma once
// Entries with the calls that led to them, as far as a level lets them through.
#include <exception>
#include <string>

class LogUtil {
public:
  enum class E_LogLevel { None, Exception, Error, Warning, Info };

  static void SetLogLevel(E_LogLevel level);  // in release mode never above Error, while developing always Info

  static void Log(const std::string& message);
  static void LogWarning(const std::string& message);
  static void LogError(const std::string& message);
  static void LogException(const std::exception& exption);
};
