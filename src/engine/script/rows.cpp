/*
 * Turns the loosely typed cells of a Lua design table into typed values, and the keys of its rows
 * into ids. keysOf() walks the table and pairs each usable key with an id, and pushRow() later
 * finds the row again by that key. The readCell() overloads interpret the cell on top of the stack
 * and return a mistake as text, which WrongCells gathers by column until its destructor logs it.
 * convertRows() joins these steps and rewrites the table in place. The stack index `table` must be
 * absolute, because other values are pushed before it is used.
 */
#include "engine/script/rows.h"

#include <fmt/format.h>

#include <array>
#include <functional>
#include <span>

#include "engine/log.h"
#include "engine/script/classes.h"

namespace script {

namespace {

constexpr std::array<std::string_view, 8> spreadsheetErrors{"#N/A",   "#REF!", "#VALUE!", "#DIV/0!",
                                                            "#NAME?", "#NUM!", "#NULL!",  "#ERROR!"};
constexpr std::array<std::string_view, 3> yes{"TRUE", "True", "true"}, no{"FALSE", "False", "false"};

// The view points into Lua's own string, so it is valid only while Lua keeps that string. A number
// is changed to a string on the stack itself, so this must not be called on a key during lua_next.
std::string_view stringOf(lua_State* state, int index) {
  std::size_t length = 0;
  const char* const text = lua_tolstring(state, index, &length);
  return {text, length};
}

// Returns a text or number as text. A whole number has no decimals: 12.0, "12.0" and "1.2E1" become "12".
std::string textOf(lua_State* state, int index) {
  // Only a text with a dot is parsed as a number, so "007" keeps its zeros, while "7.0" becomes
  // "7". Below 1e15 a double holds whole numbers exactly and the cast can't overflow.
  std::optional<double> number;
  if (lua_type(state, index) == LUA_TNUMBER) number = lua_tonumber(state, index);
  else if (const auto text = stringOf(state, index); text.contains('.')) number = parseDouble(text);
  if (number && *number == std::round(*number) && std::abs(*number) < 1e15) return fmt::format("{}", std::int64_t(*number));
  return std::string(stringOf(state, index));
}

std::string wrongCell(std::string_view table, std::string_view row, std::string_view column, std::string_view cell,
                      std::string_view mistake) {
  return fmt::format("{}[{}].{} = {}: this cell {}", table, row, column, cell, mistake);
}

// Returns whether all cells of the row on top of the stack are empty, except for its id.
bool isRowEmpty(lua_State* state, std::string_view idColumn) {
  for (lua_pushnil(state); lua_next(state, -2); lua_pop(state, 1)) {
    // An unreadable cell, such as "#N/A" or an empty list, leaves `cell` empty and so counts as
    // empty, too. So does 0.
    std::string cell;
    const bool isList = lua_istable(state, -1) && lua_rawlen(state, -1) > 0;
    if (!isList) readCell(state, cell);
    // The type of the key is tested first, because stringOf() would change a numeric key and
    // confuse lua_next.
    if ((!isList && cell.empty()) || (lua_type(state, -2) == LUA_TSTRING && stringOf(state, -2) == idColumn)) continue;
    // Leaving the loop early means that both the value and the key must go, so that the row is on
    // top again.
    lua_pop(state, 2);
    return false;
  }
  return true;
}

}  // namespace

std::string_view readCell(lua_State* state, std::string& column, bool isZeroEmpty) {
  std::string text;
  switch (lua_type(state, -1)) {
    case LUA_TBOOLEAN: text = lua_toboolean(state, -1) ? "1" : "0"; break;
    case LUA_TNUMBER:
    case LUA_TSTRING: text = textOf(state, -1); break;
    default: return "must be a text";
  }
  if (std::ranges::count(yes, text)) text = "1";
  else if (std::ranges::count(no, text)) text = "0";
  if (text.starts_with('#') && std::ranges::count(spreadsheetErrors, text)) return "is an error of the spreadsheet";
  // An empty cell isn't a mistake: it leaves `column` as it was, which keeps the field's default
  // value.
  if (!text.empty() && (text != "0" || !isZeroEmpty)) column = std::move(text);
  return "";
}

std::string_view readCell(lua_State* state, double& column) {
  int isNumber = lua_isboolean(state, -1);
  double number = isNumber ? lua_toboolean(state, -1) : lua_tonumberx(state, -1, &isNumber);
  if (!isNumber && lua_type(state, -1) == LUA_TSTRING) {
    const auto text = stringOf(state, -1);
    // Lua has already refused this text as a number, so it can only be a yes (1), or a no or an
    // empty text (0). Other texts stay a mistake.
    number = std::ranges::count(yes, text) > 0;
    isNumber = number != 0 || text.empty() || std::ranges::count(no, text) > 0;
  }
  if (!isNumber || !std::isfinite(number)) return "must be a number";
  column = number;
  return "";
}

std::string_view readCell(lua_State* state, std::vector<std::int32_t>& column) {
  if (!lua_istable(state, -1)) {
    // Anything that reads as 0, such as "", "0" or false, is an empty cell and leaves the list
    // unchanged.
    double number = 0;
    return readCell(state, number).empty() && number == 0 ? "" : "must be a list, such as {5, 6}";
  }
  std::string_view mistake;
  column.resize(lua_rawlen(state, -1));
  for (std::size_t i = 0; i < column.size(); ++i) {
    lua_rawgeti(state, -1, lua_Integer(i + 1));
    if (const auto wrong = readCell(state, column[i]); !wrong.empty()) mistake = "must be a list of numbers";
    lua_pop(state, 1);
  }
  return mistake;
}

void WrongCells::add(lua_State* state, std::string_view row, std::string_view column, std::string_view mistake) {
  auto& [message, count] = byColumn_[std::string(column)];
  // Only the first wrong cell of a column is quoted. Later ones just raise the count, so five
  // wrong cells log one message that ends with "; 4 more in this column".
  if (++count > 1) return;
  const std::string_view quote = lua_type(state, -1) == LUA_TSTRING ? "\"" : "";
  // luaL_tolstring pushes the text that it returns, so the pop below restores the cell to the top.
  message = wrongCell(table_, row, column, fmt::format("{0}{1}{0}", quote, luaL_tolstring(state, -1, nullptr)), mistake);
  lua_pop(state, 1);
}

void logWrongConstant(int id, std::string_view text) {
  logs::once(logs::Kind::Error,
             wrongCell("GlobalConfig", std::to_string(id), "Value", fmt::format("\"{}\"", text), "must be a number"));
}

WrongCells::~WrongCells() {
  for (const auto& [column, wrong] : byColumn_)
    logs::once(logs::Kind::Error,
               wrong.first + (wrong.second > 1 ? fmt::format("; {} more in this column", wrong.second - 1) : ""));
}

std::vector<RowKey> keysOf(lua_State* state, int table, std::string_view name, std::string_view idColumn, bool isZeroEmpty) {
  std::vector<RowKey> keys;
  for (lua_pushnil(state); lua_next(state, table); lua_pop(state, 1)) {
    const bool isNumber = lua_type(state, -2) == LUA_TNUMBER;
    // luaL_tolstring pushes a separate text and leaves the key itself unchanged for lua_next.
    // textOf() then reads this text, so the key "12.0" gets the id "12".
    std::string key = luaL_tolstring(state, -2, nullptr);
    std::string id = textOf(state, -1);
    lua_pop(state, 1);
    if (!isNumber && lua_type(state, -2) != LUA_TSTRING) logInvalidRow(name, key, "must be a text or a number");
    else if (!lua_istable(state, -1)) logInvalidRow(name, key, "has no row");
    else {
      const bool isEmpty = isRowEmpty(state, idColumn);
      if (isNumber) {
        push(state, idColumn);
        // Key 3 with 101 in the id column gets the id "101". Without such a cell the id stays "3",
        // unless the row is empty: then the id is cleared and the row is left out silently.
        if (lua_rawget(state, -2) != LUA_TNIL || isEmpty) {
          id.clear();
          readCell(state, id, false);
        }
        lua_pop(state, 1);
      }
      // If the rest of the row is empty, an id of 0 is an empty cell, too, unless 0 is a value of this column.
      if (isEmpty && id == "0" && (isZeroEmpty || std::ranges::count(keys, id, &RowKey::id))) id.clear();
      if (!id.empty()) keys.push_back({std::move(key), std::move(id)});
      else if (!isEmpty) logInvalidRow(name, key, "has a row without an id");
    }
  }
  return keys;
}

// The key must come from keysOf(), which turned numeric keys into text, so a failed search by text
// is repeated with the number. For a text that isn't a number, lua_stringtonumber would push
// nothing and lua_rawget would take the wrong value as the key.
void pushRow(lua_State* state, int table, const std::string& key) {
  push(state, key);
  if (lua_rawget(state, table) != LUA_TNIL) return;
  lua_pop(state, 1);
  lua_stringtonumber(state, key.c_str());
  lua_rawget(state, table);
}

namespace {

// Replaces the cell on top of the stack by a value of its column's type. Returns what is wrong with the cell.
template <class Column>
std::string_view convertCell(lua_State* state) {
  Column value{};
  std::string_view mistake;
  if constexpr (isText<Column>) mistake = readCell(state, value, false);
  else mistake = readCell(state, value);
  lua_pop(state, 1);
  // When convertRow() stores this nil, Lua removes the cell from the row, so scripts see an empty
  // text as a missing field.
  if (isText<Column> && value == Column()) lua_pushnil(state);  // the column's default value can be "0"
  else push(state, value);
  return mistake;
}

std::string_view convertCell(lua_State* state, const Type* column) {
  if (column == typeOf<std::string>) return convertCell<std::string>(state);
  if (column == typeOf<double>) {
    const auto mistake = convertCell<double>(state);
    int isWhole = 0;
    const auto whole = lua_tointegerx(state, -1, &isWhole);
    if (isWhole) lua_pop(state, 1), push(state, whole);  // in a text, Lua would write the number 8 as "8.0"
    return mistake;
  }
  if (column == typeOf<std::vector<std::int32_t>>) return convertCell<std::vector<std::int32_t>>(state);
  return convertCell<std::int64_t>(state);
}

// Converts all cells of the row on top of the stack.
void convertRow(lua_State* state, std::string_view key, std::span<const Field> columns, WrongCells& wrong) {
  for (const auto& column : columns) {
    push(state, column.name);
    // lua_rawget uses up this copy of the name. The other one stays below for lua_rawset.
    lua_pushvalue(state, -1);
    if (lua_rawget(state, -3) == LUA_TNIL) {
      lua_pop(state, 2);
      continue;
    }
    // The original cell is kept beside the converted one, because WrongCells::add() quotes the
    // cell on top of the stack. After lua_insert the original is on top, and once it is popped,
    // the name and the new value are in the order that lua_rawset needs.
    lua_pushvalue(state, -1);
    const auto mistake = convertCell(state, column.type);
    lua_insert(state, -2);
    if (!mistake.empty()) wrong.add(state, key, column.name, mistake);
    lua_pop(state, 1);
    lua_rawset(state, -3);
  }
}

}  // namespace

void convertRows(lua_State* state, int table, std::string_view name) {
  std::vector<Field> columns;
  std::string_view columnWithZeros;
  for (const auto& type : {std::string(name), std::string(name) + "Combat"}) {  // ConfigWarrior has two types of rows
    const auto* known = classNamed(type);
    for (const auto& field : known ? known->fields : std::span<const Field>()) {
      if (!field.isStatic) columns.push_back(field);
      else if (field.name == "columnWithZeros") columnWithZeros = *static_cast<const std::string_view*>(field.at(nullptr));
    }
  }
  // at() throws if no class gave any columns, before the table has been changed.
  auto keys = keysOf(state, table, name, columns.at(0).name, columns[0].name != columnWithZeros);
  std::ranges::sort(keys, std::greater(), &RowKey::key);  // if several rows have the same id, C++ code uses the first key

  WrongCells wrong(name);
  const int top = lua_gettop(state);
  // The rows are collected in a new table, because an id may equal the key of another row that is
  // still to be read: with key 3 for id 5 and key 5 for id 7, renaming in place would overwrite a
  // row.
  lua_createtable(state, 0, int(keys.size()));
  // Later rows overwrite earlier ones. If the keys "3" and "7" both have the id 101, "7" is stored
  // first and "3" replaces it. Keys are compared as texts, so "10" comes before "9".
  for (const auto& [key, id] : keys) {
    push(state, id);
    pushRow(state, table, key);
    convertRow(state, key, columns, wrong);
    lua_rawset(state, top + 1);
  }
  // Empties the table but keeps the table itself, so references to it stay valid. Lua allows
  // existing fields to be set to nil during lua_next, and the first copy of the key remains on the
  // stack for the next step.
  for (lua_pushnil(state); lua_next(state, table);) {
    lua_pop(state, 1);
    lua_pushvalue(state, -1);
    lua_pushnil(state);
    lua_rawset(state, table);
  }
  for (lua_pushnil(state); lua_next(state, top + 1);) {
    // The key is doubled, because lua_rawset uses up one copy and lua_next needs the other.
    lua_pushvalue(state, -2);
    lua_insert(state, -2);
    lua_rawset(state, table);
  }
  lua_settop(state, top);
}

void logInvalidRow(std::string_view table, std::string_view key, std::string_view why) {
  logs::once(logs::Kind::Error, fmt::format("{}[{}]: this key {}", table, key, why));
}

}  // namespace script
