#pragma once
// Runs `confirm` when the player presses Enter in an input field. On a phone, Enter only closes the on-screen keyboard.
#include "engine/device.h"
#include "engine/input.h"
#include "ui/UIBase.h"

inline void onEnter(UIBase& screen, const Input& field, std::function<void()> confirm) {
  field->ended.add(screen.scope(), [confirm = std::move(confirm)](const std::string&) {
    if (!device().hasScreenKeyboard() && input().keyDown(Key::Enter)) confirm();
  });
}
