#pragma once
// Returns false on devices that never show a keyboard on the screen, such as computers. There, a dialog can select a text field
// as soon as it opens, because no keyboard will cover the game.
bool hasScreenKeyboard();
