#pragma once
// What a general can wear, of what nobody wears.
#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"

inline constexpr std::array equipSlots{EEquipType::武将武器, EEquipType::武将头盔, EEquipType::武将铠甲, EEquipType::武将战靴};

std::string GetCurEquipState(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);    // why he can't wear it: a text key
std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general);        // the same as a prompt
std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general);  // the best that he can wear first

// The piece for each slot that is better than what he wears there, and open to the lord by his level.
std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general);

int equipRoom();
