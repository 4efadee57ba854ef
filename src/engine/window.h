#pragma once
// Shows the engine in a window, or draws it in memory where there is no display.
#include <filesystem>
#include <functional>
#include <glm/vec2.hpp>
#include <memory>
#include <string>

#include "engine/signal.h"

class Window {
public:
  struct Settings {
    std::string title = "三国";
    glm::ivec2 size{1280, 720};
    bool headless = false;
    bool paced = true;  // frames wait for the clock; without it time runs up to `fastest` times as fast
  };
  explicit Window(const Settings& settings);
  ~Window();

  static constexpr double frameSeconds = 1.0 / 30;
  static constexpr double fastest = 5;  // servers and loading keep the real time, and must not seem to hang

  void run(int frames = 0);  // until the engine stops running; above 0: at most so many frames
  void frame();              // takes what the player did, steps the engine and shows it
  Signal<double> worked;     // after each frame: the seconds that it took, without the wait for the clock

  bool screenshot(const std::filesystem::path& png);  // of the last frame; a failure is logged

private:
  struct State;
  std::unique_ptr<State> state_;
};
