#pragma once
// Reads an attribute of a general or of a piece of equipment. `id` is an EPassiveType. Missing attributes are 0.
#include <cstdint>

#include "engine/ordered_map.h"

namespace Util {

using CombatProperties = OrderedMap<std::int32_t, float>;

inline float GetCombatProperty(std::int32_t id, const CombatProperties& CombatProperty) { return CombatProperty.get(id); }
inline std::int32_t GetCombatPropertyInt(std::int32_t id, const CombatProperties& CombatProperty) {
  return std::int32_t(CombatProperty.get(id));  // drops the fraction
}

}  // namespace Util
