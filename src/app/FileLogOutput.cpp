#include "app/FileLogOutput.h"

#include <cstdio>
#include <fstream>
#include <utility>

#include "engine/date_time.h"
#include "engine/files.h"

void FileLogOutput::Log(const logs::Entry& entry) {
  {
    const std::lock_guard lock(mLogLock);
    mWaitingLogQueue.push_back(entry);
    if (!mFileLogThread.joinable()) mFileLogThread = std::jthread([this](const std::stop_token& closing) { WriteLog(closing); });
  }
  added_.notify_one();
}

void FileLogOutput::Close() {
  std::jthread writer;
  {
    const std::lock_guard lock(mLogLock);
    writer = std::move(mFileLogThread);
  }
}

// This function must not log anything, because the new entries would be passed to it again.
void FileLogOutput::WriteLog(const std::stop_token& closing) {
  const auto begun = DateTime::Now();
  const auto name = fmt::format("Log/Q{:04}{:02}{:02}{:02}{:02}{:02}.txt", begun.Year(), begun.Month(), begun.Day(), begun.Hour(),
                                begun.Minute(), begun.Second());
  std::ofstream file;
  try {
    files::createFolder("Log");
    file.open(files::at(name), std::ios::trunc);
  } catch (const std::exception& error) {
    std::fprintf(stderr, "warning: this run has no log file: %s\n", error.what());
  }

  const std::string line(117, '-');
  std::unique_lock lock(mLogLock);
  while (added_.wait(lock, closing, [this] { return !mWaitingLogQueue.empty(); })) {
    const auto entries = std::exchange(mWaitingLogQueue, {});
    lock.unlock();
    const auto now = DateTime::Now();
    const auto time = fmt::format("{:04}-{:02}-{:02} {:02}:{:02}:{:02}", now.Year(), now.Month(), now.Day(), now.Hour(),
                                  now.Minute(), now.Second());
    for (const auto& [kind, text, where] : entries)
      if (kind >= logs::Kind::Error) file << line << '\n' << time << '\t' << text << "\n\n" << where << '\n' << line << '\n';
      else file << time << '\t' << text << '\n';
    file.flush();
    lock.lock();
  }
}
