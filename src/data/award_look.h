#pragma once
// How an award looks in the small cells that show one. Callers add marks of their own.
#include <cstdint>
#include <optional>
#include <string>

#include "protocol/core/ItemRecords.h"

struct AwardLook {
  std::int32_t Id = 0;  // the row shown: for silver and its like, that of the item which stands for it
  std::string Name;     // a text key
  std::string Icon;     // a sprite
  std::int32_t Quality = 0;
  std::string Fragment;  // the mark on souls of generals and on chests; empty for the rest
  bool CanTrade = true;
};

std::optional<AwardLook> awardLook(EAwardType type, std::int32_t id);  // none without a row; the log tells
