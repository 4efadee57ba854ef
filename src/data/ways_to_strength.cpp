/*
 * Looks a link up in a small table of pairs and swaps it for its partner while it is closed.
 */
#include "data/ways_to_strength.h"

#include <algorithm>
#include <string_view>

#include "data/unlocks.h"

namespace {

struct Way {
  std::string_view link, untilThen;
};

constexpr Way ways[]{
    {"Function_warrior_develop_wakeup", "Function_warrior_stats"},
    {"FieldBuild_smithy_equip", "Function_warrior_equip"},
    {"FieldBuild_smithy_warrior", "Function_warrior_equip"},
    {"FieldBuild_Science_study", "FieldBuild_Science_levelup"},
};

}  // namespace

std::string availableLink(const std::string& link) {
  const auto* way = std::ranges::find(ways, link, &Way::link);
  // The partner is returned without a check of its own level. `false` keeps IsUnlock() from
  // showing a prompt.
  return way == std::end(ways) || UIDataManager::IsUnlock(link, false) ? link : std::string(way->untilThen);
}
