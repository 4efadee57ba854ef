#include "app/LogUtil.h"

#include <array>
#include <atomic>

#include "app/AppMain.h"
#include "engine/log.h"

namespace {

using enum LogUtil::E_LogLevel;

std::atomic _logLevel = Info;

void write(LogUtil::E_LogLevel level, logs::Kind kind, const std::string& message) {
  if (_logLevel.load() >= level) logs::write(kind, message + "\n\n" + logs::stack());
}

}  // namespace

void LogUtil::SetLogLevel(E_LogLevel level) {
  const auto mode = AppMain::mode.load();
  _logLevel = mode == AppMode::Release ? Error : mode == AppMode::Developing ? Info : level;
  constexpr std::array names{"None", "Exception", "Error", "Warning", "Info"};
  logs::info("设置_logLevel = {}", names[std::size_t(_logLevel.load())]);
}

void LogUtil::Log(const std::string& message) { write(Info, logs::Kind::Info, message); }
void LogUtil::LogWarning(const std::string& message) { write(Warning, logs::Kind::Warning, message); }
void LogUtil::LogError(const std::string& message) { write(Error, logs::Kind::Error, message); }
void LogUtil::LogException(const std::exception& exption) { write(Exception, logs::Kind::Exception, exption.what()); }
