#pragma once
// Gives the servers access to the design tables. The rows are read from content/tables; their structs are declared in
// src/data/tables.
//
//   for (const auto& state : table<ConfigState>()) ...
#include <algorithm>
#include <mutex>
#include <vector>

#include "answers.h"
#include "engine/script/rows.h"
#include "engine/script/table.h"
#include "engine/type_name.h"
#include "protocol/EProtocolResult.h"
#include "rules/hours.h"
#include "rules/levels.h"

class TableFile {
public:
  explicit TableFile(const std::string& name);  // throws if the file is missing or invalid
  ~TableFile() { lua_close(state); }
  TableFile(const TableFile&) = delete;
  TableFile& operator=(const TableFile&) = delete;

  lua_State* const state;  // the table is on top of this Lua stack
};

inline std::mutex tablesMutex;  // several threads read tables, and script::registerRecord() changes shared data

template <class Row>
const std::vector<Row>& table() {
  static const std::vector<Row> rows = [] {
    const std::scoped_lock alone(tablesMutex);
    script::registerRecord<Row>();
    const TableFile file{std::string(typeName<Row>())};
    for (lua_pushnil(file.state); lua_next(file.state, -2); lua_pop(file.state, 1))
      script::reportUnknownFields(file.state, -1, typeid(Row*));
    return script::readRows<Row>(file.state, lua_gettop(file.state), typeName<Row>());
  }();
  return rows;
}

// Returns null if no row has this id.
template <class Row>
const Row* row(std::int32_t id) {
  const auto& rows = table<Row>();
  const auto at = std::ranges::lower_bound(rows, id, {}, [](const Row& row) { return fields::get<0>(row); });
  return at != rows.end() && fields::get<0>(*at) == id ? &*at : nullptr;
}

// Returns the row with this id. Throws a Refusal if there is none.
template <class Row>
const Row& known(std::int32_t id, EProtocolResult why = EProtocolResult::配置ID错误) {
  const auto* found = row<Row>(id);
  if (!found) refuse(why);
  return *found;
}

// Returns the row of a level, or if designers have removed it, the row of the highest level that is left (see rules/levels.h).
template <class Row>
const Row* levelRow(std::int64_t id, std::int64_t levels = rules::wholeId) {
  return rules::levelRow(table<Row>(), id, levels);
}

// Like levelRow(), but returns the id of the row. Returns `id` if there is no row.
template <class Row>
std::int32_t highestLeft(std::int32_t id, std::int64_t levels = rules::wholeId) {
  const auto* found = levelRow<Row>(id, levels);
  return found ? fields::get<0>(*found) : id;
}

bool isWithin(std::string_view hours, DateTime now = DateTime::Now());  // `hours`: "12:00-14:00|19:00-21:00"
