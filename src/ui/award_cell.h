#pragma once
// Shows an award's icon, quality, name and marks in a cell of a widget. The caller shows the count.
#include "protocol/core/ItemRecords.h"
#include "ui/controls.h"

struct AwardCell {
  const Image &frame, &icon, &fragment, &bound;
  const Text& name;
};

// Shows an award. If there is no such award, empties the cell and returns false.
bool showAward(const AwardCell& cell, EAwardType type, std::int32_t id);
