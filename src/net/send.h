#pragma once
// Sends a request:  send(C2G_Friend_Apply{.Uid = id});
// Throws WireError and sends nothing if a text is too long for a message.
#include "net/NetWrapper.h"

template <class Message>
void send(const Message& message, const MessageHeader& header = {}) {
  NetWrapper::Send(Codec<Message>::encode(message, header));
}

// Sends a request for which the player doesn't wait: it doesn't lock the UI, and a refusal isn't shown.
template <class Message>
void sendInBackground(const Message& message) {
  NetWrapper::Send(Codec<Message>::encode(message, {}), true);
}
