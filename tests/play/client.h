#pragma once
// Runs the client with a play script, without a display. Each client has its own data folder. By default, it also starts its own
// stand-in servers.
#include <fmt/format.h>
#include <gtest/gtest.h>

#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <string>
#include <thread>

#include "engine/date_time.h"
#include "source_dir.h"

class PlayedClient {
public:
  explicit PlayedClient(const std::string& name)
      : data(std::filesystem::temp_directory_path() / fmt::format("play-{}-{}", name, getpid())), log(data.string() + ".log") {}
  ~PlayedClient() {
    if (failed_) return;  // keeps the data folder and the log, which show why the script failed
    std::filesystem::remove_all(data);
    std::filesystem::remove(log);
  }

  // Runs a play script. Succeeds if the script reaches its end.
  testing::AssertionResult play(const std::filesystem::path& script, const std::string& options = "") const {
    // Contests end and mails arrive at midnight, and contests begin ten minutes later. Many scripts would fail at these times, so
    // this function waits if they are near.
    constexpr int day = 24 * 60 * 60, longestScript = 3 * 60;
    for (const int change : {day, 10 * 60})
      if (const auto left = change - DateTime::Now().Ticks / ticksPerSecond % day; 0 < left && left < longestScript)
        std::this_thread::sleep_for(std::chrono::seconds(left));
    const auto command =
        fmt::format("{} '{}' --headless {} --data '{}' --play '{}' {} >'{}' 2>&1", environment, program("client"), servers,
                    data.string(), (std::filesystem::path(SOURCE_DIR) / "tests/play" / script).string(), options, log.string());
    if (std::system(command.c_str()) == 0) return testing::AssertionSuccess();
    failed_ = true;
    auto failure = testing::AssertionFailure() << command << "\n";
    std::ifstream lines(log);
    for (std::string line; std::getline(lines, line);)
      if (line.starts_with("error") || line.starts_with("exception") || line.contains("Sanitizer") ||
          line.contains("runtime error"))
        failure << line << "\n";
    return failure;
  }

  // Creates the player with whom the scripts in veteran/ begin. `more`: further environment variables for first_road.lua.
  testing::AssertionResult createLord(const std::string& more = "") {
    environment = "LORD_LEVEL=40 " + more;
    return play("road/first_road.lua");
  }

  // Returns the path of a program in the build folder. The environment variable PLAYED can name another build folder, for example
  // of a build with sanitizers.
  static std::string program(const char* name) {
    const char* build = std::getenv("PLAYED");
    return std::filesystem::canonical(build ? std::filesystem::path(build) / name
                                            : std::filesystem::canonical("/proc/self/exe").parent_path() / name);
  }

  const std::filesystem::path data, log;
  std::string servers = "--sandbox";  // command-line options that select the servers
  std::string environment;            // environment variables of the play script: NAME=value

private:
  mutable bool failed_ = false;
};
