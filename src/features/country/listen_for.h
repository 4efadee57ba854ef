#pragma once
#include "ui/UIBase.h"

// Gives a screen the message that an event carries.
template <class Screen, class Message>
void listenFor(Screen& screen, std::string_view event, void (Screen::*take)(const Message&)) {
  screen.listen(event, [&screen, take](const Payload& data) {
    if (const auto* message = data.get<Message>()) (screen.*take)(*message);
  });
}
