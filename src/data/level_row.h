#pragma once
#include "data/DataConfigDictionary.h"
#include "rules/levels.h"

// Returns the row of a level, or if designers have removed it, the row of the highest level that is left (see rules/levels.h).
template <class Row>
const Row* levelRow(const DataConfigDictionary<Row>& table, std::int64_t id, std::int64_t levels = rules::wholeId) {
  return rules::levelRow(table, id, levels);
}
