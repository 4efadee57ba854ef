/*
 * Checks how numbers, durations and speeds are turned into texts for the player. Most cases lie at
 * or near a limit where the format changes. Each pair holds the actual text first and the expected
 * one second, so a new case needs only one more line.
 */
#include "data/number_texts.h"

#include "app_fixture.h"

namespace {

using namespace UIDataManager;
class NumberTexts : public WithApp {};

TEST_F(NumberTexts, CountsAreShortened) {
  // 万 is 10,000 and 亿 is 100,000,000, so 12,345 becomes 1.23万. Exactly 10,000 is not shortened
  // yet. LargeNumbers() cuts off instead of rounding: 1,009,999 is 100.9999万 and gives 100万.
  const std::pair<std::string, std::string> cases[]{
      {GetFormatNum(500), "500.00"},
      {GetFormatNum(10'000), "10000.00"},
      {GetFormatNum(12'345), "1.23万"},
      {GetFormatNum(250'000'000), "2.50亿"},
      {GetFormatNum_decimals1(12.5), "12.5"},
      {GetFormatNum_decimals1(12'345), "1.2万"},
      {LargeNumbers(999'999), "999999"},
      {LargeNumbers(1'009'999), "100万"},
      {GetformatNum_Wan(99'999), "99999"},
      {GetformatNum_Wan(123'456), "12.3万"},
      {GetformatNum_Wan(1'234'567), "123万"},
      {GetformatNum_Wan(100'000'001), "10000万"},
      {GetformatNum_Wan(250'000'000), "2.5亿"},
      {Format_ExceedWan(10'000), "10000"},
      {Format_ExceedWan(15'000), "1.50万"},
      {GetMethodFloat(1, 3), "33%"},
      {GetMethodFloat(1, 0), "0%"},
  };
  for (const auto& [text, expected] : cases) EXPECT_EQ(text, expected);
}

TEST_F(NumberTexts, DurationsHaveTheRequestedUnits) {
  using enum TimeState;
  // Days appear from 86,400 seconds on. Without days, the hours go on counting: 90,000 seconds are
  // 25 hours.
  const std::pair<std::string, std::string> cases[]{
      {GetExpendableTime(59, false, MM_SS, false), "00:59"},
      {GetExpendableTime(86'399, false, DD_HH_MM_SS, true), "23:59:59"},
      {GetExpendableTime(86'400, false, DD_HH_MM_SS, true), "01:00:00:00"},
      {GetExpendableTime(90'000, false, HH_MM_SS, false), "25:00:00"},
      {GetExpendableTime(3'725, true, HH_MM_SS, false), "1时02分05秒"},
      {GetExpendableTime(30, true, MM_SS, true), ""},
      {GetTimeStringBySeconds(100'000), "27:46:40"},
      {conversionTimeEx({26 * ticksPerHour + 3 * ticksPerMinute + 4 * ticksPerSecond}), "26:03:04后可以加入"},
  };
  for (const auto& [text, expected] : cases) EXPECT_EQ(text, expected);
}

TEST_F(NumberTexts, SpeedsAreShownAsWords) {
  // Each band is the lower limit of the text at the same position. 15 lies between 10 and 20 and
  // gives the second text, and values outside use the nearest end.
  const std::vector<std::string> texts{"slow", "middling", "fast"}, bands{"0", "10", "20"};
  EXPECT_EQ(SpeedTurnString(texts, bands, -1), "slow");
  EXPECT_EQ(SpeedTurnString(texts, bands, 15), "middling");
  EXPECT_EQ(SpeedTurnString(texts, bands, 25), "fast");
}

}  // namespace
