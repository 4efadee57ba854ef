#include "engine/keyboard.h"

#include <SDL.h>

bool hasKeyboard() { return !SDL_HasScreenKeyboardSupport(); }
