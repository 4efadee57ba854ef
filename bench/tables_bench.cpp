// Measures how long it takes to load a design table with 10,000 rows as a Lua module (loadModule), and to convert its rows to C++
// objects (rowsOfTable).
#include <benchmark/benchmark.h>
#include <fmt/format.h>

#include "data/ConfigUtil.h"
#include "data/tables/items.h"
#include "engine/script/environment.h"
#include "resources/LuaScriptManager.h"

namespace {

// Builds the Lua source of the table. Level, Quality and the icon's number run through 1 to 6: id
// 5 gives 5 % 6 + 1 = 6, and id 6 gives 1.
std::string module() {
  std::string text = "ConfigItem = {\n";
  for (int id = 1; id <= 10'000; ++id)
    text += fmt::format(
        "[\"{0}\"] = {{Id = {0}, Name = \"Item_{0}\", Desc = \"Item_{0}_desc\", Icon = \"icon_{1}\", Level = {1}, Quality = {1}, "
        "ItemType = \"type\", GoodsType = 601, BagLabel = 1, CanUse = 1, UseEffect = 201, UseEffectArgs = {0}, CanTrade = 1, "
        "SellPrice = 50, MinTradePrice = 5, MaxTradePrice = 500, Link = \"0\", SysLink = \"0\"}},\n",
        id, id % 6 + 1);
  return text + "}";
}

script::Environment& scripts() {
  MainManager::Lua().Init();
  auto& environment = *MainManager::Lua().mLuaEnv;
  // Lua's `require` doesn't run a module that is already marked in package.loaded, so a later
  // `require` of this name leaves the generated ConfigItem table in place.
  environment.run("package.loaded['Data/ConfigItem'] = true");
  return environment;
}

void loadModule(benchmark::State& state) {
  const auto text = module();
  auto& environment = scripts();
  // Each run assigns a new table to the global ConfigItem, so the previous one becomes garbage
  // that Lua may collect during the measurement.
  for (auto _ : state) environment.run(text);
}
BENCHMARK(loadModule)->Unit(benchmark::kMillisecond);

void rowsOfTable(benchmark::State& state) {
  // Runs the module before the loop, so that only the conversion of the rows is timed.
  scripts().run(module());
  for (auto _ : state) {
    ConfigUtil::ReInit();
    benchmark::DoNotOptimize(ConfigUtil::mConfigItemData.size());
  }
}
BENCHMARK(rowsOfTable)->Unit(benchmark::kMillisecond);

}  // namespace
