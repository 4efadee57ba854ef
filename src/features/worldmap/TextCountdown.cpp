/*
 * Lends a text to a Com_Time, which the first start creates and later starts reuse; stop ends the
 * count and then writes a fixed text.
 */
#include "features/worldmap/TextCountdown.h"

#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "ui/UIManager.h"

void TextCountdown::start(std::int64_t seconds, CountOptions options) {
  if (!_time) {
    _time = MainManager::UI().createUI<Com_Time>("Com_Time", owner_, &text_.node());
    _time->SetOuterText(*text_);
  }
  _time->SetTime(double(seconds), std::move(options));
  _time->ShowText(seconds);
}

void TextCountdown::stop(std::string_view key) {
  if (_time) {
    _time->SetTime(0);
    _time->FastTimeEnd();
  }
  text_->setText(LanguageManager::GetTextByKey(key));
}

// Drops the fraction: 2.9 seconds give 2. A past end gives 0 or less.
std::int64_t TextCountdown::secondsUntil(DateTime end) { return (end - UIDataManager::ServerDateTime()).Ticks / ticksPerSecond; }
