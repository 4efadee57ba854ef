#include "protocol/NetBitStream.h"

#include <algorithm>
#include <limits>

#include "engine/utf8.h"

void NetBitStream::writeText(std::string_view text) {
  constexpr std::size_t longest = std::numeric_limits<std::uint16_t>::max();
  if (text.size() > longest)
    throw WireError("a text of " + std::to_string(text.size()) + " bytes, " + std::to_string(longest) +
                    " at the most can be sent");
  Write(std::uint16_t(text.size()));
  std::copy_n(reinterpret_cast<const std::byte*>(text.data()), text.size(), grow(text.size()));
}

// The limit is that of a buffer in blocks of 1024 bytes, one more than the body needs once it needs a second.
NetBitReader::NetBitReader(std::span<const std::byte> body) : body_(body) {
  constexpr std::size_t block = 1024;
  limit_ = body.size() <= block ? block : block * (1 + (body.size() + block - 1) / block);
}

void NetBitReader::readPastEnd(std::span<std::byte> into) {
  if (limit_ - offset_ < into.size()) throw WireError("the message is shorter than its fields");
  if (offset_ < body_.size()) std::ranges::copy(body_.subspan(offset_), into.begin());
  offset_ += into.size();
}

std::int32_t NetBitReader::readCount() {
  const auto count = Read<std::int32_t>();
  if (count > 0 && std::size_t(count) > limit_ - offset_) throw WireError("more elements than the message can hold");
  return count;
}

std::string NetBitReader::readText() {
  const std::size_t length = Read<std::uint16_t>();
  std::string text(length, '\0');
  if (offset_ <= body_.size() && body_.size() - offset_ >= length) {
    std::memcpy(text.data(), body_.data() + offset_, length);
    offset_ += length;
  } else {
    readPastEnd(std::as_writable_bytes(std::span(text)));
  }
  if (!utf8::valid(text)) text = utf8::repaired(text);
  return text;
}
