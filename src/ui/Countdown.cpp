/*
 * Leaves the counting to a Com_Time, which time() creates on first use and then reuses; count()
 * and countTo() end in start().
 */
#include "ui/Countdown.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "ui/UIManager.h"

Com_Time& Countdown::time() {
  if (!time_) time_ = MainManager::UI().createUI<Com_Time>(owner_, node());
  time_->SetOuterText(**this);
  return *time_;
}

void Countdown::start(std::int64_t seconds, CountOptions options) {
  // An end that has already passed gives negative seconds, which count as 0.
  seconds = std::max<std::int64_t>(seconds, 0);
  time().SetTime(double(seconds), std::move(options));
  time_->ShowText(seconds);
}

void Countdown::count(std::int64_t seconds, const Look& look, std::function<void()> ended) {
  time().SetPrefixString(look.prefix);
  time_->SetSuffixString(look.suffix);
  start(seconds, {.rFunc = std::move(ended), .type = look.type, .showZero = look.showZero, .Fromt = look.words});
}

void Countdown::countTo(DateTime end, const Look& look, std::function<void()> ended) {
  count(UIDataManager::secondsUntil(end), look, std::move(ended));
}

void Countdown::say(std::string_view key) {
  // Stops the old count with an empty callback, so that it can't overwrite the new text.
  if (time_) time_->RestTimeState(-1, 0, {});
  (*this)->setText(LanguageManager::GetTextByKey(key));
}
