#pragma once
// The common parts of award cells: picture, quality, name and marks. Each cell shows the count itself.
#include "protocol/core/ItemRecords.h"
#include "ui/controls.h"

struct AwardCell {
  const Image &frame, &icon, &fragment, &bound;
  const Text& name;
};

// Shows an award. If there is no such award, empties the cell and returns false.
bool showAward(const AwardCell& cell, EAwardType type, std::int32_t id);
