#pragma once
// Base class for a part of a large screen, with its own state and file. Its controls belong to the screen's layout.
#include "engine/script/classes.h"

class UIBase;

template <class Screen>
class ScreenPart {
public:
  explicit ScreenPart(Screen& screen) : screen(screen) {
    (void)script::Members<ScreenPart, scriptNames, &ScreenPart::scriptScreen>::known;
  }
  virtual ~ScreenPart() = default;
  ScreenPart(const ScreenPart&) = delete;
  ScreenPart& operator=(const ScreenPart&) = delete;

  virtual void load() {}  // runs when the controls exist: bind taps and events here

protected:
  Screen& screen;

private:  // registers `screen` for scripts here, because scripts/hooks.py skips templates
  static constexpr const char* scriptNames[]{"screen"};
  UIBase& scriptScreen() const { return screen; }
};
