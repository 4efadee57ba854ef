/*
 * Checks which log entries reach the log file and which reach a listener, depending on the mode of
 * the app and the chosen level. Listeners get entries when handOverToMainThread is called, so the
 * tests call it before they look at the result. The file is read after the log has been released.
 */
#include <fstream>

#include "app/AppMain.h"
#include "app/LogUtil.h"
#include "app/UTLog.h"
#include "app_fixture.h"

namespace {

class Log : public WithApp {
protected:
  // Releases the log before reading, so that the file is complete. To write to a file again, a
  // test has to call Instance() first. If there is no folder, the error code keeps the iterator
  // from throwing, and the result is empty.
  std::string written() {
    UTLog::Release();
    std::string all;
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator(folder / "Log", none))
      all.append(std::istreambuf_iterator<char>(std::ifstream(file.path()).rdbuf()), {});
    return all;
  }
};

TEST_F(Log, WritesEachEntryToTheFileOnce) {
  UTLog::Instance();
  UTLog::Log("from {}", "here");
  std::thread([] { UTLog::Error("from a thread"); }).join();
  const auto text = written();
  const auto at = text.find("\tfrom a thread\n\n");
  EXPECT_NE(text.find("\tfrom here\n"), text.npos);
  ASSERT_NE(at, text.npos);
  // Searches behind the start of the first find, so a second copy of the entry would be noticed.
  EXPECT_EQ(text.find("from a thread", at + 5), text.npos);
  EXPECT_NE(text.find(std::string(117, '-')), text.npos);
}

TEST_F(Log, IsSilentInReleaseModeExceptForAssertions) {
  UTLog::Instance();
  AppMain::mode = AppMode::Release;  // as in the game, the mode is set after the log is created
  int entries = 0;
  logs::listenOnMainThread([&](const logs::Entry&) { ++entries; });
  UTLog::Log("a");
  UTLog::Error("b");
  UTLog::LogWarning("c");
  UTLog::Assert(true, "d");
  logs::handOverToMainThread();
  EXPECT_EQ(entries, 0);
  UTLog::Assert(false, "e");
  logs::handOverToMainThread();
  EXPECT_EQ(entries, 1);
  // The listener refers to a local variable, so it must be gone before the test returns.
  logs::listenOnMainThread(nullptr);
  const auto text = written();
  EXPECT_NE(text.find("\te\n"), text.npos);
  UTLog::Instance();  // a program that starts in release mode has no log file
  UTLog::Assert(false, "f");
  EXPECT_EQ(written(), text);
}

TEST_F(Log, TheModeLimitsTheLevel) {
  std::vector<std::string> texts;
  logs::listenOnMainThread([&](const logs::Entry& entry) { texts.push_back(entry.text.substr(0, entry.text.find('\n'))); });
  const auto heard = [&](AppMode mode, LogUtil::E_LogLevel level) {
    AppMain::mode = mode;
    LogUtil::SetLogLevel(level);
    // Delivers what is still waiting before the list is cleared. Otherwise older entries would be
    // counted among the three below.
    logs::handOverToMainThread();
    texts.clear();
    LogUtil::Log("info");
    LogUtil::LogWarning("warning");
    LogUtil::LogError("error");
    logs::handOverToMainThread();
    return texts;
  };
  using enum LogUtil::E_LogLevel;
  // In release mode only errors pass, although the level Info would allow more. While developing,
  // even the level None holds nothing back.
  EXPECT_EQ(heard(AppMode::Release, Info), (std::vector<std::string>{"error"}));
  EXPECT_EQ(heard(AppMode::QA, Warning), (std::vector<std::string>{"warning", "error"}));
  EXPECT_EQ(heard(AppMode::Developing, None), (std::vector<std::string>{"info", "warning", "error"}));
  logs::listenOnMainThread(nullptr);
}

}  // namespace
