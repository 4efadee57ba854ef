// Checks that the stand-in servers can give the awards that the design tables contain.
#include <map>

#include "../sandbox/tables.h"
#include "direct_client.h"
#include "project_files.h"

namespace {

// Returns each kind of award in the design tables, and a table, row and column where it occurs.
std::map<std::pair<EAwardType, std::int32_t>, std::string> promised() {
  std::map<std::pair<EAwardType, std::int32_t>, std::string> kinds;
  for (const auto& file : projectFiles("content/tables", {".lua"})) {
    if (file.stem() == "ConfigLanguage") continue;
    const TableFile table(file.stem());
    auto* const lua = table.state;
    for (lua_pushnil(lua); lua_next(lua, -2); lua_pop(lua, 1)) {
      const std::string row = lua_tostring(lua, -2);
      for (lua_pushnil(lua); lua_next(lua, -2); lua_pop(lua, 1)) {
        const std::string column = lua_tostring(lua, -2);
        if (lua_type(lua, -1) != LUA_TSTRING || (column.find("Award") == column.npos && column.find("Reward") == column.npos))
          continue;
        const std::string text = lua_tostring(lua, -1);
        if (text.empty() || text == "0") continue;
        for (const auto& award : goods(text))
          kinds[{award.Type, award.ConfigId}] = file.stem().string() + " " + row + " " + column;
      }
    }
  }
  return kinds;
}

using PromisedAwards = WithWorld;

TEST_F(PromisedAwards, EveryKindInTheTablesCanBeGiven) {
  auto& player = world.create(1001);
  const auto kinds = promised();
  EXPECT_GT(kinds.size(), 50u);
  for (const auto& [kind, place] : kinds) {
    if (kind.first == EAwardType::武将经验) continue;  // experience for generals: the player himself can't get it
    try {
      player.gain({.Type = kind.first, .ConfigId = kind.second, .Count = 1});
    } catch (const Refusal& refusal) {
      ADD_FAILURE() << int(kind.first) << "_" << kind.second << " of " << place << ": " << refusal.what();
    }
  }
}

}  // namespace
