// Tests prices and times that the client and the servers must calculate in the same way.
#include <gtest/gtest.h>

#include <limits>

#include "rules/generals.h"
#include "rules/marches.h"
#include "rules/prices.h"

namespace {

TEST(SharedRules, PricesMatchTheScreens) {
  // shopPrice() returns hundredths. The division comes after the multiplication by the amount, so
  // fractions of single goods add up: 67 * 50 * 3 / 100 is 100, not 3 * 33.
  const auto cost = [](int price, int percent, int amount, int display) {
    return rules::shopPrice({.Price = price, .Discount = percent, .Display = display}) * amount / 100;
  };
  EXPECT_EQ(cost(67, 50, 3, 1), 100) << "33.5 each";
  EXPECT_EQ(cost(99, 80, 5, 1), 396);
  // Here each piece is rounded first: 25.5 becomes 25, and 4 of them cost 100 instead of 102.
  EXPECT_EQ(cost(30, 85, 4, 0), 100) << "the matchless generals' shop shows 25 each";
  EXPECT_EQ(rules::clanShopPrice({.Price = 250, .Discount = 80}), 200);
  // Exact arithmetic would give 63. Client and server must agree on 62.
  EXPECT_EQ(rules::clanShopPrice({.Price = 300, .Discount = 21}), 62);
}

TEST(SharedRules, PricesGrowUpToALimit) {
  EXPECT_EQ(rules::missedDayPrice(5, 1.5, 20, 1), 7.5);
  EXPECT_EQ(rules::missedDayPrice(5, 1.5, 20, 9), 20);
  // The position counts from 0. Beyond the end the last price stays, and an empty list costs
  // nothing.
  EXPECT_EQ(rules::recastPrice("1|2|4|8", 2), 4);
  EXPECT_EQ(rules::recastPrice("1|2|4|8", 6), 8);
  EXPECT_EQ(rules::recastPrice("", 1), 0);
}

TEST(SharedRules, EachPartOfAMarchTakesWholeSeconds) {
  const rules::MarchRoute route{.start = {0, 0}, .exit = {12.4f, 0}, .entry = {0, 0}, .end = {0, 7.4f}};
  // 12.4 / 2.5 is 4.96 and 7.4 / 2.5 is 2.96. Each is cut to whole seconds before adding,
  // otherwise the sum would be 107.
  EXPECT_EQ(route.seconds(false, 100, 2.5), 4 + 100 + 2);
  EXPECT_EQ(route.seconds(true, 100, 2.5), 2);
  EXPECT_EQ(rules::scoutingSeconds(9, 5000), 4);
  // The time for such a distance doesn't fit into an integer, so the result is 0.
  EXPECT_EQ(rules::secondsWithinMap({0, 0}, {1e30f, 0}, 2.5), 0);
}

TEST(SharedRules, AnAbsurdLevelOfAGeneralGivesNoNegativeAttributes) {
  const ConfigWarrior kind{.AtkGrow = 2, .ArmyGrow = 45};
  const auto at = [&](std::int32_t level) { return rules::ownAttributes({.Level = level}, &kind, nullptr, nullptr, nullptr); };
  // Growth starts after level 1: 10 * 45.
  EXPECT_EQ(at(11).Army, 450);
  // 50'000'000 * 45 exceeds the range of 32 bits and would turn negative there.
  for (const auto level : {std::numeric_limits<std::int32_t>::max(), 50'000'000}) EXPECT_GT(at(level).Army, at(70).Army) << level;
  for (const auto level : {0, -5, std::numeric_limits<std::int32_t>::min()}) EXPECT_EQ(at(level).Army, 0) << level;
}

}  // namespace
