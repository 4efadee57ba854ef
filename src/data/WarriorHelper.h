#pragma once
// What can be said of a general without his screens.
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

namespace WarriorHelper {

std::string nameOf(const CLS_WarriorInfo& warrior);  // with his advances: "曹操+2"

bool CheckIsInArmy(const CLS_WarriorInfo& warrior);  // busy with affairs, raids, bandits or an attack of the exile
bool isFree(const CLS_WarriorInfo& warrior);         // can be chosen to be sold or used up: at most his equipment keeps him

// A general as he joins: level 1, with his first stars and skills. None where the design data has no such general.
std::optional<CLS_WarriorInfo> GenerateWarriorInfo(std::int32_t configId, EAwardType type = EAwardType::武将);
// "3101|24_3102_1": an award type may stand before each, as in awards. What is no general is left out.
std::vector<CLS_WarriorInfo> CreateWarriorList(std::string_view text);

// --- talents, which come with advances
struct Talent {
  int slot = 0;  // 1 to 6
  int unlockLevel = 0;
  int id = 0;  // ConfigAdvanceTalent
};
std::vector<Talent> GetGiftList(std::int32_t configId);
int GetUnlockGiftCount(std::int32_t configId, int advanceLevel);
std::optional<Talent> GetNextUnlockGift(std::int32_t configId, int advanceLevel);  // none: he has them all

}  // namespace WarriorHelper
