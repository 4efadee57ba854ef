/*
 * Uses SDL's clipboard while SDL's video part is running; a string in this process receives each
 * text too and answers at other times.
 */
#include "engine/clipboard.h"

#include <SDL.h>

#include "engine/owned.h"

namespace {

std::string& ownText() {
  static std::string text;
  return text;
}

}  // namespace

std::string clipboardText() {
  if (!SDL_WasInit(SDL_INIT_VIDEO)) return ownText();
  const Owned<char, SDL_free> text(SDL_GetClipboardText());
  return text ? text.get() : "";
}

void setClipboardText(const std::string& text) {
  ownText() = text;
  if (SDL_WasInit(SDL_INIT_VIDEO)) SDL_SetClipboardText(text.c_str());
}
