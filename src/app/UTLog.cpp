#include "app/UTLog.h"

#include "app/AppMain.h"
#include "app/FileLogOutput.h"
#include "app/LogUtil.h"
#include "app/MainManager.h"
#include "engine/date_time.h"

UTLog& MainManager::UTLog() { return ::UTLog::Instance(); }

// Creates the log file, unless the program starts in release mode. After a later switch to release mode, the file still receives
// all entries of the engine's log.
UTLog::UTLog() {
  if (silent()) return;
  const auto file = std::make_shared<FileLogOutput>();
  logs::listen([file](const logs::Entry& entry) { file->Log(entry); });
}

UTLog::~UTLog() { logs::listen(nullptr); }

bool UTLog::silent() { return AppMain::mode == AppMode::Release; }

void UTLog::Log(const std::string& info) {
  if (!silent()) logs::write(logs::Kind::Info, info);
}

void UTLog::Warn(const std::string& info) {
  if (!silent()) logs::write(logs::Kind::Warning, info);
}

void UTLog::LogWarning(const std::string& message) {
  if (!silent()) LogUtil::LogWarning(AddTimeString(message));
}

void UTLog::Error(const std::string& info) {
  if (!silent()) logs::write(logs::Kind::Error, info);
}

void UTLog::Assert(bool condition, const std::string& info) {
  if (!condition) logs::write(logs::Kind::Error, info);
}

std::string UTLog::AddTimeString(const std::string& str) {
  const auto now = DateTime::Now();
  return fmt::format("{:04}.{:02}.{:02} {:02}:{:02}:{:02}.{:03}:{}", now.Year(), now.Month(), now.Day(),
                     (now.Hour() + 11) % 12 + 1, now.Minute(), now.Second(), now.Millisecond(), str);
}
