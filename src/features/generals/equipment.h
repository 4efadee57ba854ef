#pragma once
// Selects unused equipment that a general can wear.
#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"

inline constexpr std::array equipSlots{EEquipType::武将武器, EEquipType::武将头盔, EEquipType::武将铠甲, EEquipType::武将战靴};

// Returns the text key of the reason why the general can't wear the piece, or an empty text if he can.
std::string GetCurEquipState(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Like GetCurEquipState(), but with longer texts for a prompt. Also checks the player's level.
std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Returns the unused pieces for a slot. Pieces that the general can wear come first, sorted by level.
std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general);

// Returns the best unused piece for each slot, but only if it is better than the current one and the player's level allows it.
std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general);

int equipRoom();
