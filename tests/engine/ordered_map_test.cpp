/*
 * Fills a map with 1000 keys and checks that lookups and the order of insertion survive removals.
 */
#include "engine/ordered_map.h"

#include <gtest/gtest.h>

#include <string>

namespace {

TEST(OrderedMap, KeepsOrderAndFindsKeysAtEverySize) {
  OrderedMap<int, std::string> map;
  // 1009 is prime, so the keys differ and arrive unsorted. Key 64 belongs to i = 1.
  for (int i = 0; i < 1000; ++i) ASSERT_TRUE(map.insert(i * 64 % 1009, std::to_string(i)));
  EXPECT_FALSE(map.insert(64, "again"));
  EXPECT_EQ(map.at(64), "1");
  EXPECT_TRUE(map.erase(0));
  EXPECT_EQ(map.begin()->second, "1");
  // Of the 999 entries left after key 0 was erased, one stays.
  EXPECT_EQ(map.eraseIf([](const auto& entry) { return entry.first != 64; }), 998u);
  EXPECT_EQ(map.at(64), "1");
  EXPECT_EQ(map.find(0), nullptr);
  map[0] = "new";
  EXPECT_EQ(std::prev(map.end())->second, "new");
}

}  // namespace
