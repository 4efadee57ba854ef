#pragma once
// A design table: its rows, sorted by id. It is read at its first use, and again after ConfigUtil::ReInit.
// Rows never move or go: a pointer to one stays good, and shows the row as it was when the table was read.
#include <concepts>
#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>
#include <type_traits>

#include "engine/type_name.h"

// A row's id: a number, an enumeration's value, or a text (of a number too, as award strings and links bring it).
class RowId {
public:
  template <class T>
    requires(std::integral<T> || std::is_enum_v<T>)
  RowId(T id) : number_(std::int64_t(id)) {}
  template <class T>
    requires std::convertible_to<const T&, std::string_view>
  RowId(const T& id) : isText_(true), text_(id) {}

  std::int64_t number() const;  // the smallest where the text is none
  std::string text() const { return isText_ ? std::string(text_) : std::to_string(number_); }

private:
  bool isText_ = false;
  std::int64_t number_ = 0;
  std::string_view text_;
};

template <class Row>
class DataConfigDictionary {
public:
  constexpr explicit DataConfigDictionary(std::string_view name = typeName<Row>()) : name_(name) {}

  const Row* operator[](RowId id) const;  // none, and told once in the log, where the table has no such row
  const Row* find(RowId id) const;        // the same without a word
  bool ContainsKey(RowId id) const { return find(id) != nullptr; }

  const Row* begin() const { return read(), rows_; }
  const Row* end() const { return begin() + size_; }
  std::size_t size() const { return read(), size_; }

private:
  std::string_view name_;  // of the script module Data/<name>, which holds the rows
  mutable const Row* rows_ = nullptr;
  mutable std::size_t size_ = 0;
  mutable unsigned generation_ = 0;

  void read() const;
};
