#pragma once
// Encodes messages as network frames and decodes them. To send or read messages, include protocol/message.h instead: only the
// source files that scripts/templates.py generates need the templates below.
#include "engine/type_name.h"
#include "protocol/NetBitStream.h"
#include "protocol/message.h"

namespace codec {

bool add(MessageType type);
void writeHeader(NetBitStream& stream, const MessageHeader& header);
MessageHeader readHeader(NetBitReader& reader);

}  // namespace codec

template <class Message>
NetBitStream Codec<Message>::encode(const Message& message, MessageHeader header) {
  header.ProtocolId = Message::ProtocolId;
  NetBitStream stream;
  codec::writeHeader(stream, header);
  stream.Write(message);
  stream.WriteEnd();
  return stream;
}

template <class Message>
Received<Message> Codec<Message>::decode(std::span<const std::byte> body) {
  NetBitReader reader(body);
  Received<Message> received{codec::readHeader(reader), {}};
  reader.Read(received.body);
  return received;
}

template <class Message>
const bool Codec<Message>::isRegistered = codec::add({
    Message::ProtocolId,
    std::string(typeName<Message>()),
    [](const MessageHeader& header) { return encode(Message{}, header); },
    [](std::span<const std::byte> body) { (void)decode(body); },
});
