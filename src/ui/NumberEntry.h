#pragma once
// A number that the player types key by key. The result lies between `min` and `max`.
#include <string>

class NumberEntry {
public:
  static constexpr char Backspace = '<', Point = '.';

  double min = 0, max = 99;

  void press(char key);                              // a digit, Backspace or Point
  const std::string& text() const { return text_; }  // empty until a key is pressed

private:
  std::string typed_;  // the number typed so far; can be below `min`: if `min` is 10, a player who enters 25 still types 2 first
  std::string text_;

  static std::string plain(double number);
};
