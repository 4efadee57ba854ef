#pragma once
// Functions that display information about the treasure hunt.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

namespace huntLooks {

void showCountry(const Image& flag, int countryId);  // hides the flag if the id is 0
void showGrade(const Text& name, int level);         // shows the name of the treasure's grade in the grade's colour

std::string awardsLeftText();
std::string huntEndsText(const char* closedKey);
std::string holdingTimeText(std::int64_t ticks);

}  // namespace huntLooks
