/*
 * Packs named assets into one string of bytes and reads them back. pack() has to build the content
 * first, because the digest in front of it covers all of it. read() checks the head and the digest
 * before it parses any length, and throws Damaged if one of them is wrong or the bytes run out.
 */
#include "engine/bundle.h"

#include <cstdint>

#include "engine/digest.h"

// The head, the SHA-256 of all that follows it, then each asset: the length of its name, its name, its length, its content.
namespace bundle {

namespace {

constexpr std::string_view head = "BUNDLE 1\n";
constexpr std::size_t digestLength = 64;

// Writes four bytes, the lowest first: 300 becomes 44, 1, 0, 0.
void putLength(std::string& bytes, std::size_t length) {
  for (int shift = 0; shift < 32; shift += 8) bytes += char(length >> shift);
}

std::string_view take(std::string_view& bytes, std::size_t length) {
  if (bytes.size() < length) throw Damaged("a bundle ends too early");
  const auto taken = bytes.substr(0, length);
  bytes.remove_prefix(length);
  return taken;
}

std::string_view takeCounted(std::string_view& bytes) {
  std::size_t length = 0;
  // Without the cast to an unsigned byte, a negative char would set all higher bits of the length.
  for (int shift = 0; const char byte : take(bytes, 4)) length |= std::size_t(std::uint8_t(byte)) << std::exchange(shift, shift + 8);
  return take(bytes, length);
}

}  // namespace

std::string pack(const Assets& assets) {
  std::string content;
  for (const auto& [name, asset] : assets)
    for (const auto& text : {name, asset}) {
      if (text.size() > UINT32_MAX) throw std::length_error(name + " is too large for a bundle");
      putLength(content, text.size());
      content += text;
    }
  return std::string(head) + digest::sha256(content) + content;
}

Assets read(std::string_view bytes) {
  if (!bytes.starts_with(head)) throw Damaged("this is no bundle of version 1");
  bytes.remove_prefix(head.size());
  const auto expected = take(bytes, digestLength);
  if (expected != digest::sha256(bytes)) throw Damaged("a bundle's content isn't what its digest says");
  Assets assets;
  while (!bytes.empty()) {
    // The name is taken in its own statement, because the order in which function arguments are
    // evaluated isn't fixed.
    const std::string name(takeCounted(bytes));
    assets.insert(name, std::string(takeCounted(bytes)));
  }
  return assets;
}

}  // namespace bundle
