#pragma once
// What can be said of a general without his screens.
#include <optional>

#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

namespace WarriorHelper {

bool CheckIsInArmy(const CLS_WarriorInfo& warrior);  // busy with affairs, raids, bandits or an attack of the exile

// A general as he joins: level 1, with his first stars and skills. None where the design data has no such general.
std::optional<CLS_WarriorInfo> GenerateWarriorInfo(std::int32_t configId, EAwardType type = EAwardType::武将);

}  // namespace WarriorHelper
