#pragma once
// Runs `confirm` when the player presses Enter in a field. Only on real keyboards: on a phone's, Enter just closes the keyboard.
#include "engine/input.h"
#include "engine/keyboard.h"
#include "ui/UIBase.h"

inline void onEnter(UIBase& screen, const Input& field, std::function<void()> confirm) {
  field->ended.add(screen.scope(), [confirm = std::move(confirm)](const std::string&) {
    if (hasKeyboard() && input().keyDown(Key::Enter)) confirm();
  });
}
