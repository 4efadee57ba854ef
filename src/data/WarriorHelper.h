#pragma once
// Functions about generals: their names, talents and availability.
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

namespace WarriorHelper {

std::string nameOf(const CLS_WarriorInfo& warrior);  // includes the advancement level: "曹操+2"
bool CheckIsInArmy(const CLS_WarriorInfo& warrior);  // true if the general is away, for example at a resource point
bool isFree(const CLS_WarriorInfo& warrior);         // true if the general is neither locked nor busy

// Creates a general of level 1 with his initial stars and skills. Returns nothing if the design data has no such general.
std::optional<CLS_WarriorInfo> GenerateWarriorInfo(std::int32_t configId, EAwardType type = EAwardType::武将);
// Creates the generals of a list such as "3101|24_3102_1". Each entry is the id of a general, or an award: its type, the id of
// the general and the count. Ignores the count, and invalid entries.
std::vector<CLS_WarriorInfo> CreateWarriorList(std::string_view text);

// --- talents; each is unlocked at an advancement level
struct Talent {
  int slot = 0;  // 1 to 6
  int unlockLevel = 0;
  int id = 0;  // id of a row in ConfigAdvanceTalent
};
std::vector<Talent> GetGiftList(std::int32_t configId);
int GetUnlockGiftCount(std::int32_t configId, int advanceLevel);
std::optional<Talent> GetNextUnlockGift(std::int32_t configId, int advanceLevel);  // empty if all talents are unlocked

}  // namespace WarriorHelper
