#pragma once
// The format of network messages: little-endian values in the order of declaration, without tags or padding.
// NetBitStream writes a network frame. NetBitReader reads the body of a received frame. Both handle whole structs and containers.
#include <algorithm>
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
#include <utility>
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
inline constexpr bool isWireList = false;
template <class T>
inline constexpr bool isWireList<std::vector<T>> = true;

template <class T>
inline constexpr bool isWireMap = false;
template <class K, class V>
inline constexpr bool isWireMap<OrderedMap<K, V>> = true;

// True for types whose bytes are the same in memory and in a message: numbers, and structs of numbers without padding. Their
// bytes are copied in one step.
template <class T>
consteval bool isWireImage() {
  if constexpr (std::same_as<T, bool> || std::same_as<T, DateTime> || !std::is_trivially_copyable_v<T> || std::is_enum_v<T>) {
    return false;
  } else if constexpr (WireNumber<T>) {
    return true;
  } else {
    const auto all = []<class... Field>(Field&...) {
      return std::bool_constant<(isWireImage<Field>() && ...) && sizeof(T) == (sizeof(Field) + ... + 0)>();
    };
    return decltype(fields::with(std::declval<T&>(), all))::value;
  }
}

class NetBitStream {
public:
  static constexpr std::size_t header_length = 4;  // size in bytes of the length field in front of the body

  template <class T>
  void Write(const T& value) {
    if constexpr (isWireImage<T>()) {
      std::memcpy(grow(sizeof value), &value, sizeof value);
    } else if constexpr (std::same_as<T, bool>) {
      Write(std::uint8_t(value));
    } else if constexpr (std::is_enum_v<T>) {
      Write(std::int16_t(value));  // all enumerations are sent as 16 bits
    } else if constexpr (std::same_as<T, DateTime>) {
      Write(value.Ticks);
    } else if constexpr (std::convertible_to<const T&, std::string_view>) {
      writeText(value);
    } else if constexpr (isWireList<T> || isWireMap<T>) {
      Write(std::int32_t(value.size()));
      for (const typename T::value_type& element : value) Write(element);
    } else {
      fields::each(value, [this](const auto& field) { this->Write(field); });
    }
  }

  // Completes the frame by storing the body's length in front of the body.
  void WriteEnd() {
    const auto length = std::int32_t(BodyLength());
    std::memcpy(bytes_.get(), &length, sizeof length);
  }

  std::size_t BodyLength() const { return length_ - header_length; }
  std::span<const std::byte> frame() const { return {bytes_.get(), length_}; }
  std::span<const std::byte> body() const { return frame().subspan(header_length); }

private:
  std::size_t capacity_ = 64, length_ = header_length;
  std::unique_ptr<std::byte[]> bytes_ = std::make_unique_for_overwrite<std::byte[]>(capacity_);

  std::byte* grow(std::size_t size) {
    if (capacity_ - length_ < size) enlarge(size);
    return bytes_.get() + std::exchange(length_, length_ + size);
  }
  void enlarge(std::size_t size);
  void writeText(std::string_view text);
};

class NetBitReader {
public:
  explicit NetBitReader(std::span<const std::byte> body);

  template <class T>
  void Read(T& value) {
    if constexpr (std::same_as<T, bool>) {
      value = Read<std::uint8_t>() == 1;
    } else if constexpr (isWireImage<T>()) {
      copyNext(&value, sizeof value);
    } else if constexpr (std::is_enum_v<T>) {
      value = T(Read<std::int16_t>());
    } else if constexpr (std::same_as<T, DateTime>) {
      value.Ticks = Read<std::int64_t>();
      if (value.Ticks < 0 || value.Ticks > DateTime::maxTicks) throw WireError("the date is out of range");
    } else if constexpr (std::same_as<T, std::string>) {
      value = readText();
    } else if constexpr (isWireList<T>) {
      readList(value);
    } else if constexpr (isWireMap<T>) {
      if (!value.assign(Read<std::vector<typename T::value_type>>())) throw WireError("the map contains a key twice");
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
  const std::byte* next_;
  const std::byte* end_;
  // A message can omit its last fields, which are read as 0. `zeros_` is the number of missing bytes that are still allowed.
  std::size_t zeros_;

  std::size_t left() const { return std::size_t(end_ - next_); }
  void copyNext(void* to, std::size_t size) {
    if (left() < size) return copyPastEnd(to, size);
    std::memcpy(to, next_, size);
    next_ += size;
  }
  void copyPastEnd(void* to, std::size_t size);
  std::size_t readCount(std::size_t leastSize);
  std::string readText();

  template <class Element>
  void readList(std::vector<Element>& list) {
    constexpr bool image = isWireImage<Element>();
    const auto count = readCount(image ? sizeof(Element) : 1);
    if constexpr (image) {
      list.resize(count);
      if (count > 0) copyNext(list.data(), count * sizeof(Element));
    } else {
      constexpr std::size_t most = 1 + 65'536 / sizeof(Element);  // limits the memory that a wrong count can reserve
      list.reserve(std::min(count, most));
      for (std::size_t i = 0; i < count; ++i) {
        if constexpr (std::same_as<Element, bool>) list.push_back(Read<bool>());
        else Read(list.emplace_back());
      }
    }
  }
};
