#pragma once
// A part of a screen with its own state, in a file of its own. The controls are the screen's, from its layout.
template <class Screen>
class ScreenPart {
public:
  explicit ScreenPart(Screen& screen) : screen(screen) {}
  virtual ~ScreenPart() = default;
  ScreenPart(const ScreenPart&) = delete;
  ScreenPart& operator=(const ScreenPart&) = delete;

  virtual void load() {}  // the controls are there: taps, subscriptions, what never changes

protected:
  Screen& screen;
};
