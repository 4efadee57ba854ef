#include "data/ConfigUtil.h"

#include <charconv>
#include <limits>

#include "data/read_table.h"
#include "engine/log.h"
#include "engine/script/class.h"
#include "engine/script/hook.h"

namespace {

unsigned generation = 1;
std::vector<std::shared_ptr<const void>> keptRows;

const script::Class<void> exposed{"ConfigUtil", {{"ReInit", ConfigUtil::ReInit}, {"LoadBigConfig", ConfigUtil::LoadBigConfig}}};

}  // namespace

void ConfigUtil::ReInit() {
  HOTFIX();
  ++generation;
}

void ConfigUtil::LoadBigConfig() {
  HOTFIX();
  notBuilt("ConfigUtil.LoadBigConfig");
}

std::int64_t RowId::number() const {
  if (!isText_) return number_;
  std::int64_t value = 0;
  const auto [end, error] = std::from_chars(text_.data(), text_.data() + text_.size(), value);
  return error == std::errc() && end == text_.data() + text_.size() ? value : std::numeric_limits<std::int64_t>::min();
}

bool tables::stale(unsigned& known) {
  if (known == generation) return false;
  known = generation;
  return true;
}

void tables::keep(std::shared_ptr<const void> rows) { keptRows.push_back(std::move(rows)); }

void tables::tellMissing(const char* table, const std::string& id) {
  logs::once(logs::Kind::Error, fmt::format("{} , ID = {}", table, id));
}

std::vector<std::string> tables::idsOf(const ScriptTable& table) {
  lua_State* state = table.state;
  std::vector<std::string> ids;
  for (lua_pushnil(state); lua_next(state, table.index); lua_pop(state, 1))
    if (lua_type(state, -2) == LUA_TSTRING && lua_istable(state, -1)) ids.push_back(script::read<std::string>(state, -2));
  return ids;
}
