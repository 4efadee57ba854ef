#pragma once
// The common parts of award cells: picture, quality, name and marks. Each cell shows the count itself.
#include "protocol/core/ItemRecords.h"
#include "ui/controls.h"

struct AwardCell {
  const Image &frame, &icon, &fragment, &bound;
  const Text& name;
};

// False if there is no such award; the cell is then empty.
bool showAward(const AwardCell& cell, EAwardType type, std::int32_t id);
