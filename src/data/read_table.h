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
#include "engine/format.h"
#include "engine/script/stack.h"

namespace tables {

// Returns true if the tables have changed since version `generation` (0: not read yet). Sets `generation` to the current version.
bool isStale(unsigned& generation);
void keep(std::shared_ptr<const void> rows);
// Lets C++ code keep pointers to rows that scripts pass: `release` receives these rows instead of deleting them.
void keepRowsOfScripts(const std::type_info& row, void (*release)(void* row));
void logMissingRow(std::string_view table, const std::string& id);
void logInvalidRow(std::string_view table, std::string_view key, std::string_view why);  // logs "<table>[<key>]: this key <why>"
std::vector<std::string> idsOf(const ScriptTable& table, std::string_view name);

template <class Row>
using Id = std::remove_cvref_t<decltype(fields::get<0>(std::declval<Row&>()))>;

// Returns the rows sorted by id, because Lua tables have no fixed order. The first column is the id.
template <class Row>
std::vector<Row> rowsOf(const ScriptTable& table, std::string_view tableName) {
  lua_State* state = table.state;
  std::vector<std::pair<Id<Row>, std::string>> ids;
  for (const auto& id : idsOf(table, tableName)) {
    if constexpr (std::integral<Id<Row>>) {
      if (const auto number = parseLong(id)) ids.emplace_back(Id<Row>(*number), id);
      else logInvalidRow(tableName, id, "isn't a number");
    } else ids.emplace_back(id, id);
  }
  std::ranges::sort(ids);

  std::vector<Row> rows(ids.size());
  Row sample;
  luaL_checkstack(state, int(fields::count<Row>) + 8, "too many columns");
  const int names = lua_gettop(state) + 1;
  fields::eachNamed(sample, [&](std::string_view name, auto&) { script::push(state, name); });

  for (std::size_t i = 0; i < ids.size(); ++i) {
    script::push(state, ids[i].second);
    lua_rawget(state, table.index);
    int name = names;
    fields::each(rows[i], [&](auto& column) {
      lua_pushvalue(state, name++);
      if (lua_rawget(state, -2) != LUA_TNIL) script::read(state, -1, column);
      lua_pop(state, 1);
    });
    auto& id = fields::get<0>(rows[i]);
    if (id != Id<Row>() && id != ids[i].first) logInvalidRow(tableName, ids[i].second, "isn't the id that the row itself names");
    id = std::move(ids[i].first);
    lua_pop(state, 1);
  }
  return rows;
}

}  // namespace tables

template <class Row>
void DataConfigDictionary<Row>::read() const {
  if (!tables::isStale(generation_)) return;
  const ScriptTable table{std::string(name_)};
  if (!table) {
    generation_ = 0;  // so that the next access tries to read the table again
    return;
  }
  const auto rows = std::make_shared<const std::vector<Row>>(tables::rowsOf<Row>(table, name_));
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
