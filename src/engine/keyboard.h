#pragma once
// True if the device shows no keyboard on its screen. A page can then accept typed text as soon as it opens, because no keyboard
// covers the game.
bool hasKeyboard();
