#pragma once
// Gives each test a new engine, an open scene and its own data folder.
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/frame_budget.h"

// While it exists, no file can be written into the data folder, as if the storage were full.
struct FullStorage {
  const std::filesystem::path folder = files::folder(), away = folder.string() + ".away";

  FullStorage() { std::filesystem::rename(folder, away), std::ofstream(folder).close(); }
  ~FullStorage() { std::filesystem::remove(folder), std::filesystem::rename(away, folder); }
};

class WithEngine : public testing::Test {
protected:
  WithEngine() : scene((restartEngine(), files::useFolder(folder), engine().openScene("test"))) {
    frameBudgetLeft = std::chrono::hours(1);  // an earlier test's window may have changed this value
  }
  ~WithEngine() override {
    restartEngine();  // the old engine saves its files before the folder is deleted
    std::filesystem::remove_all(folder);
  }

  static void frames(int count, double seconds = 1.0 / 30) {
    for (int i = 0; i < count; ++i) engine().step(seconds);
  }

  const std::filesystem::path folder = std::filesystem::temp_directory_path() / ("client-test-" + std::to_string(getpid()));
  Node& scene;
};
