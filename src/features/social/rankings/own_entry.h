#pragma once
// The player's own entry in a ranking whose list doesn't have him.
#include <optional>

#include "protocol/social/Top.h"

std::optional<CLS_TopData> ownEntry(ETopType type);  // none: he has nothing to be ranked with

std::int64_t equipPower(const CLS_EquipInfo& equip);
