/*
 * Swaps a navigation link for its fallback while the feature behind it is locked.
 */
#include "data/available_link.h"

#include <algorithm>
#include <string_view>

#include "data/unlocks.h"

namespace {

struct LinkWithFallback {
  std::string_view link, fallback;
};

constexpr LinkWithFallback fallbacks[]{
    {"Function_warrior_develop_wakeup", "Function_warrior_stats"},
    {"FieldBuild_smithy_equip", "Function_warrior_equip"},
    {"FieldBuild_smithy_warrior", "Function_warrior_equip"},
    {"FieldBuild_Science_study", "FieldBuild_Science_levelup"},
};

}  // namespace

std::string availableLink(const std::string& link) {
  const auto* found = std::ranges::find(fallbacks, link, &LinkWithFallback::link);
  // Links outside the table are returned before IsUnlock is asked. The fallback itself isn't
  // checked, so it may be locked too.
  return found == std::end(fallbacks) || UIDataManager::IsUnlock(link, false) ? link : std::string(found->fallback);
}
