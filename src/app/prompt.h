#pragma once
// Tells the player something, in a line that goes by itself: a text or its key. The screens define it, so that whoever learns of
// something below them can say it.
#include <string_view>

void prompt(std::string_view text);
