#pragma once
// Creates the player's own entry for a ranking whose list doesn't contain him.
#include <optional>

#include "protocol/social/Top.h"

std::optional<CLS_TopData> ownEntry(ETopType type);  // empty if the player has nothing that could be ranked

std::int64_t equipPower(const CLS_EquipInfo& equip);
