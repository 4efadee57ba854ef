#include "data/read_table.h"

#include <fmt/format.h>

#include <limits>

#include "data/ConfigUtil.h"
#include "engine/format.h"
#include "engine/log.h"

std::int64_t RowId::number() const {
  return isText_ ? parseLong(text_).value_or(std::numeric_limits<std::int64_t>::min()) : number_;
}

bool tables::stale(unsigned& known) { return std::exchange(known, ConfigUtil::generation) != ConfigUtil::generation; }

void tables::keep(std::shared_ptr<const void> rows) {
  static std::vector<std::shared_ptr<const void>> kept;
  kept.push_back(std::move(rows));
}

void tables::tellMissing(std::string_view table, const std::string& id) {
  logs::once(logs::Kind::Error, fmt::format("{} , ID = {}", table, id));
}

std::vector<std::string> tables::idsOf(const ScriptTable& table) {
  lua_State* state = table.state;
  std::vector<std::string> ids;
  for (lua_pushnil(state); lua_next(state, table.index); lua_pop(state, 1))
    if (lua_type(state, -2) == LUA_TSTRING && lua_istable(state, -1)) ids.push_back(script::read<std::string>(state, -2));
  return ids;
}
