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
// Like GetCurEquipState(), but returns longer texts for a prompt, and also checks the player's level.
std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// Returns the unused pieces for a slot. Pieces that suit the general come first. Within each group, high levels come first.
std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general);

// Returns the ids of the best unused pieces, one for each slot where the general wears nothing or something worse. Ignores pieces
// that require a higher level of the player.
std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general);

int equipRoom();
