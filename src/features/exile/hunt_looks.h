#pragma once
// What the screens of the treasure hunt show alike.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

namespace huntLooks {

void showCountry(const Image& flag, int countryId);  // hidden without one
void showGrade(const Text& name, int level);         // in its colour

std::string awardsLeftText();
std::string huntEndsText(const char* closedKey);
std::string heldForText(std::int64_t ticks);

}  // namespace huntLooks
