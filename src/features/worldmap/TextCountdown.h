#pragma once
// A countdown that runs in one of a screen's own texts, and gives it back when there is nothing to count.
#include "ui/Com_Time.h"

class TextCountdown {
public:
  TextCountdown(UIBase& owner, const Text& text) : owner_(owner), text_(text) {}

  void start(std::int64_t seconds, CountOptions options = {});
  void stop(std::string_view key);  // shows this text instead

  static std::int64_t secondsUntil(DateTime end);  // whole ones, by the server's clock

private:
  UIBase& owner_;
  const Text& text_;
  Ref<Com_Time> _time;
};
