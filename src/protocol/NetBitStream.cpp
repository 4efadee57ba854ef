/*
 * Holds the parts of the message format that aren't templates: growth of the write buffer, texts,
 * and the checks for short or wrong bodies. A reader sets its allowance of missing bytes once, and
 * all later reads draw on it.
 */
#include "protocol/NetBitStream.h"

#include <algorithm>
#include <limits>

#include "engine/utf8.h"

void NetBitStream::enlarge(std::size_t size) {
  // Doubling keeps repeated small writes cheap: 100 more bytes after the 4 of the header give a
  // capacity of 208.
  capacity_ = (length_ + size) * 2;
  auto larger = std::make_unique_for_overwrite<std::byte[]>(capacity_);
  std::copy_n(bytes_.get(), length_, larger.get());
  bytes_ = std::move(larger);
}

void NetBitStream::writeText(std::string_view text) {
  constexpr std::size_t longest = std::numeric_limits<std::uint16_t>::max();
  if (text.size() > longest)
    throw WireError("the string has " + std::to_string(text.size()) + " bytes, but only " + std::to_string(longest) +
                    " can be sent");
  // The check above keeps this cast from cutting off the length, which counts bytes, not
  // characters.
  Write(std::uint16_t(text.size()));
  std::copy_n(reinterpret_cast<const std::byte*>(text.data()), text.size(), grow(text.size()));
}

// A message can omit its last fields: they are read as 0. `zeros_` limits the number of missing bytes.
NetBitReader::NetBitReader(std::span<const std::byte> body) {
  static constexpr std::byte nothing{};  // replaces the null pointer of an empty body, because memcpy doesn't accept null
  next_ = body.empty() ? &nothing : body.data();
  end_ = next_ + body.size();
  constexpr std::size_t block = 1024;
  // A body of 100 bytes may lack 924, one of 1024 none, and one of 1025 may lack 2047, because its
  // buffer is 3072.
  const auto buffer = body.size() <= block ? block : block * (1 + (body.size() + block - 1) / block);
  zeros_ = buffer - body.size();
}

void NetBitReader::copyPastEnd(void* to, std::size_t size) {
  const auto missing = size - left();
  if (missing > zeros_) throw WireError("the message is shorter than its fields");
  zeros_ -= missing;
  // std::copy returns the end of the bytes that were left, so the zeros follow them directly.
  std::memset(std::copy(next_, end_, static_cast<std::byte*>(to)), 0, missing);
  next_ = end_;
}

std::size_t NetBitReader::readCount(std::size_t leastSize) {
  const auto count = std::size_t(std::max(Read<std::int32_t>(), 0));
  // Checked before the caller reserves memory. With 8 bytes left and 1012 zeros allowed, at most
  // 255 four-byte elements pass.
  if (count > (left() + zeros_) / leastSize) throw WireError("more elements than the message can hold");
  return count;
}

std::string NetBitReader::readText() {
  std::string text(Read<std::uint16_t>(), '\0');
  copyNext(text.data(), text.size());
  if (!utf8::valid(text)) text = utf8::repaired(text);
  return text;
}
