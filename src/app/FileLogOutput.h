#pragma once
// The log file of one run, in the folder Log. A thread of its own writes it: whoever logs never waits for the disk.
#include <condition_variable>
#include <mutex>
#include <thread>
#include <vector>

#include "engine/log.h"

class FileLogOutput {
public:
  ~FileLogOutput() { Close(); }

  void Log(const logs::Entry& entry);  // from any thread
  void Close();                        // once all that was told is written

private:
  std::mutex mLogLock;
  std::condition_variable_any told_;
  std::vector<logs::Entry> mWaitingLogQueue;
  std::jthread mFileLogThread;

  void WriteLog(const std::stop_token& closing);
};
