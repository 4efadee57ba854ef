#include "engine/script/rows.h"

#include <fmt/format.h>

#include <array>

#include "engine/log.h"

namespace script {

namespace {

constexpr std::array<std::string_view, 8> spreadsheetErrors{"#N/A",   "#REF!", "#VALUE!", "#DIV/0!",
                                                            "#NAME?", "#NUM!", "#NULL!",  "#ERROR!"};
constexpr std::array<std::string_view, 3> yes{"TRUE", "True", "true"}, no{"FALSE", "False", "false"};

std::string_view stringOf(lua_State* state, int index) {
  std::size_t length = 0;
  const char* const text = lua_tolstring(state, index, &length);
  return {text, length};
}

// Returns a text or number as text. A whole number has no decimals: 12.0, "12.0" and "1.2E1" become "12".
std::string textOf(lua_State* state, int index) {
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

}  // namespace

std::string_view readCell(lua_State* state, std::string& column, bool isZeroEmpty) {
  std::string text;
  switch (lua_type(state, -1)) {
    case LUA_TBOOLEAN: text = lua_toboolean(state, -1) ? "1" : "0"; break;
    case LUA_TNUMBER:
    case LUA_TSTRING: text = textOf(state, -1); break;
    default: return "must be a text";
  }
  if (text.starts_with('#') && std::ranges::count(spreadsheetErrors, text)) return "is an error of the spreadsheet";
  if (!text.empty() && (text != "0" || !isZeroEmpty)) column = std::move(text);
  return "";
}

std::string_view readCell(lua_State* state, double& column) {
  int isNumber = lua_isboolean(state, -1);
  double number = isNumber ? lua_toboolean(state, -1) : lua_tonumberx(state, -1, &isNumber);
  if (!isNumber && lua_type(state, -1) == LUA_TSTRING) {
    const auto text = stringOf(state, -1);
    number = std::ranges::count(yes, text) > 0;
    isNumber = number != 0 || text.empty() || std::ranges::count(no, text) > 0;
  }
  if (!isNumber || !std::isfinite(number)) return "must be a number";
  column = number;
  return "";
}

std::string_view readCell(lua_State* state, std::vector<std::int32_t>& column) {
  if (!lua_istable(state, -1)) {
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
  if (++count > 1) return;
  const std::string_view quote = lua_type(state, -1) == LUA_TSTRING ? "\"" : "";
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

std::vector<RowKey> keysOf(lua_State* state, int table, std::string_view name, std::string_view idColumn) {
  std::vector<RowKey> keys;
  for (lua_pushnil(state); lua_next(state, table); lua_pop(state, 1)) {
    const bool isNumber = lua_type(state, -2) == LUA_TNUMBER;
    std::string key = luaL_tolstring(state, -2, nullptr);
    std::string id = textOf(state, -1);
    lua_pop(state, 1);
    if (!isNumber && lua_type(state, -2) != LUA_TSTRING) logInvalidRow(name, key, "must be a text or a number");
    else if (!lua_istable(state, -1)) logInvalidRow(name, key, "has no row");
    else {
      if (isNumber) {
        push(state, idColumn);
        if (lua_rawget(state, -2) != LUA_TNIL) readCell(state, id, false);
        lua_pop(state, 1);
      }
      keys.push_back({std::move(key), std::move(id)});
    }
  }
  return keys;
}

void pushRow(lua_State* state, int table, const std::string& key) {
  push(state, key);
  if (lua_rawget(state, table) != LUA_TNIL) return;
  lua_pop(state, 1);
  lua_stringtonumber(state, key.c_str());
  lua_rawget(state, table);
}

void logInvalidRow(std::string_view table, std::string_view key, std::string_view why) {
  logs::once(logs::Kind::Error, fmt::format("{}[{}]: this key {}", table, key, why));
}

}  // namespace script
