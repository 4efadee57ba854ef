#include "data/tables/items.h"
#include "data/tables/tasks.h"
#include "engine/log.h"
#include "tables_fixture.h"

namespace {

using namespace ConfigUtil;
using Tables = WithTables;

TEST_F(Tables, RowsAreSortedAndFoundByNumberOrText) {
  rows("ConfigItem",
       "['30'] = {Id = 30, Name = 'c'}, ['4'] = {Name = 'a', Quality = 2}, ['12'] = {Id = 12}, [7] = {Id = 7}, ['8'] = 'none'");
  std::vector<std::int32_t> ids;
  for (const auto& item : mConfigItemData) ids.push_back(item.Id);
  EXPECT_EQ(ids, (std::vector<std::int32_t>{4, 12, 30}));

  EXPECT_EQ(mConfigItemData[4]->Quality, 2);
  EXPECT_EQ(mConfigItemData["30"]->Name, "c");
  EXPECT_EQ(mConfigItemData["30"]->Quality, 0) << "missing columns are empty";
  for (const auto* missing : {"7", "", "4x", "99999999999999999999"}) EXPECT_EQ(mConfigItemData[missing], nullptr) << missing;
}

TEST_F(Tables, MissingRowsAreLogged) {
  std::string logged;
  logs::listen([&](const logs::Entry& entry) { logged += entry.text + "\n"; });
  rows("ConfigItem", "[77] = {Id = 77}, ['78x'] = {}, ['79'] = {Id = 97}, ['80'] = 'none', ['81'] = {}");
  EXPECT_EQ(mConfigItemData.size(), 2u);
  logs::listen({});
  for (const auto* row : {"ConfigItem[77]", "ConfigItem[78x]", "ConfigItem[79]", "ConfigItem[80]"})
    EXPECT_NE(logged.find(row), std::string::npos) << row << " isn't in\n" << logged;
  EXPECT_EQ(logged.find("[81]"), std::string::npos);
}

TEST_F(Tables, ListsAreRead) {
  rows("ConfigTask", "['1'] = {TaskTargets = {5, 6}}");
  EXPECT_EQ(mConfigTaskData[1]->TaskTargets, (std::vector<std::int32_t>{5, 6}));
}

TEST_F(Tables, OldRowsStayValidAfterAnUpdate) {
  rows("ConfigItem", "['1'] = {Name = 'old'}");
  const auto* old = mConfigItemData[1];
  MainManager::Lua().mLuaEnv->run("ConfigItem['1'].Name = 'new'");
  EXPECT_EQ(mConfigItemData[1], old);
  ReInit();
  EXPECT_EQ(mConfigItemData[1]->Name, "new");
  EXPECT_EQ(old->Name, "old");
}

TEST_F(Tables, AModuleThatFailsIsLoadedAgain) {
  rows("ConfigItem", "['1'] = {}");
  ASSERT_TRUE(mConfigItemData.ContainsKey(1));
  auto& scripts = *MainManager::Lua().mLuaEnv;
  scripts.run("package.loaded['Data/ConfigItem'] = nil  package.preload['Data/ConfigItem'] = function() error('broken') end");
  ReInit();
  EXPECT_TRUE(mConfigItemData.ContainsKey(1)) << "the old rows stay until the module loads";
  scripts.run("package.preload['Data/ConfigItem'] = function() ConfigItem = {['2'] = {}} return true end");
  EXPECT_TRUE(mConfigItemData.ContainsKey(2));
}

}  // namespace
