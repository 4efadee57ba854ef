#pragma once
// Returns true on devices that can show a keyboard on the screen, such as phones.
bool hasScreenKeyboard();
