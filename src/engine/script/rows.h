#pragma once
// Reads the rows of a design table. Its cells may come from a spreadsheet, so `true`, 1, 1.0, "1" and "1.0" are the same cell.
//
// In a column with text, the cells "", "0", 0, false and nil are all empty, and an empty cell keeps the default value of its
// field. So if the code compares a column with "0", its field needs this default: std::string Link = "0". If "0" is a value of
// the column, such as a weekday, the row's struct names it: static constexpr std::string_view columnWithZeros = "Days".
#include <algorithm>
#include <cmath>
#include <concepts>
#include <cstdint>
#include <limits>
#include <map>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/fields.h"
#include "engine/format.h"
#include "engine/script/stack.h"

namespace script {

template <class Row>
constexpr bool isZeroEmpty(std::string_view column) {
  if constexpr (requires { Row::columnWithZeros; }) return column != Row::columnWithZeros;
  else return true;
}

// These functions read the cell on top of the stack. They return what is wrong with the cell, such as "must be a number", or "".
std::string_view readCell(lua_State* state, std::string& column, bool isZeroEmpty = true);
std::string_view readCell(lua_State* state, double& column);
std::string_view readCell(lua_State* state, std::vector<std::int32_t>& column);
template <std::integral Int>
std::string_view readCell(lua_State* state, Int& column) {
  double number = 0;
  if (const auto mistake = readCell(state, number); !mistake.empty()) return mistake;
  const double rounded = std::round(number);
  const bool isWhole = std::abs(number - rounded) < 1e-6;  // spreadsheets calculate numbers such as 28.999999999999996
  column = cutToInt<Int>(isWhole ? rounded : number);
  if (!isWhole) return "must be a whole number";
  return double(column) == rounded ? "" : "is out of range";
}

// Logs that a constant of GlobalConfig must be a number. The table can't tell, because other constants are texts.
void logWrongConstant(int id, std::string_view text);

// Collects the cells of a table that can't be read, and logs one of them for each column.
class WrongCells {
public:
  explicit WrongCells(std::string_view table) : table_(table) {}
  ~WrongCells();
  WrongCells(const WrongCells&) = delete;
  WrongCells& operator=(const WrongCells&) = delete;

  void add(lua_State* state, std::string_view row, std::string_view column, std::string_view mistake);  // the cell on the stack

private:
  std::string_view table_;
  std::map<std::string, std::pair<std::string, int>, std::less<>> byColumn_;  // the first message, and the number of cells
};

struct RowKey {
  std::string key;  // as in the Lua table, but always a text
  std::string id;
};
// Returns the keys of all rows. The id of a row is its key. But a spreadsheet may number its rows, so if a key is a number and
// the row has an id in the column `idColumn`, that is its id. Leaves out empty rows, which spreadsheets export, too.
std::vector<RowKey> keysOf(lua_State* state, int table, std::string_view name, std::string_view idColumn, bool isZeroEmpty);
void pushRow(lua_State* state, int table, const std::string& key);
// Changes a Lua table so that scripts find the same rows and values in it as C++ code: keys become ids, and cells get the types of
// their columns.
void convertRows(lua_State* state, int table, std::string_view name);
void logInvalidRow(std::string_view table, std::string_view key, std::string_view why);  // logs "<table>[<key>]: this key <why>"

// Returns the rows of the Lua table at the stack index `table`, sorted by id, because Lua tables have no fixed order. The first
// column is the id. `tableName` is the table's name for the log.
template <class Row>
std::vector<Row> readRows(lua_State* state, int table, std::string_view tableName) {
  using Id = std::remove_cvref_t<decltype(fields::get<0>(std::declval<Row&>()))>;
  constexpr std::string_view idColumn = fields::name<Row, 0>;
  const int top = lua_gettop(state);
  std::vector<std::pair<Id, std::string>> ids;
  for (auto& [key, id] : keysOf(state, table, tableName, idColumn, isZeroEmpty<Row>(idColumn))) {
    if constexpr (std::integral<Id>) {
      if (const auto number = parseLong(id)) ids.emplace_back(Id(*number), std::move(key));
      else logInvalidRow(tableName, key, "isn't a number");
    } else ids.emplace_back(std::move(id), std::move(key));
  }
  std::ranges::sort(ids);

  std::vector<Row> rows(ids.size());
  Row sample;
  luaL_checkstack(state, int(fields::count<Row>) + 8, "too many columns");
  fields::eachNamed(sample, [&](std::string_view column, auto&) { push(state, column); });

  WrongCells wrong(tableName);
  for (std::size_t i = 0; i < ids.size(); ++i) {
    pushRow(state, table, ids[i].second);
    int name = top;  // stack index of the column's name
    fields::eachNamed(rows[i], [&]<class Field>(std::string_view column, Field& field) {
      lua_pushvalue(state, ++name);
      std::string_view mistake;
      if (lua_rawget(state, -2) != LUA_TNIL) {
        if constexpr (isText<Field>) mistake = readCell(state, field, isZeroEmpty<Row>(column));
        else mistake = readCell(state, field);
      }
      if (!mistake.empty()) wrong.add(state, ids[i].second, column, mistake);
      lua_pop(state, 1);
    });
    if (i > 0 && fields::get<0>(rows[i - 1]) == ids[i].first)
      logInvalidRow(tableName, ids[i].second, "has the id of another row");
    auto& id = fields::get<0>(rows[i]);
    if (id != Id() && id != ids[i].first) logInvalidRow(tableName, ids[i].second, "isn't the id that the row itself names");
    id = std::move(ids[i].first);
    lua_pop(state, 1);
  }
  lua_settop(state, top);
  return rows;
}

}  // namespace script
