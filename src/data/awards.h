#pragma once
// Awards and costs as the design data writes them: "21_1001_5|2_0_100" is five of item 1001 and a hundred ingots. The fields
// are EAwardType, the row in the table that it selects, the count and, of equipment, a level.
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/core/ItemRecords.h"

std::vector<CLS_AwardItem> parseAwards(std::string_view text);  // leaves out empty parts, and what is no award: that is logged

struct ConfigItem;

// The row behind an award, whatever its table.
namespace ItemConfigHelper {

std::string GetName(std::string_view award);  // as players read it; empty without a row
std::int32_t GetPrice(std::string_view award);

}  // namespace ItemConfigHelper

namespace UIDataManager {

// --- the items that stand for silver, stamina, points and the like
std::int32_t GetItemIdByAwardType(EAwardType type);  // 0 where there is none
const ConfigItem* GetItemConfigByAwardType(EAwardType type);
std::string GetIconNameByAwardType(EAwardType type);  // a sprite; the type's number without one

// Winter points count in winter only.
std::vector<CLS_AwardItem> CheckSeasonScore(std::vector<CLS_AwardItem> awards);

}  // namespace UIDataManager
