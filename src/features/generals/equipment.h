#pragma once
// Selects equipment for a general from the pieces that no general wears.
#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"

inline constexpr std::array equipSlots{EEquipType::武将武器, EEquipType::武将头盔, EEquipType::武将铠甲, EEquipType::武将战靴};

// Returns the text key of the reason why the piece doesn't suit the general, or an empty text if it suits him. Ignores the level
// that the piece requires.
std::string GetCurEquipState(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Like GetCurEquipState(), but with longer texts for a prompt. Also checks the player's level.
std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Returns the unused pieces for a slot. Pieces that suit the general come first. Within each group, high levels come first.
std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general);

// For each slot, finds the best unused piece that the general can wear. Returns the ids of those that are better than the pieces
// that he wears now.
std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general);

int equipRoom();
