/*
 * Reads the clock and converts between calendar dates and ticks. Both Now() and UtcNow() start
 * from utcTicks(), so a replaced clock changes them alike. Calendar values are found by counting
 * whole days from firstDay.
 */
#include "engine/date_time.h"

#include <chrono>
#include <ctime>

namespace {

using namespace std::chrono;

std::function<std::int64_t()> replacedClock;

std::int64_t utcTicks() {
  if (replacedClock) return DateTime::unixEpochTicks + replacedClock() * ticksPerMillisecond;
  return DateTime::unixEpochTicks + duration_cast<nanoseconds>(system_clock::now().time_since_epoch()).count() / 100;
}

// Returns the offset of the device's time zone. Caches it for a minute, because each new DateTime() needs it.
std::int64_t zoneOffsetTicks(std::int64_t utc) {
  // Each thread has its own cache, so no lock is needed. The key is the UTC minute: a change to
  // summer time shows when the next minute begins.
  thread_local std::int64_t minute = -1, offset = 0;
  if (const auto now = utc / ticksPerMinute; now != minute) {
    const std::time_t seconds = (utc - DateTime::unixEpochTicks) / ticksPerSecond;
    std::tm local{};
    localtime_r(&seconds, &local);
    minute = now;
    offset = local.tm_gmtoff * ticksPerSecond;
  }
  return offset;
}

constexpr sys_days firstDay{year{1} / 1 / 1};

}  // namespace

// The month must be from 1 to 12. Days past its end run on: 30 February 2023 becomes 2 March.
DateTime::DateTime(int y, int month, int day, int hour, int minute, int second)
    : Ticks((sys_days{year{y} / month / day} - firstDay).count() * ticksPerDay + hour * ticksPerHour + minute * ticksPerMinute +
            second * ticksPerSecond) {}

DateTime DateTime::UtcNow() { return DateTime(utcTicks()); }

DateTime DateTime::Now() {
  const auto utc = utcTicks();
  return DateTime(utc + zoneOffsetTicks(utc));
}

void DateTime::useClock(std::function<std::int64_t()> clock) { replacedClock = std::move(clock); }

int DateTime::DayOfWeek() const { return int(weekday{firstDay + days{Ticks / ticksPerDay}}.c_encoding()); }

DateTime::Calendar DateTime::date() const {
  const year_month_day date = firstDay + days{Ticks / ticksPerDay};
  return {int(date.year()), int(unsigned(date.month())), int(unsigned(date.day()))};
}
