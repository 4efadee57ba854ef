#pragma once
#include "data/DataConfigDictionary.h"

// For tables in which the last digits of an id are a level: two digits, or three if `levels` is 1000. Returns the row with this
// id, or if designers have removed this level, the row of the highest level that is left.
template <class Row>
const Row* levelRow(const DataConfigDictionary<Row>& table, std::int64_t id, std::int64_t levels = 100) {
  const auto* row = table.find(id);
  while (!row && id % levels > 0) row = table.find(--id);
  return row;
}
