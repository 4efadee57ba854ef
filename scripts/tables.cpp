#include "tables.h"

#include <fmt/format.h>
#include <lualib.h>

#include <algorithm>
#include <cctype>
#include <memory>
#include <set>
#include <stdexcept>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/log.h"
#include "engine/script/stack.h"
#include "engine/utf8.h"

namespace {

namespace fs = std::filesystem;

// --- source code --------------------------------------------------------------------------------------------------------

struct Token {
  std::string_view text;  // a word, a string with its quotes, or a single character
  int line;
};

// Returns the length of the blank, comment or token at the beginning of Lua code.
std::size_t nextLength(std::string_view code) {
  const auto upTo = [&](std::string_view end, std::size_t from) {
    const auto at = code.find(end, from);
    return at == code.npos ? code.size() : at + end.size();
  };
  const std::size_t begin = code.starts_with("--") ? 2 : 0;
  if (code.substr(begin).starts_with('['))  // a long comment or string, such as [==[ ... ]==]
    if (const auto open = code.find_first_not_of('=', begin + 1); open != code.npos && code[open] == '[')
      return upTo("]" + std::string(open - begin - 1, '=') + "]", open);
  if (begin > 0) return upTo("\n", 0);
  if (const char quote = code[0]; quote == '"' || quote == '\'') {
    std::size_t end = 1;
    while (end < code.size() && code[end] != quote && code[end] != '\n') end += code[end] == '\\' ? 2 : 1;
    return std::min(end + 1, code.size());
  }
  std::size_t word = 0;
  while (word < code.size() && (std::isalnum(static_cast<unsigned char>(code[word])) || code[word] == '_')) ++word;
  auto rest = code;
  utf8::next(rest);
  return std::max(word, code.size() - rest.size());
}

std::vector<Token> tokensOf(std::string_view code) {
  std::vector<Token> tokens;
  for (int line = 1; !code.empty();) {
    const auto text = code.substr(0, nextLength(code));
    if (!std::isspace(static_cast<unsigned char>(text[0])) && !text.starts_with("--")) tokens.push_back({text, line});
    line += int(std::ranges::count(text, '\n'));
    code.remove_prefix(text.size());
  }
  return tokens;
}

constexpr char repeatedId[] = "the id {} exists already, so its earlier row is lost. Correct the id, or delete one of the rows";
constexpr char unknownName[] = "{} is neither a number nor in quotation marks, so the cell stays empty";

void warn(const fs::path& file, int line, std::string_view problem, std::string_view word) {
  logs::warning("{}:{}: {}", file.string(), line, fmt::format(fmt::runtime(problem), word));
}

// Finds rows with the same id in one literal, such as {["5"] = {...}, ["5"] = {...}}.
void checkLiterals(const fs::path& file, const std::vector<Token>& tokens) {
  std::vector<std::set<std::string_view>> open;  // the ids of each literal that hasn't ended
  for (std::size_t i = 0; i < tokens.size(); ++i) {
    if (tokens[i].text == "}" && !open.empty()) open.pop_back();
    if (tokens[i].text != "{") continue;
    const auto before = [&](std::size_t count) { return count <= i ? tokens[i - count].text : ""; };
    const bool hasBrackets = before(2) == "]" && before(4) == "[";
    auto id = before(hasBrackets ? 3 : 2);
    if (id.starts_with('"') || id.starts_with('\'')) id = id.substr(1, id.size() - 2);
    const auto separator = before(hasBrackets ? 5 : 3);
    if (!open.empty() && before(1) == "=" && (separator == "{" || separator == "," || separator == ";"))
      if (!open.back().insert(id).second && !id.empty()) warn(file, tokens[i].line, repeatedId, id);
    open.emplace_back();
  }
}

// --- running tables -----------------------------------------------------------------------------------------------------

using Lua = std::unique_ptr<lua_State, decltype(&lua_close)>;

// Creates an interpreter with the only library that tables can use on the servers, too.
Lua interpreter() {
  Lua lua(luaL_newstate(), lua_close);
  luaL_requiref(lua.get(), "_G", luaopen_base, 1);
  lua_settop(lua.get(), 0);
  constexpr int mostInstructions = 100'000'000;
  const auto stop = [](lua_State* state, lua_Debug* place) {
    lua_getinfo(state, "l", place);
    lua_pushfstring(state, ":%d: this loop never ends", place->currentline);
    lua_error(state);
  };
  lua_sethook(lua.get(), stop, LUA_MASKCOUNT, mostInstructions);
  return lua;
}

// Pushes a script as a function. If its syntax is wrong, pushes a message, such as ":12: unexpected symbol", and returns false.
bool load(lua_State* lua, const std::string& code) { return luaL_loadbufferx(lua, code.data(), code.size(), "=", "t") == LUA_OK; }

// Replaces the global table `name` by an empty one that calls `warn` when a row replaces another. Also calls it when the script
// uses an unknown name.
constexpr char watch[] = R"(
local name, warn, repeatedId, unknownName = ...
local pairs, rawget, rawset, rows = pairs, rawget, rawset, {}
local watched = setmetatable({}, {
  __index = function(_, id) return rows[id] end,
  __newindex = function(_, id, row)
    if id ~= "" and row ~= nil and row ~= (rawget(rows, id) or row) then warn(repeatedId, id) end
    rows[id] = row
  end,
  __pairs = function() return pairs(rows) end,
})
setmetatable(_G, {
  __index = function(_, global)
    if global == name then return watched end
    warn(unknownName, global)
  end,
  __newindex = function(_, global, value)
    if global ~= name then rawset(_G, global, value) elseif value ~= watched then rows = value end
  end,
}))";

struct Watched {
  const fs::path& file;
  std::set<std::string_view> cells;  // single words that are cells or arguments; excludes others, as in `if DEBUG then`
  int line = 0;                      // of the last warning
};

// Called by `watch`. Logs the line of the file's main part, and not of a function that adds rows. Logs each line and each unknown
// name only once, because they can be in a loop or in many rows.
int warnFromLua(lua_State* lua) {
  auto& watched = *static_cast<Watched*>(lua_touserdata(lua, lua_upvalueindex(1)));
  const std::string_view problem = lua_tostring(lua, 1);
  const auto word = script::read<std::string>(lua, 2);
  if (problem == unknownName && watched.cells.erase(word) == 0) return 0;
  lua_Debug place{};
  for (int level = 0; lua_getstack(lua, level, &place);) ++level;
  lua_getinfo(lua, "l", &place);
  if (std::exchange(watched.line, place.currentline) != place.currentline) warn(watched.file, place.currentline, problem, word);
  return 0;
}

void checkRows(const fs::path& file, const std::string& code) {
  const auto tokens = tokensOf(code);
  checkLiterals(file, tokens);
  const auto owner = interpreter();
  lua_State* const lua = owner.get();
  luaL_loadstring(lua, watch);
  script::push(lua, file.stem().string());
  Watched watched{file, {}};
  for (std::size_t i = 1; i < tokens.size(); ++i)
    if (std::string_view(",;})").contains(tokens[i].text)) watched.cells.insert(tokens[i - 1].text);
  lua_pushlightuserdata(lua, &watched);
  lua_pushcclosure(lua, warnFromLua, 1);
  script::push(lua, repeatedId);
  script::push(lua, unknownName);
  lua_call(lua, 4, 0);
  if (load(lua, code)) lua_pcall(lua, 0, 0, 0);
}

// Runs a table and pushes the value that it returns. Logs warnings about its rows. If the table fails, logs this instead, pushes
// a message and returns false.
bool run(lua_State* lua, const fs::path& file, const std::string& code) {
  if (load(lua, code) && lua_pcall(lua, 0, 1, 0) == LUA_OK) return checkRows(file, code), true;
  logs::warning("{}{}. The game can't use this table: correct the line", file.string(), script::read<std::string>(lua, -1));
  return false;
}

}  // namespace

void checkSyntax(const fs::path& file, const std::string& code) {
  if (!utf8::valid(code))
    for (const auto& token : tokensOf(code))  // leaves out comments, which can have any encoding
      if (!utf8::valid(token.text)) throw std::runtime_error(fmt::format("{}:{}: {}", file.string(), token.line, wrongEncoding));
  const auto lua = interpreter();
  if (load(lua.get(), code)) return;
  for (const auto& token : tokensOf(code)) {
    auto rest = token.text;
    if (const auto letter = std::uint32_t(utf8::next(rest)); letter > 127)
      throw std::runtime_error(fmt::format(
          "{}:{}: \"{}\" (U+{:04X}) is only valid in quotation marks. Replace it by a character of an English keyboard",
          file.string(), token.line, token.text, letter));
  }
  throw std::runtime_error(
      fmt::format("{}{}: correct this line or the one before it", file.string(), script::read<std::string>(lua.get(), -1)));
}

void checkTable(const fs::path& file, const std::string& code) {
  checkSyntax(file, code);
  const auto owner = interpreter();
  lua_State* const lua = owner.get();
  if (!run(lua, file, code)) return;
  const auto name = file.stem().string();
  if (lua_getglobal(lua, name.c_str()) != LUA_TTABLE)
    logs::warning("{}: the game ignores this file, because it doesn't define {}. It must contain \"{} = {{\"", file.string(),
                  name, name);
}

std::map<std::string, std::string> languageRows(const fs::path& file, const std::string& code) {
  checkSyntax(file, code);
  const auto owner = interpreter();
  lua_State* const lua = owner.get();
  lua_newtable(lua);
  lua_setglobal(lua, "ConfigLanguage");  // exists already, because some exported tables only add rows
  if (!run(lua, file, code)) return {};
  if (!lua_istable(lua, -1)) lua_getglobal(lua, "ConfigLanguage");  // the file may also return its table

  std::map<std::string, std::string> texts;
  if (lua_istable(lua, -1))
    for (lua_pushnil(lua); lua_next(lua, -2); lua_pop(lua, 1)) {
      // Usually {Id = KEY, Lang = TEXT}. Some exporters number the rows, leave out Id, or write only the text.
      auto row = script::read<std::map<std::string, std::string>>(lua, -1);
      const auto text = lua_istable(lua, -1) ? row["Lang"] : script::read<std::string>(lua, -1);
      lua_pushvalue(lua, -2);  // a copy, because reading a number as text would confuse lua_next
      const auto key = lua_isnumber(lua, -1) && !row["Id"].empty() ? row["Id"] : script::read<std::string>(lua, -1);
      lua_pop(lua, 1);
      if (!text.empty() && text != "0") texts[key] = text;
    }
  if (texts.empty()) logs::warning("{}: the game ignores this file, because no row has a text in the column Lang", file.string());
  return texts;
}
