// Checks the tables in content/tables. For example, each text, sprite or row that a table refers to must exist.
#include <fmt/format.h>

#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <set>

#include "app_fixture.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/awards.h"
#include "data/building_rows.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/server_clock.h"
#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "data/tables/events.h"
#include "data/tables/functions.h"
#include "data/tables/globals.h"
#include "data/tables/guide.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/tables/market.h"
#include "data/tables/skills.h"
#include "data/tables/sounds.h"
#include "data/tables/tasks.h"
#include "data/tables/teams.h"
#include "data/tables/warriors.h"
#include "data/tables/world.h"
#include "data/unlocks.h"
#include "engine/format.h"
#include "engine/script/classes.h"
#include "engine/script/environment.h"
#include "engine/script/rows.h"
#include "engine/split.h"
#include "engine/sprite_file.h"
#include "project_files.h"
#include "resources/AssetBundleManager.h"
#include "resources/AtlasSheet.h"
#include "resources/LuaScriptManager.h"
#include "resources/MusicManager.h"
#include "resources/PathTool.h"

namespace {

using namespace ConfigUtil;

// The helpers report mistakes with EXPECT and name the wrong key or cell, so that one run can list
// many mistakes. They are static and keep no state between tests, except for the list of sprites.
class Content : public WithApp {
protected:
  // Returns what is wrong with the table cell on top of the Lua stack, or "". `type` is the type of its column.
  static std::string_view mistakeInCell(lua_State* state, const script::Type* type) {
    // The argument only chooses the C++ type that readCell() converts to. The value that was read
    // is dropped and only the message is returned.
    const auto read = [state](auto column) { return script::readCell(state, column); };
    if (type == script::typeOf<std::string>) return read(std::string());
    if (type == script::typeOf<std::int32_t>) return read(std::int32_t());
    if (type == script::typeOf<std::int64_t>) return read(std::int64_t());
    // A column of another type is read as a list of integers, so a new type of column needs its
    // own branch above.
    return type == script::typeOf<double> ? read(double()) : read(std::vector<std::int32_t>());
  }

  // Checks that a key such as "Item_5_desc" has a text. If the text is missing, GetTextByKey() returns the key itself, which
  // contains no Chinese characters.
  static void expectText(const std::string& key) {
    // In UTF-8, Chinese characters consist of bytes above 127. The parameter must be unsigned,
    // because such bytes are negative where char is signed.
    const auto text = LanguageManager::GetTextByKey(key);
    EXPECT_TRUE(std::ranges::any_of(text, [](unsigned char byte) { return byte > 127; })) << key;
  }

  static void expectSprite(const std::string& name) {
    // The atlas sheet is parsed at the first call and then shared by all later calls. If the file
    // is missing, value() throws.
    static const auto sprites = [] {
      AtlasSheet sheet;
      sheet.ReadFromText(files::readContent("config/atlas_sheet_config.txt").value());
      return sheet.sprites;
    }();
    EXPECT_TRUE(sprites.contains(name)) << name;
  }

  // Really loads the asset, so it needs the running app of the fixture. The same name can stand
  // for different assets, depending on the bundle type.
  static void expectAsset(BundleType type, const std::string& name) {
    EXPECT_TRUE(MainManager::ABSystem().LoadNow(PathTool::GetOrginalResPath(type, name))) << name;
  }

  // A key names either a random group or a single sound. An empty key and "0" mean that there is
  // no sound.
  static void expectSound(const std::string& key) {
    if (key.empty() || key == "0") return;
    const bool isGroup = std::ranges::count(mConfigRandomSoundData, key, &ConfigRandomSound::RandomSound) > 0;
    EXPECT_TRUE(isGroup || mConfigSoundEffectData.ContainsKey(key)) << "there is no sound " << key;
  }

  using Rows = std::map<std::string, std::map<std::string, std::string>>;  // cells by row and column

  // Loads every table through Lua and returns all cells as text, so that tests can search for
  // columns by name without knowing the C++ type of a row. The rows are sorted by their keys as
  // text, so "10" comes before "9".
  static std::map<std::string, Rows> allTables() {
    MainManager::Lua().Init();
    lua_State* const lua = MainManager::Lua().mLuaEnv->state();
    std::map<std::string, Rows> tables;
    for (const auto& file : projectFiles("content/tables", {".lua"})) {
      const auto name = file.stem().string();
      // The file name without its extension is both the module to load and the global variable
      // that holds the table.
      MainManager::Lua().mLuaEnv->run("require 'Data/" + name + "'");
      lua_getglobal(lua, name.c_str());
      tables[name] = script::read<Rows>(lua, -1);
      lua_pop(lua, 1);
    }
    return tables;
  }

  // A link without a row would be open at every level.
  static void expectLink(const std::string& link) {
    const bool chapter = link.starts_with("FieldBuild_story_");  // the story's chapters need no row
    EXPECT_TRUE(link == "0" || chapter || mConfigInterfaceFunctionData.ContainsKey(link)) << link;
  }

  // Checks awards such as "1_5_10|1_6_20", which are separated by "|". The text "0" means no
  // award.
  static void expectAwards(const std::string& text) {
    if (text == "0") return;
    const auto awards = parseAwards(text);
    // Each part must give one award: two parts of which one can't be parsed give 1 instead of 2.
    // At least one award is required even if there are no parts, so callers with optional cells
    // must test for an empty text first.
    EXPECT_EQ(awards.size(), std::max<std::size_t>(split(text, '|').size(), 1)) << text << " is cut off";
    for (const auto& award : awards) {
      SCOPED_TRACE(text);
      EXPECT_GT(award.Count, 0);
      // Items, equipment and generals are looked up by ConfigId in their own tables, and both
      // kinds of generals share one. For the other types, only the item that represents the type
      // must exist.
      switch (award.Type) {
        case EAwardType::道具: EXPECT_TRUE(mConfigItemData.ContainsKey(award.ConfigId)); break;
        case EAwardType::装备: EXPECT_TRUE(mConfigEquipData.ContainsKey(award.ConfigId)); break;
        case EAwardType::武将:
        case EAwardType::绑定武将: EXPECT_TRUE(mConfigWarriorData.ContainsKey(award.ConfigId)); break;
        default: EXPECT_NE(UIDataManager::GetItemConfigByAwardType(award.Type), nullptr);
      }
    }
  }

  // Works for several types of rows. The requires expressions leave out the checks of columns that
  // a type lacks, and Desc is checked only together with Icon.
  template <class Tasks>
  static void expectTasks(const Tasks& tasks) {
    // Without this, an empty table would pass, because the loop would check nothing.
    EXPECT_GT(tasks.size(), 0u);
    for (const auto& task : tasks) {
      expectText(task.Name);
      if constexpr (requires { task.Icon; }) expectText(task.Desc), expectSprite(task.Icon);
      expectAwards(task.Award);
      expectLink(task.Jump);
      if constexpr (requires { task.Skip; }) {
        if (task.Skip == 0) continue;
        const auto* site = mConfigBuildingPlayerData.find(task.Skip);
        // ASSERT_TRUE returns from expectTasks() here, because site is dereferenced below.
        ASSERT_TRUE(site) << task.Name;
        // The building's menu shows the upgrade button even if there is no higher level.
        EXPECT_TRUE(UIDataManager::IsBuildCanUpdateLevel(BuildSystemType::Fief, EBuildingType(site->BuildingType), 1))
            << task.Name;
      }
    }
  }
};

TEST_F(Content, ItemsHaveTextsAndTheirLinksExist) {
  // Maps the link of each shop page to the ShopTitle of the goods on that page.
  constexpr std::pair<std::string_view, int> shopPages[]{
      {"Function_shop_main", 0}, {"Function_shop_jjc", 1}, {"Function_shop_jw", 2}, {"Function_shop_ws", 3}};
  for (const auto& item : mConfigItemData) {
    expectText(item.Name), expectText(item.Desc), expectSprite(item.Icon);
    for (const auto link : split(item.SysLink, '|')) {
      expectLink(std::string(link));
      for (const auto& [shop, page] : shopPages) {
        // Goods that are in the table but not displayed don't count, since the player couldn't
        // find them after following the link.
        const auto isSoldHere = [&](const ConfigShopGoods& goods) {
          return goods.ConfigId == item.Id && goods.ShopTitle == page && goods.Display;
        };
        // Passes at once unless the link leads to this shop. For example, an item that links to
        // Function_shop_jw needs displayed goods with ShopTitle 2.
        EXPECT_TRUE(link != shop || std::ranges::any_of(mConfigShopGoodsData, isSoldHere))
            << item.Name << " isn't sold in " << shop;
      }
    }
    if (item.IsBoxRoulette) expectAwards(item.BoxRoulette);
    // A KeyCost of 0 means that the item needs no key.
    EXPECT_TRUE(!item.KeyCost || mConfigItemData.ContainsKey(item.KeyCost));
  }
  for (const auto& piece : mConfigEquipData) expectText(piece.Name), expectText(piece.Desc), expectSprite(piece.Icon);
  for (const auto& general : mConfigWarriorData) {
    expectText(general.Name), expectText(general.Desc), expectSprite(general.SmallIcon), expectSprite(general.Icon);
  }
  for (const auto& resource : mResourceItemConfigData) {
    EXPECT_TRUE(mConfigItemData.ContainsKey(resource.ItemId)) << resource.Id;
    expectSprite(resource.Resource);
  }
}

TEST_F(Content, TheJingzhouTabShowsTheAwardsOfAllBattlesTogether) {
  // Adds up the counts for each type and id, so that order and grouping don't matter:
  // "1_5_10|1_5_20" equals "1_5_30".
  const auto sum = [](const std::string& awards) {
    std::map<std::pair<int, std::int32_t>, std::int64_t> counts;
    for (const auto& award : parseAwards(awards)) counts[{int(award.Type), award.ConfigId}] += award.Count;
    return counts;
  };
  // The total starts with the award from the global constants. The loop then appends the awards of
  // the stations, except for those whose SectionID is 0.
  std::string won = UIDataManager::GetEGlobalData(EGlobalId::荆州急报普通关卡首通奖励);
  for (const auto& station : mConfigJingzhouStationData)
    if (station.SectionID != 0) won += "|" + station.NecessaryAward;
  const auto* tab = mConfigJingzhouDispatchData.find(UIDataManager::constant(EGlobalId::荆州急报副本));
  ASSERT_TRUE(tab);
  EXPECT_EQ(sum(tab->ItemShow), sum(won));
}

// Compares each Lua table with the C++ type of the same name in both directions: every cell of a
// known field must be readable, and every column must belong to a field.
TEST_F(Content, RowKeysMatchTheirIdsAndAllCellsCanBeRead) {
  MainManager::Lua().Init();
  for (const auto& file : projectFiles("content/tables", {".lua"})) {
    const auto table = file.stem().string();
    if (table == "ConfigLanguage") continue;
    // The script collects the names of all columns in the global variable columns. It also asserts
    // that each key is a string which some cell of its row repeats. A failed assert arrives here
    // as an exception. Doubled braces are needed because fmt::format() replaces single ones.
    EXPECT_NO_THROW(MainManager::Lua().mLuaEnv->run(fmt::format(R"(
      require 'Data/{0}'
      columns = {{}}
      for key, row in pairs({0}) do
        local repeated = false
        for column, value in pairs(row) do
          repeated = repeated or tostring(value) == key
          columns[column] = true
        end
        assert(type(key) == 'string' and repeated, '{0}: ' .. tostring(key))
      end)",
                                                                table)))
        << table;
    lua_State* state = MainManager::Lua().mLuaEnv->state();
    lua_getglobal(state, "columns");
    auto columns = script::read<std::map<std::string, bool>>(state, -1);
    lua_pop(state, 1);
    lua_getglobal(state, table.c_str());
    // A type that isn't registered is skipped, so the second name does no harm for tables without
    // a Combat type.
    for (const auto& type : {table, table + "Combat"})  // some columns of ConfigWarrior are in the type ConfigWarriorCombat
      if (const auto* known = script::classNamed(type))
        for (const auto& field : known->fields) {
          // Fields that the type knows are removed, so the columns that remain at the end are
          // unknown to C++.
          columns.erase(std::string(field.name));
          // Here lua_next() leaves the key and the row on the stack, and lua_getfield() adds the
          // cell. Popping two values removes the cell and the row, but keeps the key, which
          // lua_next() needs to go on.
          for (lua_pushnil(state); lua_next(state, -2); lua_pop(state, 2)) {
            // lua_getfield() returns the type of the value, which is 0 for nil, so a cell that is
            // left out counts as correct.
            const auto mistake = lua_getfield(state, -1, std::string(field.name).c_str()) ? mistakeInCell(state, field.type) : "";
            // With the cell on top, the key is at -3. lua_tostring() would turn a number key into
            // a string in place and confuse lua_next(), which is one more reason for string keys.
            EXPECT_EQ(mistake, "") << table << "[" << lua_tostring(state, -3) << "]." << field.name;
          }
        }
    lua_pop(state, 1);
    for (const auto& [column, is] : columns) ADD_FAILURE() << table << " has no column " << column;
  }
}

TEST_F(Content, GeneralsHaveSkillsAndGrow) {
  for (const auto& general : mConfigWarriorData) {
    // 0 means no skill. Otherwise the number is the id of a skill at one level, and without its
    // last three digits it is the id of the skill itself: 1001002 belongs to skill 1001.
    for (const int skill : {general.NormalAttack, general.Skill, general.PassiveSkill1})
      EXPECT_TRUE(!skill || (mConfigSkillDataData.ContainsKey(skill) && mConfigSkillData.ContainsKey(skill / 1000)))
          << general.Id;
    EXPECT_TRUE(mConfigWarriorStarData.ContainsKey(general.Id) && mConfigWarriorAdvanceData.ContainsKey(general.Id))
        << general.Id;
  }
  for (const auto& skill : mConfigSkillData) expectText(skill.Name), expectText(skill.Desc), expectSprite(skill.Icon);
  // The next level of a skill has the next id. Both DataC and BreakDataC must grow, but only if
  // PassiveEffect1 stays the same, since values of different effects can't be compared.
  for (const auto& level : mConfigSkillDataData)
    if (const auto* next = mConfigSkillDataData[level.Id + 1])
      EXPECT_TRUE(next->PassiveEffect1 != level.PassiveEffect1 ||
                  (next->DataC > level.DataC && next->BreakDataC > level.BreakDataC))
          << next->Id << " isn't better than the level before";
  for (const auto& step : mConfigWarriorIntensifyData) expectAwards(step.ItemCost);
}

TEST_F(Content, BattlesHaveEnemies) {
  for (const auto& stage : mConfigStageData)
    for (const auto enemy : split(stage.Name, '|')) {
      // Name lists the enemies of the stage, and the part before the first "_" is the id of the
      // monster: "12_3|15_1" gives the monsters 12 and 15.
      const auto* monster = mConfigMonsterData[split(enemy, '_').front()];
      ASSERT_TRUE(monster) << stage.Id;
      EXPECT_TRUE(mConfigWarriorData.ContainsKey(monster->Warriorid) && mConfigSkillDataData.ContainsKey(monster->NormalAttack));
      // The stage's recommended power is calculated from StageLevel, so its enemies must have this level.
      EXPECT_EQ(monster->Level, stage.StageLevel) << stage.Id;
    }
  for (const auto& section : mConfigSectionData)
    for (const auto id : split(section.StationID, '|')) {
      const auto* station = mConfigStationData[id];
      // The station is dereferenced below, so an unknown id must end the test here.
      ASSERT_TRUE(station) << id;
      EXPECT_TRUE(mConfigStageData.ContainsKey(station->StageId));
      // Preposition lists stations by id, and 0 stands for none.
      for (const int before : splitInts(station->Preposition, '|'))
        EXPECT_TRUE(!before || mConfigStationData.ContainsKey(before)) << id;
      expectAwards(station->NecessaryAward);
      // AwardShow may be empty for stations, but expectAwards() would reject an empty text.
      // Bandits below have no such exception.
      if (!station->AwardShow.empty()) expectAwards(station->AwardShow);
    }
  for (const auto& point : mConfigMapResourceData) EXPECT_TRUE(mConfigStageData.ContainsKey(point.StageId));
  for (const auto& bandits : mConfigMapEnemyDataData) {
    EXPECT_TRUE(mConfigStageData.ContainsKey(bandits.StageId));
    expectAwards(bandits.NecessaryAward), expectAwards(bandits.AwardShow);
  }
}

TEST_F(Content, GoodsAndAwardsOfShopsExist) {
  for (const auto& goods : mConfigShopGoodsData) EXPECT_TRUE(mConfigItemData.ContainsKey(goods.ConfigId)) << goods.Id;
  for (const auto& goods : mConfigShopSpeedUpData) EXPECT_TRUE(mConfigItemData.ContainsKey(goods.ItemId)) << goods.Id;
  // The highest workshop level that a recipe requires. It must equal the highest level of the
  // building: if it were lower, the last upgrades would bring no recipe, and if it were higher,
  // some recipes could never be made.
  std::int32_t workshop = 0;
  for (const auto& recipe : mConfigSmithData) {
    workshop = std::max(workshop, recipe.BuildingLevel);
    // The type decides whether Templet is the id of a piece of equipment or of an item.
    const bool makesEquip = recipe.Type == 1;
    EXPECT_TRUE(makesEquip ? mConfigEquipData.ContainsKey(recipe.Templet) : mConfigItemData.ContainsKey(recipe.Templet))
        << recipe.Id;
    expectAwards(recipe.material);
  }
  EXPECT_EQ(UIDataManager::GetBuildingInfoByType(EBuildingType::工坊, 1)->Maxlevel, workshop) << "each level brings something";
  for (const auto& pool : mConfigDrawData)
    for (const auto general : split(pool.PoolView, '|')) EXPECT_NE(ItemConfigHelper::GetName(general), "") << general;
  for (const auto& day : mConfigSignData) expectAwards(day.Award);
  for (const auto& reward : mConfigOnLineRewardData) expectAwards(reward.Award);
}

// Works in two passes over each table. The first one finds the columns in which at least one cell
// looks like an award, and the second one checks all filled cells of these columns. This way a
// broken cell such as "1_5" is found through the correct cells of its column.
TEST_F(Content, NoAwardIsCutOff) {
  // Only the first award must be complete, and anything may follow the "|". So "1_5_10|1_6" still
  // marks its column and is then reported by expectAwards().
  const std::regex award(R"(\d+_\d+_\d+(\|.*)?)");
  const std::set<std::string> others{"AfterBuffId", "AfterFriendBuffId", "Recommend", "Talent"};  // contain similar texts
  for (const auto& [table, rows] : allTables()) {
    if (table == "GlobalConfig") continue;
    std::set<std::string> columns;
    for (const auto& [id, row] : rows)
      for (const auto& [column, cell] : row)
        if (!others.contains(column) && std::regex_match(cell, award)) columns.insert(column);
    for (const auto& [id, row] : rows)
      for (const auto& [column, cell] : row) {
        SCOPED_TRACE(fmt::format("{}[{}].{}", table, id, column));
        if (columns.contains(column) && !cell.empty()) expectAwards(cell);
      }
  }
}

TEST_F(Content, NothingIsSoldForFree) {
  for (const auto& [table, rows] : allTables())
    for (const std::string column : {"MoneyType", "Price", "Discount"}) {
      // A cell that is missing or isn't a number counts as 0, and so as free.
      const auto isPaid = [&](const auto& row) {
        const auto cell = row.second.find(column);
        return cell != row.second.end() && parseFloat(cell->second).value_or(0) > 0;
      };
      // Skips tables that lack the column or never use it. If one row has a positive value, all
      // rows need one, apart from the exceptions below.
      if (std::ranges::none_of(rows, isPaid)) continue;
      for (const auto& row : rows) {
        // Only rows of Type 4 must have a price in this table. The name is compared first, because
        // at() throws for tables without the column Type.
        const bool isTask = table == "ConfigActivity7Day" && row.second.at("Type") != "4";
        // The last row may be free. It is the last one in the order of texts, not of numbers.
        const bool isGift = table == "ConfigGiftbagDaily" && row.first == rows.rbegin()->first;
        EXPECT_TRUE(isPaid(row) || isTask || isGift) << table << "[" << row.first << "]." << column;
      }
    }
}

TEST_F(Content, SoundsAndModelsOfGeneralsExist) {
  // The asset of a sound is looked up under the name that the music manager gives for its id, not
  // under the id itself.
  for (const auto& sound : mConfigSoundEffectData)
    expectAsset(BundleType::AUDIO, MainManager::Music().GetPlayVoiceName(sound.Id));
  for (const auto& group : mConfigRandomSoundData)
    for (const auto sound : split(group.Random, '|')) expectSound(std::string(sound));
  // Columns with sounds are recognised by their names, so a new table is checked too if it follows
  // the same naming. A cell can list several sounds.
  for (const auto& [table, rows] : allTables())
    for (const auto& [id, row] : rows)
      for (const auto& [column, cell] : row) {
        SCOPED_TRACE(fmt::format("{}[{}].{}", table, id, column));
        if (column.ends_with("Voice") || column == "AtkSound" || column == "MoveSound")
          for (const auto sound : split(cell, '|')) expectSound(std::string(sound));
      }
  for (const auto& general : mConfigWarriorData) {
    SCOPED_TRACE(general.Id);
    // Generals that serve only as material may lack a voice.
    EXPECT_TRUE(general.IsMaterial || !general.ShowVoice.empty());
    // The battle model must exist in its "_Low" variant, while the other model is loaded by its
    // plain name.
    expectAsset(BundleType::ACTOR, general.Model), expectAsset(BundleType::ACTOR, general.BattleModel + "_Low");
  }
}

TEST_F(Content, SpritesOfLayoutsAndScenesExist) {
  // Captures what follows the last slash: "icons/coin" gives "coin". The space in front keeps out
  // longer attribute names that end in "sprite", and an empty attribute doesn't match.
  const std::regex attribute(R"re( sprite="(?:[^"]*/)?([^"/]+)")re");  // the game ignores folders
  for (const auto& file : projectFiles("content", {".xml"})) {
    SCOPED_TRACE(file.filename());
    std::ifstream source(file);
    // The matches point into line, so it must not change while the inner loop runs. An attribute
    // has to stand on one line to be found.
    for (std::string line; std::getline(source, line);)
      for (std::sregex_iterator match(line.begin(), line.end(), attribute), end; match != end; ++match)
        expectSprite(match->str(1));
  }
}

TEST_F(Content, LinksAndAwardsExist) {
  expectTasks(mConfigTaskData);
  expectTasks(mConfigBranchTaskData);
  expectTasks(mConfigDailyTaskData);
  expectTasks(mConfigChapterTaskData);
  expectTasks(mConfigSprogTaskData);
  expectTasks(mConfigActivity7DayData);
  // Each task of a chapter names its chapter in Ascription.
  for (const auto& task : mConfigChapterTaskData) EXPECT_TRUE(mConfigBuiltData.ContainsKey(task.Ascription));
  for (const auto& chapter : mConfigBuiltData) expectAwards(chapter.Award), expectAwards(chapter.ExpectAward);
  for (const auto& feature : mConfigSyOpenData) expectLink(feature.InterfaceJump);
  for (const auto& event : mConfigTodayActivityData) expectLink(event.ActivityGoTo);
  for (const auto& event : mConfigActivityData) expectText(event.Name), expectText(event.Desc), expectSprite(event.Resource);
  for (const auto& step : mConfigGuideData) expectLink(step.Skip);
  for (const auto& step : mSyTeacherData) expectLink(step.Skip);
}

TEST_F(Content, BuildingsHaveTheirNextLevel) {
  std::set<std::int32_t> types;
  for (const auto& building : mConfigBuildingData) {
    types.insert(building.BuildingType);
    expectText(building.Name), expectText(building.Desc), expectSprite(building.Icon);
    // The levels of a building have consecutive ids: if row 41 can be upgraded, row 42 must exist.
    if (building.CanUp) EXPECT_TRUE(mConfigBuildingData.ContainsKey(building.Id + 1)) << building.Id;
    if (building.Interface != "0") EXPECT_FALSE(UIDataManager::GetFunctionById(building.Interface).empty()) << building.Interface;
  }
  std::ifstream file(SOURCE_DIR "/content/scenes/city_fengdi.xml");
  // Reads the whole scene as text. If the file can't be opened, the text is empty and each place
  // below fails.
  const std::string fief(std::istreambuf_iterator(file), {});
  for (const auto& place : mConfigBuildingPlayerData) {
    EXPECT_TRUE(types.contains(place.BuildingType)) << place.Id;
    // The quotes on both sides make sure that the whole name matches: for the model "farm", an
    // object "oldfarm_PZ" isn't enough.
    EXPECT_NE(fief.find('"' + place.Model + "_PZ\""), fief.npos) << place.Model << " can't be tapped";
  }
}

TEST_F(Content, CountriesStatesAndCitiesReferToEachOther) {
  for (const auto& state : mConfigStateData) {
    EXPECT_TRUE(mConfigCountryData.ContainsKey(state.Country));
    // Each state lists one time for every state, itself included.
    EXPECT_EQ(split(state.DistancesTime, '|').size(), mConfigStateData.size());
    // The relation is stored in both directions: the state lists its cities, and looking up a city
    // must lead back to the same state.
    for (const int city : splitInts(state.City, '|')) EXPECT_EQ(UIDataManager::ScreeningCityBelongsRegional(city), state.Id);
  }
  for (const auto& country : mConfigCountryData) {
    EXPECT_TRUE(mConfigCityData.ContainsKey(country.Capital));
    for (const int state : splitInts(country.State, '|')) EXPECT_EQ(mConfigStateData[state]->Country, country.CountryId);
  }

  // Walks through the map from the first city. next holds the cities that are still to be visited,
  // and reached holds those that were visited.
  std::set<int> reached;
  std::vector<int> next{mConfigCityData.begin()->Id};
  while (!next.empty()) {
    const auto* city = mConfigCityData[next.back()];
    next.pop_back();
    // Neighbours usually refer back to each other, so the loop ends only because visited cities
    // are skipped.
    if (!city || !reached.insert(city->Id).second) continue;
    std::ranges::copy(splitInts(city->Neigbhors, '|'), std::back_inserter(next));
    // The two lists belong together by position, so they must have the same length.
    EXPECT_EQ(split(city->Neigbhors, '|').size(), split(city->Distances, '|').size());
    // Only cities that were reached get here, but the count after the loop makes sure that these
    // are all cities.
    expectAwards(city->FirstAward);
  }
  EXPECT_EQ(reached.size(), mConfigCityData.size()) << "an army can march from any city to any other";
}

TEST_F(Content, BelongingsOfNewPlayersExist) {
  // The minimum sizes guard the other tests as well: their loops would pass without checking
  // anything if a table were empty.
  EXPECT_GE(mConfigItemData.size(), 100u);
  EXPECT_GE(mConfigWarriorData.size(), 30u);
  EXPECT_GE(mConfigStageData.size(), 20u);
  EXPECT_GE(mConfigBuildingData.size(), 500u);
  for (const int general : splitInts(UIDataManager::GetGlobalConfigData(EGlobalId::初始武将列表), '|'))
    EXPECT_TRUE(mConfigWarriorData.ContainsKey(general));
  for (const auto id :
       {EGlobalId::武将经验道具, EGlobalId::冲锋消耗道具ID, EGlobalId::匪寇怪物刷新消耗道具, EGlobalId::副本扫荡消耗道具})
    for (const int item : splitInts(UIDataManager::GetGlobalConfigData(id), '|'))
      EXPECT_TRUE(mConfigItemData.ContainsKey(item)) << item;
  EXPECT_EQ(mConfigTeamData.size(), 22u);
  // The rows a new player starts with: level 1, VIP level 0 and head icon 1.
  EXPECT_TRUE(mConfigRoleLevelData.ContainsKey(1) && mConfigVipPrivilegeData.ContainsKey(0) &&
              mConfigHeadIconData.ContainsKey(1));
}

}  // namespace
