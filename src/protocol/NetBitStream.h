#pragma once
// The wire format of every value: little-endian, in the order of declaration, without tags or padding.
// NetBitStream writes a frame, NetBitReader reads a received body; both take whole records and containers of them.
#include <bit>
#include <concepts>
#include <cstddef>
#include <cstdint>
#include <cstring>
#include <memory>
#include <span>
#include <stdexcept>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/date_time.h"
#include "engine/fields.h"
#include "engine/ordered_map.h"

static_assert(std::endian::native == std::endian::little, "numbers are copied as they stand in memory");

struct WireError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

template <class T>
concept WireNumber = std::integral<T> || std::same_as<T, float>;

template <class T>
struct IsWireList : std::false_type {};
template <class T>
struct IsWireList<std::vector<T>> : std::true_type {};

template <class T>
struct IsWireMap : std::false_type {};
template <class K, class V>
struct IsWireMap<OrderedMap<K, V>> : std::true_type {};

class NetBitStream {
public:
  static constexpr std::size_t header_length = 4;  // the body's length stands in front of it

  template <class T>
  void Write(const T& value) {
    if constexpr (WireNumber<T>) {
      std::memcpy(grow(sizeof value), &value, sizeof value);
    } else if constexpr (std::is_enum_v<T>) {
      Write(std::int16_t(value));  // whatever width the enumeration declares
    } else if constexpr (std::same_as<T, DateTime> || std::same_as<T, TimeSpan>) {
      Write(value.Ticks);
    } else if constexpr (std::convertible_to<const T&, std::string_view>) {
      writeText(value);
    } else if constexpr (IsWireList<T>::value) {
      Write(std::int32_t(value.size()));
      for (const typename T::value_type& element : value) Write(element);
    } else if constexpr (IsWireMap<T>::value) {
      Write(std::int32_t(value.size()));
      for (const auto& [key, mapped] : value) {
        Write(key);
        Write(mapped);
      }
    } else {
      fields::each(value, [this](const auto& field) { this->Write(field); });
    }
  }

  // Stores the body's length in front of it: the frame is complete.
  void WriteEnd() {
    const auto length = std::int32_t(BodyLength());
    std::memcpy(bytes_.data(), &length, sizeof length);
  }

  std::size_t BodyLength() const { return length_ - header_length; }
  std::span<const std::byte> frame() const { return std::span(bytes_).first(length_); }
  std::span<const std::byte> body() const { return frame().subspan(header_length); }

private:
  std::vector<std::byte> bytes_ = std::vector<std::byte>(64);
  std::size_t length_ = header_length;

  std::byte* grow(std::size_t size) {
    const auto at = length_;
    length_ += size;
    if (length_ > bytes_.size()) bytes_.resize(length_ * 2);
    return bytes_.data() + at;
  }
  void writeText(std::string_view text);
};

class NetBitReader {
public:
  explicit NetBitReader(std::span<const std::byte> body);

  template <class T>
  void Read(T& value) {
    if constexpr (std::same_as<T, bool>) {
      value = Read<std::uint8_t>() == 1;
    } else if constexpr (WireNumber<T>) {
      if (body_.size() - offset_ >= sizeof value && offset_ <= body_.size()) {
        std::memcpy(&value, body_.data() + offset_, sizeof value);
        offset_ += sizeof value;
      } else {
        value = std::bit_cast<T>(readPastEnd<sizeof value>());
      }
    } else if constexpr (std::is_enum_v<T>) {
      value = T(Read<std::int16_t>());
    } else if constexpr (std::same_as<T, DateTime>) {
      value.Ticks = Read<std::int64_t>();
      if (value.Ticks < 0 || value.Ticks > DateTime::maxTicks) throw WireError("a date out of range");
    } else if constexpr (std::same_as<T, TimeSpan>) {
      Read(value.Ticks);
    } else if constexpr (std::same_as<T, std::string>) {
      value = readText();
    } else if constexpr (IsWireList<T>::value) {
      for (auto left = readCount(); left > 0; --left) {
        if constexpr (std::same_as<T, std::vector<bool>>) value.push_back(Read<bool>());
        else Read(value.emplace_back());
      }
    } else if constexpr (IsWireMap<T>::value) {
      for (auto left = readCount(); left > 0; --left) {
        auto key = Read<typename T::key_type>();
        if (!value.insert(std::move(key), Read<typename T::mapped_type>())) throw WireError("a key that comes twice");
      }
    } else {
      fields::each(value, [this](auto& field) { this->Read(field); });
    }
  }

  template <class T>
  T Read() {
    T value{};
    Read(value);
    return value;
  }

private:
  std::span<const std::byte> body_;
  std::size_t offset_ = 0;
  std::size_t limit_;  // answers of a failure leave out their last fields: these read as zero, up to here

  template <std::size_t N>
  std::array<std::byte, N> readPastEnd() {
    std::array<std::byte, N> bytes{};
    readPastEnd(bytes);
    return bytes;
  }
  void readPastEnd(std::span<std::byte> into);
  std::int32_t readCount();
  std::string readText();
};
