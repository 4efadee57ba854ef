#pragma once
// A text control that can also show a countdown.
#include "engine/date_time.h"
#include "ui/Com_Time.h"

class Countdown : public Text {
public:
  struct Look {
    std::string_view prefix = {}, suffix = {};  // keys of translated texts before and after the time
    TimeState type = TimeState::DD_HH_MM_SS;
    bool showZero = true, words = true;
  };

  Countdown(UIBase* owner, std::string_view path) : Text(owner, path), owner_(*owner) {}

  void start(std::int64_t seconds, CountOptions options = {});
  void count(std::int64_t seconds, const Look& look, std::function<void()> ended = {});
  void countTo(DateTime end, const Look& look, std::function<void()> ended = {});  // `end` is server time
  using Text::say;
  void say(std::string_view key);  // shows a text; a running countdown stops, and its callback doesn't run

private:
  UIBase& owner_;
  Ref<Com_Time> time_;

  Com_Time& time();
};
