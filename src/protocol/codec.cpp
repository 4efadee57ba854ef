#include "protocol/codec.h"

#include <algorithm>

namespace {

std::vector<MessageType>& types() {
  static std::vector<MessageType> all;
  return all;
}

}  // namespace

bool codec::add(const MessageType& type) {
  types().insert(std::ranges::lower_bound(types(), type.id, {}, &MessageType::id), type);
  return true;
}

const std::vector<MessageType>& messageTypes() { return types(); }

const MessageType* messageType(EProtocolId id) {
  const auto at = std::ranges::lower_bound(types(), id, {}, &MessageType::id);
  return at != types().end() && at->id == id ? &*at : nullptr;
}

// Ids and results travel as 16-bit numbers, as all enumerations do.
void codec::writeHeader(NetBitStream& stream, const MessageHeader& header) { stream.Write(header); }

MessageHeader codec::readHeader(NetBitReader& reader) { return reader.Read<MessageHeader>(); }

MessageHeader decodeHeader(std::span<const std::byte> body) {
  NetBitReader reader(body);
  return codec::readHeader(reader);
}
