#pragma once
// Name, icon and quality of an award, for screens that show awards as small icons.
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/core/ItemRecords.h"

struct AwardLook {
  std::int32_t Id = 0;  // id of the general, equipment or item; silver and similar awards have an item that represents them
  std::string Name;     // text key
  std::string Icon;     // sprite
  std::int32_t Quality = 0;
  std::string Fragment;  // sprite on the icon of a chest, or of a soul (souls can be combined into a general); otherwise empty
  bool CanTrade = true;
};

std::optional<AwardLook> awardLook(EAwardType type, std::int32_t id);  // logs an error and returns nothing if the id is unknown
std::vector<CLS_AwardItem> existingAwards(std::vector<CLS_AwardItem> awards);  // leaves out awards without a row in the tables
bool isRemoved(std::string_view award);  // true if the tables have no row for the award, such as "21_1001_5"
