#pragma once
// Rules for the server's rankings.
#include "protocol/core/WarriorRecords.h"
#include "protocol/social/Top.h"

namespace rules {

// If a ranking compares equipment, returns the type of the compared equipment, such as helmets.
inline EEquipType rankedSlot(ETopType type) {
  switch (type) {
    case ETopType::装备武将衣服: return EEquipType::武将铠甲;
    case ETopType::装备武将头盔: return EEquipType::武将头盔;
    case ETopType::装备武将鞋子: return EEquipType::武将战靴;
    default: return EEquipType::武将武器;
  }
}

}  // namespace rules
