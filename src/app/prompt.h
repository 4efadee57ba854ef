#pragma once
// Shows the player a short message that disappears by itself. Takes a text or its key. The function is declared here but defined
// in the UI, so that lower layers can show messages, too.
#include <string_view>

void prompt(std::string_view text);
