#pragma once
// Shows the engine in a window, or draws it in memory where there is no display.
#include <filesystem>
#include <functional>
#include <glm/vec2.hpp>
#include <memory>
#include <string>

class Window {
public:
  struct Settings {
    std::string title = "client";
    glm::ivec2 size{1280, 720};
    bool headless = false;
  };
  explicit Window(const Settings& settings);
  ~Window();

  static constexpr double frameSeconds = 1.0 / 30;

  // Until the engine stops running; `frames` above 0: at most so many. Without a display frames don't wait for the clock.
  void run(int frames = 0, const std::function<void()>& eachFrame = {});
  void frame();  // takes the window's events, steps the engine and draws what has changed

  bool screenshot(const std::filesystem::path& png);  // false, and logged, if it can't be written

private:
  struct State;
  std::unique_ptr<State> state_;
};
