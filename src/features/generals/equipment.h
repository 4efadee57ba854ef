#pragma once
// Selects unused equipment that a general can wear.
#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"

inline constexpr std::array equipSlots{EEquipType::武将武器, EEquipType::武将头盔, EEquipType::武将铠甲, EEquipType::武将战靴};

// Text key that says why the general can't wear it, or an empty text.
std::string GetCurEquipState(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// The same reason as a longer text for a prompt. It also checks the player's level.
std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);
// The best pieces that he can wear come first.
std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general);

// Returns for each slot the best piece, if it is better than the current one and the player's level allows it.
std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general);

int equipRoom();
