#pragma once
// A part of a screen with its own state, in a file of its own. The controls are the screen's, from its layout.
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

  virtual void load() {}  // the controls are there: taps, subscriptions, what never changes

protected:
  Screen& screen;

private:  // scripts/hooks.py leaves out templates
  static constexpr const char* scriptNames[]{"screen"};
  UIBase& scriptScreen() const { return screen; }
};
