#pragma once
// A fresh engine with an open scene for each test.
#include <gtest/gtest.h>

#include "engine/engine.h"

class WithEngine : public testing::Test {
protected:
  WithEngine() : scene((restartEngine(), engine().openScene("test"))) {}

  static void frames(int count, double seconds = 1.0 / 30) {
    for (int i = 0; i < count; ++i) engine().step(seconds);
  }

  Node& scene;
};
