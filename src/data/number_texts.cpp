/*
 * Turns numbers and durations into short texts for screens. The count functions choose a unit by
 * size and let inWan() or inYi() divide and add the translated unit. They differ in their
 * thresholds and decimals, so they aren't interchangeable. The duration functions split seconds or
 * a TimeSpan into parts, and clock() joins them with colons.
 */
#include "data/number_texts.h"

#include <fmt/format.h>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "engine/format.h"

namespace {

using namespace UIDataManager;

constexpr int wan = 10'000, yi = 100'000'000;

std::string inWan(std::string_view pattern, float num) {
  return formatText(pattern, num / wan) + LanguageManager::GetTextByKey("NormalTips_wan");
}
std::string inYi(std::string_view pattern, float num) {
  return formatText(pattern, num / yi) + LanguageManager::GetTextByKey("NormalTips_yi");
}

std::string clock(int hours, int minutes, int seconds) { return fmt::format("{:02}:{:02}:{:02}", hours, minutes, seconds); }
// Days are added to the hours, so 1 day, 2 hours, 3 minutes and 4 seconds give 26:03:04.
std::string clock(TimeSpan time) { return clock(time.Days() * 24 + time.Hours(), time.Minutes(), time.Seconds()); }

}  // namespace

// The limits are exclusive: 10000 stays "10000.00", while 12345 becomes 1.23 with the unit for ten
// thousand.
std::string UIDataManager::GetFormatNum(float num) {
  if (num > yi) return inYi("{0:0.00}", num);
  if (num > wan) return inWan("{0:0.00}", num);
  return formatText("{0:0.00}", num);
}

std::string UIDataManager::GetFormatNum_decimals1(float num) {
  if (num > yi) return inYi("{0:0.0}", num);
  if (num > wan) return inWan("{0:0.0}", num);
  return numberText(num);
}

// Integer division cuts off the rest instead of rounding, so 1,239,999 is shown as 123 with the
// unit.
std::string UIDataManager::LargeNumbers(std::int64_t num) {
  if (num < 100 * wan) return std::to_string(num);
  return std::to_string(num / wan) + LanguageManager::GetTextByKey("NormalTips_wan");
}

// Decimals shrink as the number grows: 99,999 is written in full, 123,456 gives 12.3 and 1,234,567
// gives 123. Above a hundred million, the larger unit is used with one decimal.
std::string UIDataManager::GetformatNum_Wan(std::int64_t num) {
  if (float(num) > yi) return inYi("{0:0.0}", float(num));
  if (num < 10 * wan) return std::to_string(num);
  return inWan(num < 100 * wan ? "{0:0.0}" : "{0:0}", float(num));
}

// Has no step for the larger unit, so 200,000,000 gives 20000.00 with the unit for ten thousand.
std::string UIDataManager::Format_ExceedWan(std::int64_t num) {
  return num <= wan ? std::to_string(num) : inWan("{0:0.00}", float(num));
}

std::string UIDataManager::GetSugerFloat() { return formatText("{0:0.00}", double(UserDataManagerClient::GetUserGem())); }
std::string UIDataManager::GetSugerFloat(double num) { return numberText(num); }

std::string UIDataManager::GetMethodFloat(std::int64_t draw, std::int64_t total) {
  // A total of 0 gives 0% instead of a division by zero.
  return formatText("{0:0}%", total == 0 ? 0.f : float(draw) / float(total) * 100);
}

std::int64_t UIDataManager::GetTimeTisck(std::int64_t ticks) { return ticks / ticksPerSecond; }

std::string UIDataManager::GetExpendableTime(int seconds, bool withUnits, TimeState state, bool shorten) {
  if (state == TimeState::SS) return std::to_string(seconds);
  // Relies on the order of TimeState: one less than DD_HH_MM_SS is HH_MM_SS. With HH_MM_SS it
  // would drop the hours instead.
  if (shorten && seconds < 86'400) state = TimeState(int(state) - 1);

  // `hours` counts all hours, and only the format with days reduces it to 0 to 23. Thus 90,000
  // seconds give 25:00:00 without days, but 1 day and 01:00:00 with them.
  const int days = seconds / 86'400, hours = seconds / 3'600, minutes = seconds / 60 % 60, rest = seconds % 60;
  switch (state) {
    case TimeState::DD_HH_MM_SS:
      return fmt::format(fmt::runtime(withUnits ? "{}天{:02}时{:02}分{:02}秒" : "{:02}:{:02}:{:02}:{:02}"), days, hours % 24,
                         minutes, rest);
    case TimeState::HH_MM_SS:
      return fmt::format(fmt::runtime(withUnits ? "{}时{:02}分{:02}秒" : "{:02}:{:02}:{:02}"), hours, minutes, rest);
    case TimeState::MM_SS: return fmt::format(fmt::runtime(withUnits ? "{}分{:02}秒" : "{:02}:{:02}"), minutes, rest);
    // DD_HH_MM and MAX have no format here and give an empty text.
    default: return "";
  }
}

std::string UIDataManager::GetTimeStringBySeconds(int seconds) { return clock(seconds / 3'600, seconds / 60 % 60, seconds % 60); }

std::string UIDataManager::conversionTime(TimeSpan time) {
  return clock(time) + LanguageManager::GetTextByKey("LangGuildAffairs_06");
}
std::string UIDataManager::conversionTimeEx(TimeSpan time) { return clock(time) + LanguageManager::GetTextByKey("后可以加入"); }

// Counts matches that don't overlap: "aa" occurs once in "aaa". An empty substring gives 0, since
// the search would otherwise never advance.
int UIDataManager::SubstringCount(std::string_view str, std::string_view substring) {
  int count = 0;
  for (std::size_t at = 0; !substring.empty() && (at = str.find(substring, at)) != str.npos; at += substring.size()) ++count;
  return count;
}

std::string UIDataManager::SpeedTurnString(const std::vector<std::string>& texts, const std::vector<std::string>& bands,
                                           double speed) {
  std::string reached = texts.empty() ? "" : texts.front();
  // Doesn't stop at the first match, so the last reached band wins; bands should therefore ascend.
  // With bands 0, 10 and 20, speed 15 gives the second text. Bands that aren't numbers are
  // skipped.
  for (std::size_t i = 0; i < std::min(texts.size(), bands.size()); ++i)
    if (const auto band = parseDouble(bands[i]); band && *band <= speed) reached = texts[i];
  return reached;
}
