#pragma once
// Formats counts, percentages and durations for screens.
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/date_time.h"

enum class TimeState { SS = 0, MM_SS = 1, HH_MM_SS = 2, DD_HH_MM_SS = 3, DD_HH_MM = 4, MAX = 5 };

namespace UIDataManager {

// --- counts, shortened with 万 (ten thousand) and 亿 (a hundred million)
std::string GetFormatNum(float num);             // such as 500.00 or 1.23万
std::string GetFormatNum_decimals1(float num);   // such as 500 or 1.2万
std::string LargeNumbers(std::int64_t num);      // such as 999999 or 100万
std::string GetformatNum_Wan(std::int64_t num);  // such as 99999, 12.3万, 123万 or 2.5亿
std::string Format_ExceedWan(std::int64_t num);  // such as 10000 or 1.50万

std::string GetSugerFloat();  // the player's ingots, with two decimals
std::string GetSugerFloat(double num);
std::string GetMethodFloat(std::int64_t draw, std::int64_t total);  // `draw` as a percentage of `total`, such as 33%

// --- durations
std::int64_t GetTimeTisck(std::int64_t ticks);  // converts ticks to whole seconds
// Returns a duration as text. `withUnits`: 1时02分05秒 instead of 01:02:05. `shorten`: leaves out the days if there are none; use
// it only if `state` is DD_HH_MM_SS.
std::string GetExpendableTime(int seconds, bool withUnits, TimeState state, bool shorten);
std::string GetTimeStringBySeconds(int seconds);  // hours, minutes and seconds, such as 27:46:40
std::string conversionTime(TimeSpan time);        // time until results are final, such as 26:03:04后结算
std::string conversionTimeEx(TimeSpan time);

// --- texts
int SubstringCount(std::string_view str, std::string_view substring);
// `bands` contains the minimum speed for each text. Returns the last text whose minimum is at most `speed`. If no minimum is
// reached, returns the first text.
std::string SpeedTurnString(const std::vector<std::string>& texts, const std::vector<std::string>& bands, double speed);

}  // namespace UIDataManager
