#pragma once
// A number that the player enters key by key. Values outside the limits are corrected.
#include <string>

class NumberEntry {
public:
  static constexpr char Backspace = '<', Point = '.';

  double min = 0, max = 99;

  void press(char key);                              // a digit, Backspace or Point
  const std::string& text() const { return text_; }  // empty until a key is pressed

private:
  std::string typed_;  // may be below the minimum while the player types: 25 begins with 2
  std::string text_;

  static std::string plain(double number);
};
