#pragma once
// True if the device has a physical keyboard. Screens may then take keys without a tap on a text field, because no keyboard on
// the screen covers the game.
bool hasKeyboard();
