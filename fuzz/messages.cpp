// Fuzz test: parses random bytes as network messages of all types. For invalid bytes, the parser may only throw WireError.
#include <cstring>

#include "protocol/NetBitStream.h"
#include "protocol/message.h"

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* data, std::size_t size) {
  std::uint16_t choice = 0;  // the first two bytes select the type of message
  if (size < sizeof choice) return -1;
  std::memcpy(&choice, data, sizeof choice);
  const auto& types = messageTypes();
  try {
    types[choice % types.size()].check({reinterpret_cast<const std::byte*>(data), size});
  } catch (const WireError&) {}
  return 0;
}
