/*
 * Feeds Lua rows to the design tables and checks what C++ and scripts read from them, and what is
 * logged. The tests replace a table with rows(), then use the table object or run Lua code against
 * ConfigUtil. A replaced or edited Lua table shows up in C++ after a ReInit(), which rows() does
 * itself. Tests about logging install their listener before rows(), so that messages from reading
 * the table reach it.
 */
#include <fmt/format.h>
#include <gmock/gmock.h>

#include <regex>

#include "data/tables/globals.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/tables/tasks.h"
#include "engine/log.h"
#include "tables_fixture.h"

namespace {

using namespace ConfigUtil;
using Tables = WithTables;

TEST_F(Tables, RowsAreSortedAndFoundByNumberOrText) {
  // The keys mix text and numbers, and row '4' has no Id column, so it takes its id from the key.
  // Sorting is by number: as text, '12' would come before '4'. Entry '8' isn't a table and gives
  // no row.
  rows("ConfigItem",
       "['30'] = {Id = 30, Name = 'c'}, ['4'] = {Name = 'a', Quality = 2}, ['12'] = {Id = 12}, [7] = {Id = 7}, ['8'] = 'none'");
  std::vector<std::int32_t> ids;
  for (const auto& item : mConfigItemData) ids.push_back(item.Id);
  EXPECT_EQ(ids, (std::vector<std::int32_t>{4, 7, 12, 30}));

  EXPECT_EQ(mConfigItemData[4]->Quality, 2);
  EXPECT_EQ(mConfigItemData["30"]->Name, "c");
  EXPECT_EQ(mConfigItemData["30"]->Quality, 0) << "missing columns are empty";
  // A text key must be a number as a whole: "4x" doesn't find row 4, and twenty digits don't wrap
  // around to some other id.
  for (const auto* missing : {"8", "", "4x", "99999999999999999999"}) EXPECT_EQ(mConfigItemData[missing], nullptr) << missing;
}

TEST_F(Tables, MissingRowsAreLogged) {
  std::string logged;
  logs::listen([&](const logs::Entry& entry) { logged += entry.text + "\n"; });
  rows("ConfigItem",
       "[true] = {Id = 77}, ['78x'] = {}, ['79'] = {Id = 97}, ['80'] = 'none', ['81'] = {}, [82] = {Level = 1}, ['82'] = {}");
  EXPECT_EQ(mConfigItemData.size(), 4u);
  // The listener refers to the local `logged`, so it is replaced before that string goes away.
  logs::listen({});
  for (const auto* row : {"ConfigItem[true]", "ConfigItem[78x]", "ConfigItem[79]", "ConfigItem[80]", "ConfigItem[82]"})
    EXPECT_NE(logged.find(row), std::string::npos) << row << " isn't in\n" << logged;
  EXPECT_EQ(logged.find("[81]"), std::string::npos);
}

TEST_F(Tables, ListsAreRead) {
  rows("ConfigTask", "['1'] = {TaskTargets = {5, 6}}");
  EXPECT_EQ(mConfigTaskData[1]->TaskTargets, (std::vector<std::int32_t>{5, 6}));
}

TEST_F(Tables, CellsOfAnySpreadsheetGiveTheSameRow) {
  // Each % becomes the id 65000001. The other spellings must read like this one: 11.9999999999
  // becomes 12, the text '1.2E1' becomes "12", TRUE becomes 1, and an empty or absent Link reads
  // as "0".
  const auto* const usual = "['%'] = {Id = %, Icon2 = '12', Level = 12, CanUse = 1, SellPrice = 0, ItemType = '1', Link = '0'}";
  for (const auto* row :
       {usual, "['%'] = {Id = '%', Icon2 = 12.0, Level = '12', CanUse = true, SellPrice = '', Desc2 = '', ItemType = 'true'}",
        "[%] = {Id = %.0, Icon2 = 12, Level = '12.0', CanUse = 'TRUE', SellPrice = false, ItemType = 'TRUE', Link = ''}",
        "['%.0'] = {Id = '%.0', Icon2 = '12.0', Level = 11.9999999999, CanUse = 'True', ItemType = true, Link = 'FALSE'}",
        "{Id = %, Icon2 = '1.2E1', Level = 12.0, CanUse = '1', SellPrice = 'FALSE', ItemType = 1.0, Link = '0.0'}"}) {
    rows("ConfigItem", std::regex_replace(row, std::regex("%"), "65000001"));
    SCOPED_TRACE(row);
    const auto isRead = [] {
      const auto* item = mConfigItemData.find(65000001);
      ASSERT_TRUE(item);
      EXPECT_EQ(std::tuple(item->Id, item->Icon2, item->Level, item->CanUse, item->SellPrice, item->Desc2, item->Link),
                std::tuple(65000001, "12", 12, 1, 0, "", "0"));
      EXPECT_EQ(item->ItemType, "1");
    };
    isRead();
    // Lua's == doesn't treat 12 and "12" as equal, so this checks the type of each column as well
    // as its value. The script then reloads the tables, and the C++ rows are compared once more.
    MainManager::Lua().mLuaEnv->run(R"(
      local item = ConfigUtil.mConfigItemData[65000001]
      for column, value in pairs{Id = 65000001, Icon2 = "12", Level = 12, CanUse = 1, SellPrice = 0, Desc2 = "", ItemType = "1",
                                 Link = "0"} do
        assert(item[column] == value, column)
      end
      ConfigUtil.ReInit())");
    isRead();
  }
}

TEST_F(Tables, RowsWithoutKeysAreFoundByTheirFirstColumn) {
  // Lua numbers these rows 1, 2 and 3, but they are found by their ids 0, 1 and 7. If the position
  // were used, items[2] would exist.
  rows("ConfigItem", "{Id = 0, Name = 'a'}, {Id = 1, Name = 'b'}, {Id = '7.0', Name = 'c'}");
  const auto names = [] { return mConfigItemData[0]->Name + mConfigItemData[1]->Name + mConfigItemData[7]->Name; };
  EXPECT_EQ(names(), "abc");
  MainManager::Lua().mLuaEnv->run(R"(
    local items = ConfigUtil.mConfigItemData
    assert(items[0].Name .. items[1].Name .. items[7].Name == "abc" and not items[2])
    ConfigUtil.ReInit())");
  EXPECT_EQ(names(), "abc");
}

TEST_F(Tables, RowsWithoutKeysAreFoundByScriptsIfTheFirstColumnIsNotId) {
  // GlobalId takes the part of the key here: the second row is found as 1, from the text '1', and
  // not by its position 2.
  rows("GlobalConfig", "{GlobalId = 57, Value = 'a'}, {GlobalId = '1', Value = 'b'}");
  MainManager::Lua().mLuaEnv->run(R"(
    local constants = ConfigUtil.mGlobalConfigData
    assert(constants[57].Value .. constants[1].Value == "ab" and not constants[2]))");
}

TEST_F(Tables, ScriptsWriteWholeNumbersWithoutDecimals) {
  rows("ConfigBuff", "['1'] = {Time = 8, EffectValue = 0.5}, ['2'] = {Time = '8.0'}");
  // Joining the values to a text shows how a script would print them: the cell '8.0' must appear
  // as 8, while 0.5 keeps its fraction.
  MainManager::Lua().mLuaEnv->run(R"(
    local buffs = ConfigUtil.mConfigBuffData
    local text = buffs[1].Time .. " " .. buffs[1].EffectValue .. " " .. buffs[2].Time
    assert(text == "8 0.5 8", text))");
}

TEST_F(Tables, EmptyRowsAreLeftOut) {
  const auto ids = [](const auto& table) {
    std::vector<std::int32_t> all;
    for (const auto& row : table) all.push_back(row.Id);
    return all;
  };
  const std::vector<std::int32_t> filled{0, 7, 9};
  std::string logged;
  logs::listen([&](const logs::Entry& entry) { logged += entry.text + "\n"; });
  for (const auto* empty : {"{Id = '', Name = ''}", "{}", "{Id = 0, Name = 0, Level = 0}", "{Id = 0, Name = '', Level = false}",
                            "nil", "[''] = {Id = ''}", "[0] = {Id = 0, Name = '0', Level = 'FALSE'}"}) {
    SCOPED_TRACE(empty);
    // The doubled braces are literal ones for fmt, and {0} puts the empty row in three places. Id
    // 0 alone doesn't make a row empty: the one named 'b' stays, so the ids are 0, 7 and 9.
    rows("ConfigItem", fmt::format("{{Id = 7, Name = 'a'}}, {0}, {{Id = 9}}, {{Id = 0, Name = 'b'}}, {0}, {0}", empty));
    EXPECT_EQ(ids(mConfigItemData), filled);
    MainManager::Lua().mLuaEnv->run(
        "local count = 0 for _ in pairs(ConfigUtil.mConfigItemData) do count = count + 1 end assert(count == 3)");
  }
  EXPECT_EQ(logged, "");
  // In this table the first row with id 0 stays although its other column is 0 too; the later copy
  // and {} are dropped.
  rows("ConfigVipPrivilege", "{Id = 0, ArmyAtkNum = 0}, {Id = 1, ArmyAtkNum = 2}, {Id = 0, ArmyAtkNum = 0}, {}");
  EXPECT_EQ(ids(mConfigVipPrivilegeData), (std::vector<std::int32_t>{0, 1})) << "VIP level 0 may have no advantages";
  // A row with text but no id is dropped as well, but not silently. The 2 in the message is its
  // position in the Lua table.
  rows("ConfigItem", "{Id = 7}, {Id = '', Name = 'a note below the sheet'}");
  EXPECT_EQ(ids(mConfigItemData), (std::vector<std::int32_t>{7}));
  logs::listen({});
  EXPECT_EQ(logged, "ConfigItem[2]: this key has a row without an id\n");
}

TEST_F(Tables, ZeroStaysAValueWhereItDiffersFromAnEmptyCell) {
  // Unlike the Link column of ConfigItem, where '' and '0' read the same, this column keeps them
  // apart.
  rows("ConfigChallengeSection", "['1'] = {TimeOpenWeekay = '0'}, ['2'] = {TimeOpenWeekay = ''}");
  EXPECT_EQ(mConfigChallengeSectionData[1]->TimeOpenWeekay, "0") << "open on Sundays";
  EXPECT_EQ(mConfigChallengeSectionData[2]->TimeOpenWeekay, "");
}

TEST_F(Tables, AWrongCellIsLoggedOnceForEachColumn) {
  std::vector<std::string> logged;
  logs::listen([&](const logs::Entry& entry) { logged.push_back(entry.text); });
  // TaskArgs is wrong in three rows: 3000000000 exceeds 2147483647, '12,000' has a comma and 1.5
  // isn't whole. They make one message for the first row that counts 2 more. An empty list cell
  // and the name '#Name' are no errors.
  rows("ConfigTask", R"(['1'] = {Name = '#REF!', TaskTargets = '5,6', TaskArgs = 3000000000},
                        ['2'] = {Name = '#Name', TaskTargets = '', TaskArgs = '12,000'}, ['3'] = {TaskArgs = 1.5})");
  EXPECT_EQ(mConfigTaskData[1]->Name + mConfigTaskData[2]->Name, "#Name");
  logs::listen({});
  EXPECT_THAT(logged, testing::UnorderedElementsAre(
                          "ConfigTask[1].Name = \"#REF!\": this cell is an error of the spreadsheet",
                          "ConfigTask[1].TaskTargets = \"5,6\": this cell must be a list, such as {5, 6}",
                          "ConfigTask[1].TaskArgs = 3000000000: this cell is out of range; 2 more in this column"));
}

TEST_F(Tables, OldRowsStayValidAfterAnUpdate) {
  rows("ConfigItem", "['1'] = {Name = 'old'}");
  const auto* old = mConfigItemData[1];
  // This edits the Lua table behind the rows that C++ has already read, so the same pointer is
  // returned until ReInit(). The old row must outlive the reload, because callers keep plain
  // pointers.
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
  // Clearing package.loaded makes the next load run the preload function, which fails here.
  scripts.run("package.loaded['Data/ConfigItem'] = nil  package.preload['Data/ConfigItem'] = function() error('broken') end");
  ReInit();
  EXPECT_TRUE(mConfigItemData.ContainsKey(1)) << "the old rows stay until the module loads";
  scripts.run("package.preload['Data/ConfigItem'] = function() ConfigItem = {['2'] = {}} return true end");
  // No ReInit() comes before this lookup, so the lookup itself has to try the failed module again.
  EXPECT_TRUE(mConfigItemData.ContainsKey(2));
}

}  // namespace
