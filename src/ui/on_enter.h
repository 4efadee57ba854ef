#pragma once
// Enter does what the button beside a field does, where there is a real keyboard: that of a phone only closes with it.
#include "engine/input.h"
#include "engine/keyboard.h"
#include "ui/UIBase.h"

inline void onEnter(UIBase& screen, const Input& field, std::function<void()> confirm) {
  field->ended.add(screen.scope(), [confirm = std::move(confirm)](const std::string&) {
    if (hasKeyboard() && input().keyDown(Key::Enter)) confirm();
  });
}
