#pragma once
// Shows the icon and name of an award.
#include "protocol/core/ItemRecords.h"
#include "ui/controls.h"

struct AwardCell {
  const Image &frame, &icon, &fragment, &bound;
  const Text& name;
};

// Returns false if there is no such award.
bool showAward(const AwardCell& cell, EAwardType type, std::int32_t id);
