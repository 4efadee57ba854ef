/*
 * Builds the names from the same list as the enumeration, so a type's number is the index of its
 * name.
 */
#include "battle/control/battle_types.h"

#include <array>

std::string_view Battle::nameOf(BattleType type) {
  static constexpr std::array names{
#define TYPE(Name) std::string_view(#Name),
#include "battle/control/battle_types.def"
#undef TYPE
  };
  return names.at(std::size_t(type));
}
