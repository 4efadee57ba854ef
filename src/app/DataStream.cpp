#include "app/DataStream.h"

#include <algorithm>
#include <stdexcept>

#include "engine/utf8.h"

namespace {

void checkLength(std::string_view text, std::size_t longest) {
  if (text.size() > longest)
    throw std::length_error("the string has " + std::to_string(text.size()) + " bytes, but only " + std::to_string(longest) +
                            " fit");
}

}  // namespace

void DataStream::WriteRaw(std::span<const std::byte> bytes) {
  const auto end = Position + bytes.size();
  if (end > Length()) {
    if (fixed_) throw std::out_of_range("written past the end of the buffer");
    grown_.resize(end);
  }
  std::ranges::copy(bytes, (fixed_ ? given_ : std::span(grown_)).begin() + std::ptrdiff_t(Position));
  Position = end;
}

void DataStream::readRaw(std::span<std::byte> into) {
  if (Position > Length() || Length() - Position < into.size()) throw std::out_of_range("read past the end of the buffer");
  std::ranges::copy_n(bytes().begin() + std::ptrdiff_t(Position), std::ptrdiff_t(into.size()), into.begin());
  Position += into.size();
}

void DataStream::WriteString8(std::string_view value) {
  checkLength(value, 0xFF);
  WriteByte(std::uint8_t(value.size()));
  WriteRaw(std::as_bytes(std::span(value)));
}

void DataStream::WriteString16(std::string_view value) {
  checkLength(value, 0xFFFF);
  WriteInt16(std::uint16_t(value.size()));
  WriteRaw(std::as_bytes(std::span(value)));
}

std::string DataStream::readText(std::size_t length) {
  const auto read = bytes().subspan(Position).first(std::min(length, Length() - Position));
  Position += read.size();
  return utf8::repaired({reinterpret_cast<const char*>(read.data()), read.size()});
}
