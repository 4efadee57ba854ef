#pragma once
// A map whose entries stay in the order in which they were added. Screens need this order when they show the rows of a table or a
// list from the server.
#include <algorithm>
#include <cstdint>
#include <functional>
#include <initializer_list>
#include <stdexcept>
#include <type_traits>
#include <utility>
#include <vector>

template <class Key, class Value>
class OrderedMap {
public:
  using key_type = Key;
  using mapped_type = Value;
  struct value_type {
    Key first;
    Value second;
    bool operator==(const value_type&) const = default;
  };
  using iterator = typename std::vector<value_type>::iterator;
  using const_iterator = typename std::vector<value_type>::const_iterator;

  OrderedMap() = default;
  OrderedMap(std::initializer_list<value_type> entries) {
    for (const auto& [key, value] : entries) (*this)[key] = value;
  }

  iterator begin() { return entries_.begin(); }
  iterator end() { return entries_.end(); }
  const_iterator begin() const { return entries_.begin(); }
  const_iterator end() const { return entries_.end(); }
  std::size_t size() const { return entries_.size(); }
  bool empty() const { return entries_.empty(); }

  // Pointers and iterators to entries become invalid when an entry is added or removed.
  template <class K>
  Value* find(const K& key) {
    const auto at = position(key);
    return at == none ? nullptr : &entries_[at].second;
  }
  template <class K>
  const Value* find(const K& key) const {
    return const_cast<OrderedMap*>(this)->find(key);
  }
  template <class K>
  bool contains(const K& key) const {
    return position(key) != none;
  }

  template <class K>
  Value& at(const K& key) {
    if (auto* value = find(key)) return *value;
    throw std::out_of_range("no such key in the map");
  }
  template <class K>
  const Value& at(const K& key) const {
    return const_cast<OrderedMap*>(this)->at(key);
  }

  // Returns the value of a key, or `otherwise` if the key is missing.
  template <class K>
  Value get(const K& key, Value otherwise = {}) const {
    const auto* value = find(key);
    return value ? *value : otherwise;
  }

  Value& operator[](const Key& key) {
    if (auto* value = find(key)) return *value;
    return append(key, Value{});
  }

  // Returns false and changes nothing if the key already exists.
  bool insert(Key key, Value value) {
    if (contains(key)) return false;
    append(std::move(key), std::move(value));
    return true;
  }

  // Replaces all entries. Returns false if a key occurs twice.
  bool assign(std::vector<value_type> entries) {
    entries_ = std::move(entries);
    reindex();
    const auto falls = [](const value_type& one, const value_type& next) { return !(one.first < next.first); };
    if (std::ranges::adjacent_find(entries_, falls) == entries_.end()) return true;
    for (std::size_t i = 0; i < entries_.size(); ++i)
      if (position(entries_[i].first) != i) return false;
    return true;
  }

  template <class K>
  bool erase(const K& key) {
    const auto at = position(key);
    if (at == none) return false;
    entries_.erase(entries_.begin() + std::ptrdiff_t(at));
    reindex();
    return true;
  }

  template <class Test>
  std::size_t eraseIf(Test test) {
    const auto erased = std::erase_if(entries_, test);
    if (erased) reindex();
    return erased;
  }

  void clear() {
    entries_.clear();
    slots_.clear();
  }

  bool operator==(const OrderedMap& other) const { return entries_ == other.entries_; }

private:
  static constexpr std::size_t none = std::size_t(-1), searchedInLine = 16;
  static constexpr std::uint32_t freeSlot = 0;

  std::vector<value_type> entries_;
  // Hash table: each slot contains an index in entries_ plus 1, or 0 if it is free. Empty while the map is small.
  std::vector<std::uint32_t> slots_;

  template <class K>
  std::size_t slotOf(const K& key) const {
    const auto hash = std::uint64_t(std::hash<K>{}(key)) * 0x9E37'79B9'7F4A'7C15u;
    return (hash ^ hash >> 32) & (slots_.size() - 1);
  }

  template <class K>
  std::size_t position(const K& key) const {
    // If `key` is an enumerator and the map's keys are numbers, converts it to a number.
    if constexpr (std::is_enum_v<K> && !std::is_enum_v<Key>) return search(Key(key));
    else return search(key);
  }

  template <class K>
  std::size_t search(const K& key) const {
    if (slots_.empty()) {
      for (std::size_t i = 0; i < entries_.size(); ++i)
        if (entries_[i].first == key) return i;
      return none;
    }
    for (auto slot = slotOf(key); slots_[slot] != freeSlot; slot = (slot + 1) & (slots_.size() - 1))
      if (entries_[slots_[slot] - 1].first == key) return slots_[slot] - 1;
    return none;
  }

  Value& append(Key key, Value value) {
    entries_.emplace_back(std::move(key), std::move(value));
    if (entries_.size() > searchedInLine) {
      if (entries_.size() * 2 > slots_.size()) reindex();
      else claimSlot(entries_.size() - 1);
    }
    return entries_.back().second;
  }

  void claimSlot(std::size_t at) {
    auto slot = slotOf(entries_[at].first);
    while (slots_[slot] != freeSlot) slot = (slot + 1) & (slots_.size() - 1);
    slots_[slot] = std::uint32_t(at + 1);
  }

  void reindex() {
    slots_.clear();
    if (entries_.size() <= searchedInLine) return;
    std::size_t size = 64;
    while (size < entries_.size() * 4) size *= 2;
    slots_.resize(size, freeSlot);
    for (std::size_t i = 0; i < entries_.size(); ++i) claimSlot(i);
  }
};
