#pragma once
// The device's clipboard. Without a display, the text is kept in this process instead.
#include <string>

std::string clipboardText();
void setClipboardText(const std::string& text);
