#pragma once
// How small cells show an award: its name, icon and quality.
#include <cstdint>
#include <optional>
#include <string>

#include "protocol/core/ItemRecords.h"

struct AwardLook {
  std::int32_t Id = 0;  // id of the table row; for silver and similar awards, the item that represents them
  std::string Name;     // text key
  std::string Icon;     // sprite
  std::int32_t Quality = 0;
  std::string Fragment;  // a sprite that marks souls of generals and chests; otherwise empty
  bool CanTrade = true;
};

std::optional<AwardLook> awardLook(EAwardType type, std::int32_t id);  // empty if there is no such row; logs an error
