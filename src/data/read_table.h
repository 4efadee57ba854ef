#pragma once
// Reads the rows of a table with design data from a Lua script. Only read_table.cpp and the source files that
// scripts/templates.py generates include this header.
#include <algorithm>
#include <deque>
#include <memory>
#include <vector>

#include "data/DataConfigDictionary.h"
#include "data/script_table.h"
#include "engine/fields.h"
#include "engine/script/rows.h"

namespace tables {

// Returns true if the tables have changed since version `generation` (0: not read yet). Sets `generation` to the current version.
bool isStale(unsigned& generation);
void keep(std::shared_ptr<const void> rows);
// Lets C++ code keep pointers to rows that scripts pass: `release` receives these rows instead of deleting them.
void keepRowsOfScripts(const std::type_info& row, void (*release)(void* row));
void logMissingRow(std::string_view table, const std::string& id);

template <class Row>
using Id = std::remove_cvref_t<decltype(fields::get<0>(std::declval<Row&>()))>;

}  // namespace tables

template <class Row>
void DataConfigDictionary<Row>::read() const {
  if (!tables::isStale(generation_)) return;
  const ScriptTable table{std::string(name_)};
  if (!table) {
    generation_ = 0;  // so that the next access tries to read the table again
    return;
  }
  const auto rows = std::make_shared<const std::vector<Row>>(script::readRows<Row>(table.state, table.index, name_));
  tables::keep(rows);
  rows_ = rows->data();
  size_ = rows->size();
  tables::keepRowsOfScripts(typeid(Row*), [](void* row) {
    static auto& kept = *new std::deque<std::unique_ptr<const Row>>;
    kept.emplace_back(static_cast<const Row*>(row));
    if (kept.size() > 100'000) kept.pop_front();  // limits the memory
  });
}

template <class Row>
const Row* DataConfigDictionary<Row>::find(RowId id) const {
  const auto idOf = [](const Row& row) -> const auto& { return fields::get<0>(row); };
  const auto search = [&](const auto& wanted) -> const Row* {
    const auto* row = std::ranges::lower_bound(begin(), end(), wanted, {}, idOf);
    return row != end() && idOf(*row) == wanted ? row : nullptr;
  };
  if constexpr (std::integral<tables::Id<Row>>) return search(id.number());
  else return search(id.text());
}

template <class Row>
const Row* DataConfigDictionary<Row>::operator[](RowId id) const {
  const Row* row = find(id);
  if (!row) tables::logMissingRow(name_, id.text());
  return row;
}
