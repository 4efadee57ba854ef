#pragma once
// A fresh engine with an open scene and a data folder of its own for each test.
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/frame_budget.h"

class WithEngine : public testing::Test {
protected:
  WithEngine() : scene((restartEngine(), files::useFolder(folder), engine().openScene("test"))) {
    frameBudgetLeft = std::chrono::hours(1);  // whatever a test before this one has drawn
  }
  ~WithEngine() override {
    restartEngine();  // what the old one saves at its end goes with the folder
    std::filesystem::remove_all(folder);
  }

  static void frames(int count, double seconds = 1.0 / 30) {
    for (int i = 0; i < count; ++i) engine().step(seconds);
  }

  const std::filesystem::path folder = std::filesystem::temp_directory_path() / ("client-test-" + std::to_string(getpid()));
  Node& scene;
};
