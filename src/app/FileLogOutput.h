#pragma once
// Writes the log file of one run, in the folder Log. Uses a thread of its own, so logging never waits for the disk.
#include <condition_variable>
#include <mutex>
#include <thread>
#include <vector>

#include "engine/log.h"

class FileLogOutput {
public:
  ~FileLogOutput() { Close(); }

  void Log(const logs::Entry& entry);  // callable from any thread
  void Close();                        // waits until all entries are written

private:
  std::mutex mLogLock;
  std::condition_variable_any added_;
  std::vector<logs::Entry> mWaitingLogQueue;
  std::jthread mFileLogThread;

  void WriteLog(const std::stop_token& closing);
};
