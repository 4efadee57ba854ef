/*
 * Keeps the registry of message types, and reads and writes message headers. Codec instantiations
 * call codec::add during static initialization. Lookups by id use binary search, so the vector
 * must stay sorted by id.
 */
#include "protocol/codec.h"

#include <algorithm>
#include <cctype>
#include <stdexcept>

namespace {

// A local static is built on first use, so codec::add can run from the initializers of other
// source files, in whatever order they run.
std::vector<MessageType>& types() {
  static std::vector<MessageType> all;
  return all;
}

}  // namespace

bool codec::add(MessageType type) {
  std::ranges::transform(type.name, type.name.begin(), [](char c) { return char(std::toupper(c)); });
  // Nothing catches this exception during static initialization, so a duplicate id ends the
  // program at startup.
  if (const auto* other = messageType(type.id))
    throw std::logic_error(other->name + " and " + type.name + " have the same id, " + std::to_string(int(type.id)));
  types().insert(std::ranges::lower_bound(types(), type.id, {}, &MessageType::id), std::move(type));
  return true;
}

const std::vector<MessageType>& messageTypes() { return types(); }

const MessageType* messageType(EProtocolId id) {
  const auto at = std::ranges::lower_bound(types(), id, {}, &MessageType::id);
  // lower_bound gives the first id that isn't smaller. With only 10 and 20 registered, a search
  // for 15 stops at 20, and the equality check turns that into null.
  return at != types().end() && at->id == id ? &*at : nullptr;
}

std::string_view nameOf(EProtocolId id) {
  if (id == EProtocolId::UNKNOWN_TYPE) return "UNKNOWN_TYPE";
  const auto* type = messageType(id);
  return type ? std::string_view(type->name) : "";
}

// In the header, the message's id and the result code are enumerations, so the stream writes them as 16-bit numbers.
void codec::writeHeader(NetBitStream& stream, const MessageHeader& header) { stream.Write(header); }

MessageHeader codec::readHeader(NetBitReader& reader) { return reader.Read<MessageHeader>(); }

MessageHeader decodeHeader(std::span<const std::byte> body) {
  NetBitReader reader(body);
  return codec::readHeader(reader);
}
