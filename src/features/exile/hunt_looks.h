#pragma once
// Functions that display information about the treasure hunt.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

namespace huntLooks {

void showCountry(const Image& flag, int countryId);  // hides the flag if the id is 0
void showGrade(const Text& name, int level);         // shows the name for treasures of this level, in the colour of their quality

std::string awardsLeftText();
std::string huntEndsText(const char* closedKey);
std::string holdingTimeText(std::int64_t ticks);

}  // namespace huntLooks
