#pragma once
// A table with design data. Its rows are sorted by id. They are read at the first use, and again after ConfigUtil::ReInit(). Old
// rows are never deleted, so a pointer to an old row stays valid, but shows the old values.
#include <concepts>
#include <cstddef>
#include <cstdint>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/type_name.h"

// The id of a row. The text "30" finds the same row as the number 30, because awards and links contain ids as text.
class RowId {
public:
  template <class T>
    requires(std::integral<T> || std::is_enum_v<T>)
  RowId(T id) : number_(std::int64_t(id)) {}
  template <class T>
    requires std::convertible_to<const T&, std::string_view>
  RowId(const T& id) : isText_(true), text_(id) {}

  std::int64_t number() const;  // returns the smallest std::int64_t if the id is a text that isn't a number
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

  const Row* operator[](RowId id) const;  // returns null and logs an error (once for each id) if the row doesn't exist
  const Row* find(RowId id) const;        // like operator[], but logs nothing
  bool ContainsKey(RowId id) const { return find(id) != nullptr; }

  const Row* begin() const { return read(), rows_; }
  const Row* end() const { return begin() + size_; }
  std::size_t size() const { return read(), size_; }

  // Returns pointers to all rows, or to those for which `isWanted` returns true.
  std::vector<const Row*> rows() const {
    return rows([](const Row&) { return true; });
  }
  template <std::predicate<const Row&> Test>
  std::vector<const Row*> rows(Test isWanted) const {
    std::vector<const Row*> found;
    for (const auto& row : *this)
      if (isWanted(row)) found.push_back(&row);
    return found;
  }

private:
  std::string_view name_;  // the rows are in the script module Data/<name>
  mutable const Row* rows_ = nullptr;
  mutable std::size_t size_ = 0;
  mutable unsigned generation_ = 0;

  void read() const;
};
