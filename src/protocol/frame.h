#pragma once
#include "protocol/NetBitStream.h"

// Returns a network frame that contains an encoded message.
inline NetBitStream frameOf(std::span<const std::byte> body) {
  NetBitStream frame;
  for (const auto byte : body) frame.Write(std::uint8_t(byte));
  frame.WriteEnd();
  return frame;
}
