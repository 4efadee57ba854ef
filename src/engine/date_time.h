#pragma once
// Dates and time spans in the servers' format: 64-bit numbers that count ticks of 100 ns. Dates are counted from 0001-01-01 and
// have no time zone.
#include <compare>
#include <cstdint>
#include <functional>

inline constexpr std::int64_t ticksPerMillisecond = 10'000;
inline constexpr std::int64_t ticksPerSecond = 1'000 * ticksPerMillisecond;
inline constexpr std::int64_t ticksPerMinute = 60 * ticksPerSecond;
inline constexpr std::int64_t ticksPerHour = 60 * ticksPerMinute;
inline constexpr std::int64_t ticksPerDay = 24 * ticksPerHour;

struct TimeSpan {
  std::int64_t Ticks = 0;

  static constexpr TimeSpan FromSeconds(double seconds) { return {std::int64_t(seconds * double(ticksPerSecond))}; }

  // Parts of the span as on a clock: hours 0 to 23, minutes and seconds 0 to 59.
  constexpr int Days() const { return int(Ticks / ticksPerDay); }
  constexpr int Hours() const { return int(Ticks / ticksPerHour % 24); }
  constexpr int Minutes() const { return int(Ticks / ticksPerMinute % 60); }
  constexpr int Seconds() const { return int(Ticks / ticksPerSecond % 60); }

  constexpr double TotalDays() const { return double(Ticks) / double(ticksPerDay); }
  constexpr double TotalHours() const { return double(Ticks) / double(ticksPerHour); }
  constexpr double TotalMinutes() const { return double(Ticks) / double(ticksPerMinute); }
  constexpr double TotalSeconds() const { return double(Ticks) / double(ticksPerSecond); }
  constexpr double TotalMilliseconds() const { return double(Ticks) / double(ticksPerMillisecond); }

  auto operator<=>(const TimeSpan&) const = default;
};

class DateTime {
public:
  static constexpr std::int64_t maxTicks = 3'155'378'975'999'999'999;  // the last tick of the year 9999

  std::int64_t Ticks;

  DateTime() : DateTime(Now()) {}  // current local time of the device
  explicit constexpr DateTime(std::int64_t ticks) : Ticks(ticks) {}
  DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);

  static DateTime Now();  // local time of the device
  static DateTime UtcNow();
  static constexpr std::int64_t unixEpochTicks = 621'355'968'000'000'000;

  // Replaces the device's clock, for example in tests. An empty function restores it.
  static void useClock(std::function<std::int64_t()> clock);  // `clock` returns milliseconds since 1970

  int Year() const { return date().year; }
  int Month() const { return date().month; }
  int Day() const { return date().day; }
  int DayOfWeek() const;  // 0 is Sunday
  constexpr int Hour() const { return int(Ticks / ticksPerHour % 24); }
  constexpr int Minute() const { return int(Ticks / ticksPerMinute % 60); }
  constexpr int Second() const { return int(Ticks / ticksPerSecond % 60); }
  constexpr int Millisecond() const { return int(Ticks / ticksPerMillisecond % 1000); }
  constexpr DateTime Date() const { return DateTime(Ticks - Ticks % ticksPerDay); }

  constexpr DateTime AddTicks(std::int64_t ticks) const { return DateTime(Ticks + ticks); }
  constexpr DateTime AddDays(double days) const { return DateTime(Ticks + std::int64_t(days * double(ticksPerDay))); }
  constexpr DateTime AddSeconds(double seconds) const { return *this + TimeSpan::FromSeconds(seconds); }
  constexpr DateTime AddMilliseconds(double ms) const { return DateTime(Ticks + std::int64_t(ms) * ticksPerMillisecond); }

  constexpr DateTime operator+(TimeSpan span) const { return DateTime(Ticks + span.Ticks); }
  constexpr DateTime operator-(TimeSpan span) const { return DateTime(Ticks - span.Ticks); }
  constexpr TimeSpan operator-(DateTime other) const { return {Ticks - other.Ticks}; }
  auto operator<=>(const DateTime&) const = default;

private:
  struct Calendar {
    int year, month, day;
  };
  Calendar date() const;
};
