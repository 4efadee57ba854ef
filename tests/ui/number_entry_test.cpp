/*
 * Types keys into a NumberEntry and compares the resulting text with its bounds applied; '<'
 * deletes the last character.
 */
#include <gtest/gtest.h>

#include "ui/NumberEntry.h"

// The minimum changes the text, not the typed digits: with a minimum of 10, "2" shows 10, but a
// following 5 gives 25. Decimals end after two digits, and a second point is ignored.
TEST(NumberEntry, StaysWithinItsBounds) {
  struct Case {
    double min, max;
    const char *keys, *text;
  };
  // 16777217 is the first whole number that a float can't hold, and 4999999999 exceeds 32 bits, so
  // these cases need the precision of double.
  for (const auto& [min, max, keys, text] : std::initializer_list<Case>{{0, 99, "999", "99"},
                                                                        {1, 99, "0", "1"},
                                                                        {1, 99, "7<5", "5"},
                                                                        {10, 99, "2", "10"},
                                                                        {10, 99, "25", "25"},
                                                                        {0, 99, "7<", "0"},
                                                                        {0, 99, "05", "5"},
                                                                        {0, 99, "00", "0"},
                                                                        {0, 16777217, "99999999999", "16777217"},
                                                                        {0, 5'000'000'000, "4999999999", "4999999999"},
                                                                        {0, 99, ".", "0."},
                                                                        {0, 99, "1.234", "1.23"},
                                                                        {0, 99, "1.2.3", "1.23"},
                                                                        {0, 1.5, "2", "1.5"}}) {
    NumberEntry entry;
    entry.min = min;
    entry.max = max;
    for (const char* key = keys; *key; ++key) entry.press(*key);
    EXPECT_EQ(entry.text(), text) << keys;
  }
}
