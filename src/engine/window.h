#pragma once
// Shows the engine in a window, or draws it in memory if the program runs without a display (--headless).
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
    bool paced = true;  // runs in real time; otherwise up to `fastest` times as fast
  };
  explicit Window(const Settings& settings);
  ~Window();

  static constexpr double frameSeconds = 1.0 / 30;
  static constexpr double fastest = 5;  // limited, because servers and loading run in real time and would seem to hang

  void run(int frames = 0);  // runs until the engine stops, or for this number of frames if it is above 0
  void frame();              // processes input, steps the engine and shows the frame
  Signal<double> worked;     // called after each frame with the seconds that the frame's work took

  bool screenshot(const std::filesystem::path& png);  // saves the last frame; logs a failure

private:
  struct State;
  std::unique_ptr<State> state_;
};
