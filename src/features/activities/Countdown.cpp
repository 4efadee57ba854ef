/*
 * Shows a countdown or a fixed text in the same text element. The timer component is created on
 * the first count and reused after that.
 */
#include "features/activities/Countdown.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "ui/UIManager.h"

void Countdown::count(std::int64_t seconds, const Look& look, std::function<void()> ended) {
  if (!time_) time_ = MainManager::UI().createUI<Com_Time>("Com_Time", owner_, &node());
  // An end that has already passed gives a negative number, which counts as 0 seconds.
  seconds = std::max<std::int64_t>(seconds, 0);
  time_->SetOuterText(**this);
  time_->SetPrefixString(look.prefix);
  time_->SetSuffixString(look.suffix);
  time_->SetTime(double(seconds), {.rFunc = std::move(ended), .type = look.type, .showZero = look.showZero, .Fromt = look.words});
  time_->ShowText(seconds);
}

void Countdown::countTo(DateTime end, const Look& look, std::function<void()> ended) {
  // Fractions of a second are dropped: 2.9 seconds left count as 2.
  count((end - UIDataManager::ServerDateTime()).Ticks / ticksPerSecond, look, std::move(ended));
}

void Countdown::say(std::string_view key) {
  // The timer was given this same text to write to, so it is reset before the fixed text is set.
  if (time_) time_->RestTimeState(-1, 0, {});
  (*this)->setText(LanguageManager::GetTextByKey(key));
}
