/*
 * Asks SDL whether the platform supports a keyboard on the screen.
 */
#include "engine/keyboard.h"

#include <SDL.h>

bool hasScreenKeyboard() { return SDL_HasScreenKeyboardSupport(); }
