#pragma once
// Runs the game in a window. Without a display (--headless), frames are only drawn in memory.
#include <filesystem>
#include <functional>
#include <glm/vec2.hpp>
#include <memory>
#include <optional>
#include <string>

#include "engine/signal.h"

class Window {
public:
  struct Settings {
    std::string title = "三国";
    glm::ivec2 size{1280, 720};
    bool headless = false;
    enum class Draw { Gpu, Memory };  // with the GPU, or with the processor
    std::optional<Draw> draw;         // empty: with the GPU if there is one
    bool paced = true;                // true: the game runs in real time; false: it runs faster (see `fastest` below)
  };
  explicit Window(const Settings& settings);
  ~Window();

  static constexpr double frameSeconds = 1.0 / 30;
  // The game's highest speed, relative to real time. A higher speed would cause timeouts, because servers answer in real time.
  static constexpr double fastest = 5;

  void run(int frames = 0);      // runs until the engine stops; if `frames` is above 0, at most this number of frames
  void frame();                  // processes input, updates the game and shows the frame
  Signal<double> frameMeasured;  // called after each frame with its duration in seconds, without the pause between frames

  bool screenshot(const std::filesystem::path& png);  // saves the current frame; if this fails, logs an error and returns false

private:
  struct State;
  std::unique_ptr<State> state_;
};
