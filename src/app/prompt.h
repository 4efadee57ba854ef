#pragma once
// Shows the player a short message that disappears by itself. `text` is the message or its text key. The function is defined in
// src/ui, but declared here so that code outside the UI can show messages, too.
#include <string_view>

void prompt(std::string_view text);
