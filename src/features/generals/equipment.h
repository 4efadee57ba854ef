#pragma once
// Finds suitable equipment for a general among the equipment that no general wears.
#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"

inline constexpr std::array equipSlots{EEquipType::武将武器, EEquipType::武将头盔, EEquipType::武将铠甲, EEquipType::武将战靴};

// If the equipment isn't made for this general or his troop type, returns the text key of the reason, otherwise an empty text.
// Doesn't check the player's level.
std::string GetCurEquipState(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Like GetCurEquipState(), but with longer texts for a prompt. Also checks the player's level.
std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Returns the unused equipment for a slot: first the equipment that suits the general, then the rest. Both groups are sorted by
// level, highest first.
std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general);

// For each slot, finds the best unused equipment that the general can wear. Returns the ids of the equipment that is better than
// his current equipment.
std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general);

int equipRoom();
