#pragma once
// Sends a request:  send(C2G_Friend_Apply{.Uid = id});
// Throws WireError and sends nothing if a text is too long for a message.
#include "net/NetWrapper.h"

template <class Message>
void send(const Message& message, const MessageHeader& header = {}) {
  NetWrapper::Send(Codec<Message>::encode(message, header));
}
