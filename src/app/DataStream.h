#pragma once
// Reads and writes binary fields in memory, in either byte order. Reading and writing share one position. The game doesn't use
// this class yet: server messages use NetBitStream.
#include <algorithm>
#include <array>
#include <bit>
#include <cstddef>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

class DataStream {
public:
  explicit DataStream(bool isBigEndian) : mBEMode(isBigEndian) {}
  // Uses the caller's buffer. Writing past its end throws std::out_of_range.
  DataStream(std::span<std::byte> buffer, bool isBigEndian) : mBEMode(isBigEndian), fixed_(true), given_(buffer) {}

  bool mBEMode;  // true: big-endian
  std::size_t Position = 0;
  std::size_t Length() const { return bytes().size(); }
  std::vector<std::byte> ToByteArray() const { return {bytes().begin(), bytes().end()}; }

  void WriteByte(std::uint8_t value) { writeInteger(value); }
  void WriteSByte(std::int8_t value) { writeInteger(value); }
  void WriteInt16(std::uint16_t value) { writeInteger(value); }
  void WriteSInt16(std::int16_t value) { writeInteger(value); }
  void WriteInt32(std::uint32_t value) { writeInteger(value); }
  void WriteSInt32(std::int32_t value) { writeInteger(value); }
  void WriteInt64(std::uint64_t value) { writeInteger(value); }
  void WriteSInt64(std::int64_t value) { writeInteger(value); }
  void WriteString8(std::string_view value);   // up to 255 bytes; a longer text throws std::length_error
  void WriteString16(std::string_view value);  // up to 65,535 bytes
  void WriteRaw(std::span<const std::byte> bytes);

  // Reading a number past the end throws std::out_of_range. A text that is longer than the remaining bytes is cut off.
  std::uint8_t ReadByte() { return readInteger<std::uint8_t>(); }
  std::int8_t ReadSByte() { return readInteger<std::int8_t>(); }
  std::uint16_t ReadInt16() { return readInteger<std::uint16_t>(); }
  std::int16_t ReadSInt16() { return readInteger<std::int16_t>(); }
  std::uint32_t ReadInt32() { return readInteger<std::uint32_t>(); }
  std::int32_t ReadSInt32() { return readInteger<std::int32_t>(); }
  std::uint64_t ReadInt64() { return readInteger<std::uint64_t>(); }
  std::int64_t ReadSInt64() { return readInteger<std::int64_t>(); }
  std::string ReadString8() { return readText(ReadByte()); }
  std::string ReadString16() { return readText(ReadInt16()); }

private:
  bool fixed_ = false;
  std::span<std::byte> given_;
  std::vector<std::byte> grown_;

  std::span<const std::byte> bytes() const { return fixed_ ? given_ : std::span<const std::byte>(grown_); }
  void readRaw(std::span<std::byte> into);
  std::string readText(std::size_t length);

  template <class Integer>
  void writeInteger(Integer value) {
    auto bytes = std::bit_cast<std::array<std::byte, sizeof value>>(value);
    if (mBEMode) std::ranges::reverse(bytes);
    WriteRaw(bytes);
  }
  template <class Integer>
  Integer readInteger() {
    std::array<std::byte, sizeof(Integer)> bytes;
    readRaw(bytes);
    if (mBEMode) std::ranges::reverse(bytes);
    return std::bit_cast<Integer>(bytes);
  }
};
