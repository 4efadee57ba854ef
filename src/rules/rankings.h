#pragma once
// Rules for the server's rankings.
#include "protocol/core/WarriorRecords.h"
#include "protocol/social/Top.h"

namespace rules {

// Returns the type of equipment that a ranking compares, such as helmets. `type` must be a ranking of equipment.
inline EEquipType rankedSlot(ETopType type) {
  switch (type) {
    case ETopType::装备武将衣服: return EEquipType::武将铠甲;
    case ETopType::装备武将头盔: return EEquipType::武将头盔;
    case ETopType::装备武将鞋子: return EEquipType::武将战靴;
    default: return EEquipType::武将武器;
  }
}

}  // namespace rules
