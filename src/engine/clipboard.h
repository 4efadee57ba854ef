#pragma once
// The device's clipboard; without a display a text of our own.
#include <string>

std::string clipboardText();
void setClipboardText(const std::string& text);
