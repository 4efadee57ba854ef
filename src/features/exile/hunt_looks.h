#pragma once
// Display functions that the treasure hunt's screens share.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

namespace huntLooks {

void showCountry(const Image& flag, int countryId);  // hides the flag if the id is 0
void showGrade(const Text& name, int level);         // in the colour of the level

std::string awardsLeftText();
std::string huntEndsText(const char* closedKey);
std::string holdingTimeText(std::int64_t ticks);

}  // namespace huntLooks
