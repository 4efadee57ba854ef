/*
 * Checks that the fields helpers visit a plain struct's members in declaration order with their
 * names, read one of them by its index, and count none in an empty struct.
 */
#include "engine/fields.h"

#include <gtest/gtest.h>

#include <string>
#include <vector>

namespace {

struct Inner {
  int A{};
};
struct Sample {
  int Id{};
  std::string Name;
  std::vector<Inner> ListInner;
  Inner One;
};
struct Empty {};

TEST(Fields, VisitsNamesAndValuesInOrder) {
  Sample sample{.Id = 7, .Name = "Spear"};
  std::string names;
  fields::eachNamed(sample, [&](std::string_view name, auto&) { names += std::string(name) + " "; });
  EXPECT_EQ(names, "Id Name ListInner One ");
  EXPECT_EQ(fields::get<1>(sample), "Spear");
  EXPECT_EQ(fields::count<Empty>, 0u);
}

}  // namespace
