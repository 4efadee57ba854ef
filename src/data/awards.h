#pragma once
// Parses awards and costs from the design data: "21_1001_5|2_0_100" means five of item 1001 and a hundred ingots. The fields are
// an EAwardType, the id of the item, general or piece of equipment (otherwise 0), the count, and optionally a level.
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/core/ItemRecords.h"

std::vector<CLS_AwardItem> parseAwards(std::string_view text);  // ignores "" and "0"; logs and skips invalid entries

struct ConfigItem;

// Name and price of an award. `award` is a text such as "21_1001_5".
namespace ItemConfigHelper {

std::string GetName(std::string_view award);  // translated; empty if the design data doesn't contain the award
std::int32_t GetPrice(std::string_view award);

}  // namespace ItemConfigHelper

namespace UIDataManager {

// --- items that represent silver, stamina, points and similar awards
std::int32_t GetItemIdByAwardType(EAwardType type);  // 0 if no item represents `type`
const ConfigItem* GetItemConfigByAwardType(EAwardType type);
std::string GetIconNameByAwardType(EAwardType type);  // sprite of the icon; if there is no icon, the value of `type` as text

// Returns the awards. Omits the first entry with winter points, unless the current season in the game is winter.
std::vector<CLS_AwardItem> CheckSeasonScore(std::vector<CLS_AwardItem> awards);

}  // namespace UIDataManager
