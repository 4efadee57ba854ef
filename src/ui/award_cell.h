#pragma once
// What all cells of awards have in common: picture, quality, name and marks. The count is each cell's own.
#include "protocol/core/ItemRecords.h"
#include "ui/controls.h"

struct AwardCell {
  const Image &frame, &icon, &fragment, &bound;
  const Text& name;
};

bool showAward(const AwardCell& cell, EAwardType type, std::int32_t id);  // false, and an empty cell: there is no such thing
