#pragma once
// Finds a table's rows by a key other than their id. If several rows have the same key, the one with the lowest id is returned.
//
//   RowIndex cities(ConfigUtil::mConfigCityData, [](const ConfigCity& city) { return std::pair(city.State, city.Num); });
//   if (const auto* city = cities.find({state, number})) ...
#include <map>

#include "data/DataConfigDictionary.h"

template <class Row, class KeyOf>
class RowIndex {
public:
  using Key = std::invoke_result_t<KeyOf, const Row&>;

  RowIndex(const DataConfigDictionary<Row>& table, KeyOf keyOf) : table_(table), keyOf_(keyOf) {}

  const Row* find(const Key& key) {
    if (indexed_ != table_.begin()) {  // first use, or the table was read again and has new rows
      rows_.clear();
      for (const auto& row : table_) rows_.emplace(keyOf_(row), &row);
      indexed_ = table_.begin();
    }
    const auto at = rows_.find(key);
    return at == rows_.end() ? nullptr : at->second;
  }

private:
  const DataConfigDictionary<Row>& table_;
  KeyOf keyOf_;
  const Row* indexed_ = nullptr;
  std::map<Key, const Row*> rows_;
};
