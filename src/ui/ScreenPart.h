#pragma once
// Base class for a part of a large screen, so that the screen's code can be split into several classes. The controls of all parts
// are in the screen's layout.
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

  virtual void load() {}  // called when the controls exist; subclasses bind taps and events here

protected:
  Screen& screen;

private:
  // Lets scripts use `screen`. For other classes, scripts/hooks.py generates such code, but it can't handle templates.
  static constexpr const char* scriptNames[]{"screen"};
  UIBase& scriptScreen() const { return screen; }
};
