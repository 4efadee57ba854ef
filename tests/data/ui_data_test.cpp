// Tests the functions that screens use to combine design tables with the player's data.
#include "app/MessageDispatcher.h"
#include "data/LanguageManager.h"
#include "data/OutsideBuffMgr.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/awards.h"
#include "data/building_rows.h"
#include "data/countries.h"
#include "data/market_categories.h"
#include "data/server_clock.h"
#include "data/tables/buffs.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "data/task_lists.h"
#include "data/unlocks.h"
#include "data/warrior_lists.h"
#include "engine/ui/text.h"
#include "stores/chat_store.h"
#include "tables_fixture.h"
#include "ui/fit_text.h"

namespace {

using namespace UIDataManager;
using namespace UserDataManagerServer;

class UIData : public WithTables {
protected:
  // Fields left out get their defaults, so lord({}, misc) also sends a base with default values
  // rather than keeping the last one given.
  static void lord(CLS_Info_Base base, CLS_Info_Misc misc = {}) { SetUserInfoGetAll({base, misc, {}}); }
};

// --- unlocks ------------------------------------------------------------------------------------------------------------

TEST_F(UIData, FeaturesAndBuildingsOpenWithThePlayersLevel) {
  rows("ConfigInterfaceFunction",
       "['Function_friend_main'] = {Level = 5, SortId = 2}, ['Function_friend_recommend'] = {Level = 6, SortId = 1}, "
       "['FieldBuild_smithy'] = {Level = 1}");
  rows("ConfigBuilding", "['21120200'] = {RoleLevel = 5}");
  // Level 5 meets a required level of 5 exactly, so the limit is inclusive for features, buildings
  // and plain numbers alike. Missing rows differ: an unknown feature counts as open, an unknown
  // building as locked.
  lord({.Level = 5});
  EXPECT_TRUE(IsUnlock("Function_friend_main", false));
  EXPECT_FALSE(IsUnlock("Function_friend_recommend", false));
  EXPECT_TRUE(IsUnlock("Function_unheard_of", false));
  EXPECT_FALSE(IsFunctionLock("Function_unheard_of"));
  EXPECT_TRUE(IsFunctionLock("Function_friend_main")) << "returns true if it is open, despite its name";
  EXPECT_TRUE(IsUnlock(EBuildingType::农田, false));
  EXPECT_FALSE(IsUnlock(EBuildingType::仓库, false)) << "no such building";
  EXPECT_TRUE(IsUnlock(5, false));
  EXPECT_FALSE(IsUnlock(6, false));

  // Asking for one friend page returns both, including the one still locked at level 5. The order
  // follows SortId, so "recommend" with 1 comes before "main" with 2.
  const auto pages = GetFunctionById("Function_friend_main");
  ASSERT_EQ(pages.size(), 2u);
  EXPECT_EQ(pages.front()->Id, "Function_friend_recommend");
  EXPECT_EQ(GetFunctionById("FieldBuild_smithy").size(), 1u);
}

// --- awards -------------------------------------------------------------------------------------------------------------

TEST_F(UIData, AwardTextsAreParsed) {
  // The parts are kind, id, count and, for the second award, a level. "broken" and "21_7", which
  // has no count, are left out, so three of five remain. Five billion doesn't fit into 32 bits, so
  // Count must be wider.
  const auto awards = parseAwards("21_1001_5|23_2001_1_40|broken|1_0_5000000000|21_7");
  ASSERT_EQ(awards.size(), 3u);
  EXPECT_EQ(awards[0].ConfigId, 1001);
  EXPECT_EQ(awards[1].Level, 40);
  EXPECT_EQ(awards[2].Type, EAwardType::银两);
  EXPECT_EQ(awards[2].Count, 5'000'000'000);
  EXPECT_TRUE(parseAwards("").empty());

  int complaints = 0;
  logs::listen([&](const logs::Entry&) { ++complaints; });
  // Empty pieces and a lone "0" are skipped without a message; the two real awards remain.
  EXPECT_EQ(parseAwards("21_501_5||2_0_100|0|").size(), 2u);
  logs::listen({});
  EXPECT_EQ(complaints, 0);
}

TEST_F(UIData, AnAwardsKindSelectsItsTable) {
  // The three tables share id 1, so the name shows which table was used: kinds 2 and 21 lead to
  // items, 23 to equipment, 22 and 24 to generals. Here "2_1" works without a count, while
  // parseAwards drops "21_7". An award without an id, or whose row is missing, gives an empty name
  // and price 0.
  rows("ConfigItem", "['1'] = {Name = 'item', SellPrice = 10}");
  rows("ConfigEquip", "['1'] = {Name = 'piece', GoldPrice = 20}");
  rows("ConfigWarrior", "['1'] = {Name = 'general', SellPrice = 30}");
  const std::pair<std::string, std::pair<std::string, int>> cases[]{
      {"21_1_5", {"item", 10}},    {"2_1", {"item", 10}}, {"23_1_1_9", {"piece", 20}}, {"22_1", {"general", 30}},
      {"24_1_1", {"general", 30}}, {"1", {"", 0}},        {"21_2_1", {"", 0}},
  };
  for (const auto& [award, expected] : cases) {
    EXPECT_EQ(ItemConfigHelper::GetName(award), expected.first) << award;
    EXPECT_EQ(ItemConfigHelper::GetPrice(award), expected.second) << award;
  }
}

TEST_F(UIData, WinterPointsCountInWinterOnly) {
  const std::vector<CLS_AwardItem> awards{{EAwardType::银两}, {EAwardType::积分冬季}, {EAwardType::积分冬季}};
  lord({}, {.InfoSeason = {.SeasonPeriod = 1}});
  EXPECT_EQ(CheckSeasonScore(awards).size(), 2u);
  lord({}, {.InfoSeason = {.SeasonPeriod = 4}});
  EXPECT_EQ(CheckSeasonScore(awards).size(), 3u);
}

// --- buildings and buffs ------------------------------------------------------------------------------------------------

TEST_F(UIData, BuildingsAreFoundByTypeAndLevel) {
  // In these rows the key joins 2, the SystemType, the BuildingType and a two-digit Level: 2, 1,
  // 1202 and 01 make 21120201.
  rows("ConfigBuilding", R"(
    ['21120201'] = {SystemType = 1, BuildingType = 1202, Level = 1, Maxlevel = 2, CanUp = 1, Name = 'farm', Icon = 'farm_icon', CostTime = 3601},
    ['21120202'] = {SystemType = 1, BuildingType = 1202, Level = 2, Maxlevel = 2, CanUp = 1},
    ['22210101'] = {SystemType = 2, BuildingType = 2101, Level = 1, Maxlevel = 9, CanUp = 0, Name = 'office'})");
  using enum BuildSystemType;
  // The first search ignores the system and finds the office; the second is limited to Fief, where
  // no row of that type exists.
  EXPECT_EQ(GetBuildingInfoByType(EBuildingType::府衙, 1)->Name, "office");
  EXPECT_EQ(GetBuildingInfoByStateAndType(Fief, EBuildingType::府衙, 1), nullptr);
  EXPECT_EQ(GetBuildNextLevelData(Fief, EBuildingType::农田, 1)->Level, 2);
  // An upgrade needs both CanUp and a level below Maxlevel. The farm stops at level 2 of 2, and
  // the office can't go up at level 1 of 9 because its CanUp is 0.
  EXPECT_TRUE(IsBuildCanUpdateLevel(Fief, EBuildingType::农田, 1));
  EXPECT_FALSE(IsBuildCanUpdateLevel(Fief, EBuildingType::农田, 2));
  EXPECT_FALSE(IsBuildCanUpdateLevel(City, EBuildingType::府衙, 1));
  EXPECT_EQ(GetBuildName(EBuildingType::农田), "farm");
  EXPECT_EQ(GetBuildIcon(Default, EBuildingType::农田), "farm_icon");

  // An effect of '1_5000' halves the building time, as 5000 stands for one half. The rows have
  // types 2, 1 and, by default, 0, which decides their order in the buff list.
  rows("ConfigOutsideBuff",
       "['1'] = {BuffID = 103, Effect = '1_5000', Type = 2}, ['2'] = {BuffID = 103, Effect = '1_5000', Type = 1}, ['3'] = {}");
  auto& buffs = OutsideBuffMgr::Instance();
  const auto time = [] { return GetBuildAllTime(Fief, EBuildingType::农田, 1); };
  EXPECT_EQ(time(), 3601);
  // Id 1 is sent twice but gives one entry, and id 77 has no row, so the list has one buff. Half
  // of 3601 is 1800.5, which is cut to 1800.
  buffs.SeverBuffInfo({{1, 60}, {1, 90}, {77, 60}});
  ASSERT_EQ(buffs.GetBuffList().size(), 1u);
  EXPECT_EQ(time(), 1800);
  // This is a copy, so it still describes the first bonus after the server renews it with 600 in
  // the next message.
  const auto old = buffs.GetBuffList().front();
  buffs.SeverBuffInfo({{1, 600}, {2, -1}, {3, 5}});
  EXPECT_EQ(buffs.GetBuffList()[1].mConfigBuff->Id, 2) << "the list is sorted by type";
  // Two bonuses halve the time twice, about 3601 / 4, cut to 900. If their shares were added,
  // nothing would be left of it.
  EXPECT_EQ(time(), 900);
  // Removing the outdated copy must not take away the renewed entry with the same id, so all three
  // entries stay.
  buffs.RemoveBuff(old);
  EXPECT_EQ(buffs.GetBuffList().size(), 3u) << "the server has sent the bonus again";
}

// --- countries ----------------------------------------------------------------------------------------------------------

TEST_F(UIData, StatesBelongToTheCountryThatListsThem) {
  // State 12 is listed by country 1 while its own row names country 2. That conflict shows which
  // source each function reads.
  rows("ConfigCountry", "['1'] = {Icon = 'wei', Icon3 = 'plate', State = '1|12'}, ['2'] = {Icon = 'shu', State = '2|3'}");
  rows("ConfigState", "['12'] = {Country = 2}, ['13'] = {Country = 9}");
  lord({.StateId = 3});
  EXPECT_EQ(GetPlayerCountryId(), 2);
  EXPECT_EQ(GetCountryIconNameByStateId(12), "wei");
  EXPECT_EQ(GetCountryIconNameByStateId(99), "wei") << "an unlisted state belongs to the first country";
  EXPECT_EQ(GetCountryIconName(12), "shu") << "this function uses the state's own row";
  // Country 9 has no row and state 99 has neither a row nor a country that lists it, so each part
  // of the sum is empty.
  EXPECT_EQ(GetCountryIconName(13) + GetCountryIconName(99) + GetCountryIconNameByCountryId(9), "");
  // Here an unknown country falls back to the plate of country 1 instead of an empty name.
  EXPECT_EQ(GetWorldMapNameIcon(9), "plate");
}

// --- tasks --------------------------------------------------------------------------------------------------------------

TEST_F(UIData, DailyTasksAreSortedAndOpenByLevel) {
  rows("ConfigDailyTask", "['1'] = {OpenLevel = 1}, ['2'] = {OpenLevel = 9}, ['3'] = {OpenLevel = 1}, ['4'] = {}, ['5'] = {}");
  lord({.Level = 5});
  auto& tasks = TaskLists::Instance().ListTask;
  // Task 2 needs level 9 and the lord has 5, and task 6 has no row, so both are hidden. State 3
  // comes first, with tasks 3 and 5 in order of id, then task 1 with state 4 and task 4 with state
  // 0.
  tasks = {{.Id = 1, .State = 4}, {.Id = 2, .State = 2}, {.Id = 3, .State = 3},
           {.Id = 4, .State = 0}, {.Id = 5, .State = 3}, {.Id = 6}};
  ListTaskPro();
  std::vector<int> shown;
  for (const auto& task : GetShowListTask()) shown.push_back(task.Id);
  EXPECT_EQ(shown, (std::vector{3, 5, 1, 4}));
}

TEST_F(UIData, TasksOfTheFirstWeekAreGroupedByDayAndTab) {
  rows(
      "ConfigActivity7Day",
      R"(['1'] = {DayNum = 1, Type = 2}, ['2'] = {DayNum = 2, Type = 1}, ['3'] = {DayNum = 2, Type = 3}, ['4'] = {DayNum = 2, Type = 1})");
  auto& week = SevenDayTasks::Instance();
  // The lists of tabs depend on the chosen day, so it must be set before the data is processed.
  week.SevenDayCurClickDayNum = 2;
  week.SevenDayListTask = {
      {.Id = 1, .State = 3}, {.Id = 2, .State = 2}, {.Id = 3, .State = 3}, {.Id = 4, .State = 4}, {.Id = 9, .State = 3}};
  std::vector<CLS_TaskInfo> received;
  Scope scope;
  MessageDispatcher::AddListener(scope, "UI_G2C_Acitvity_7Day",
                                 [&](const Message& message) { received = *message.get<std::vector<CLS_TaskInfo>>(); });
  // The second call must not append to the results of the first: the lists below hold each day and
  // tab once.
  SevenDayListTaskDataPro();
  SevenDayListTaskDataPro();
  // Tasks in state 3 mark days 1 and 2; task 9 has no row and marks nothing. For the chosen day 2,
  // task 3 alone is in that state, so only tab 3 is marked.
  EXPECT_EQ(week.DayNumCanReceive, (std::vector{1, 2}));
  EXPECT_EQ(week.TypeCanReceive, (std::vector{3}));
  EXPECT_EQ(week.SevenDayTypeList, (std::vector{1, 3}));
  // The message carries the tasks of day 2 and tab 1. Task 4 with state 4 comes before task 2 with
  // state 2.
  ASSERT_EQ(received.size(), 2u);
  EXPECT_EQ(received.front().Id, 4);
}

TEST_F(UIData, TheFirstWeekEndsAfterSevenFullDays) {
  const DateTime start{2026, 5, 1};
  lord({}, {.TickTimeRegister = start.Ticks});
  SetServerTime(start.AddDays(6.99));
  EXPECT_FALSE(SevenPractiveOverTime());
  // The end is inclusive: exactly seven days after registration, the week is over.
  SetServerTime(start.AddDays(7));
  EXPECT_TRUE(SevenPractiveOverTime());

  // The server time is still start + 7 days from above, so this building was begun 120 s ago. A
  // building that isn't in the data has no time left.
  SetFiefBuildingData({{3, {.Id = 3, .TimeBuildStart = start.AddDays(7).AddSeconds(-120)}}});
  EXPECT_EQ(GetNewbieBuildingTime(3), 120) << "exactly two minutes are left";
  EXPECT_EQ(GetNewbieBuildingTime(4), 0);
}

TEST_F(UIData, ATasksLinkToABuildingIsUsedOnce) {
  rows("ConfigChapterTask", "['7'] = {Skip = 25, GuidePlace = 2}, ['8'] = {Skip = 99}");
  rows("ConfigBuildingPlayer", "['25'] = {}");
  auto& tasks = TaskLists::Instance();
  tasks.m_SkipETaskType = ETaskType::章节任务;
  tasks.m_SkipConfigId = 7;
  // Skip 25 names the row of ConfigBuildingPlayer, and GuidePlace 2 becomes the button. Taking the
  // link uses it up, so asking again for the same task finds nothing.
  const auto building = takeSkippedBuilding();
  ASSERT_TRUE(building);
  EXPECT_EQ(building->button, 2);
  EXPECT_FALSE(takeSkippedBuilding());
  tasks.m_SkipConfigId = 8;
  EXPECT_FALSE(takeSkippedBuilding());
}

// --- generals -----------------------------------------------------------------------------------------------------------

class Generals : public UIData {
protected:
  using Ids = std::vector<std::int64_t>;
  static Ids idsOf(const WarriorList& warriors) {
    Ids ids;
    for (const auto& warrior : warriors) ids.push_back(warrior->Id);
    return ids;
  }
  // Reads the list anew at each call, so the tests see the effect of the change just before it.
  static Ids pack() { return idsOf(UserDataManagerClient::GetWarriorData()); }
};

TEST_F(Generals, TheBestGeneralsComeFirstAndMaterialLast) {
  // The ids expected below show the order: locked, quality, stars, level. So 6 leads by its lock,
  // 4 by quality 5, and 5 with two stars beats 3 with level 9.
  rows("ConfigWarrior", "['1'] = {Quality = 3}, ['2'] = {Quality = 5}, ['8'] = {IsMaterial = 1}, ['9'] = {IsMaterial = 2}");
  SetWarriorData({
      {.Id = 1, .ConfigId = 8, .Level = 1},
      {.Id = 2, .ConfigId = 9},
      {.Id = 3, .ConfigId = 1, .Level = 9},
      {.Id = 4, .ConfigId = 2},
      {.Id = 5, .ConfigId = 1, .Satr = 2},
      {.Id = 6, .ConfigId = 1, .Lock = true},
      {.Id = 7, .ConfigId = 8, .Lock = true},
      {.Id = 8, .ConfigId = 8, .Level = 3},
  });
  const auto sorted = [](bool material, WarriorMeterialType type) {
    return idsOf(SetWarriorSort(UserDataManagerClient::GetWarriorData(), material, type));
  };
  using enum WarriorMeterialType;
  EXPECT_EQ(sorted(false, All), (Ids{6, 4, 5, 3}));
  // Material follows the others unless it is locked, as 7 is. Among the unlocked, 2 with
  // IsMaterial 2 comes before 8 and 1, which are ordered by level 3 and 1.
  EXPECT_EQ(sorted(true, All), (Ids{6, 7, 4, 5, 3, 2, 8, 1}));
  // This type admits material with IsMaterial 2 only, so even the locked 7 is missing.
  EXPECT_EQ(sorted(true, LStar), (Ids{6, 4, 5, 3, 2}));
}

TEST_F(Generals, GeneralsInALineUpArentInTheList) {
  SetWarriorData({{.Id = 1}, {.Id = 2, .Level = 1}, {.Id = 3}});
  // The mode decides whether a general is taken out of the list, so it must be set before the
  // first AddNoShowWarData().
  CurrentWarrioDataSyste = WarriorPackType::StartWarSystem;
  const auto second = GetAWarriorData(2);
  // Adding the same general twice must leave one entry in the line-up, as the check below shows.
  AddNoShowWarData(second);
  AddNoShowWarData(second);
  EXPECT_EQ(pack(), (Ids{1, 3}));
  EXPECT_EQ(idsOf(GetWarDataList()), (Ids{2}));

  // The update arrives while general 2 is out of the list, and `second` was fetched before it.
  // Putting that old data back would lose level 5.
  UpdateWarriorData({.Id = 2, .Level = 5});
  DeleteNoShowWarData(2);
  DeleteNoShowWarData(2);
  // He returns to the end of the list, not to his old place, and the repeated delete doesn't add
  // him twice.
  EXPECT_EQ(pack(), (Ids{1, 3, 2}));
  EXPECT_EQ(GetAWarriorData(2)->Level, 5) << "the general returns with his current data";
  EXPECT_TRUE(GetWarDataList().empty());
  CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;  // in this mode, no general is taken out of the list
  AddNoShowWarData(second);
  EXPECT_EQ(pack(), (Ids{1, 3, 2}));
}

// --- texts --------------------------------------------------------------------------------------------------------------

TEST_F(UIData, AKeyWithoutATextIsReturnedItself) {
  rows("ConfigLanguage", "a = {Lang = 'tabcaps##color=#ff0000##red##/color##'}");
  using namespace LanguageManager;
  // "tabcaps" becomes two wide spaces, and each pair of ## becomes < and >, so ##/color## turns
  // into </color>.
  EXPECT_EQ(GetTextByKey("a"), "\u3000\u3000<color=#ff0000>red</color>");
  EXPECT_EQ(GetTextByKey("no such key"), "no such key");
  EXPECT_TRUE(Containskey("a"));
  EXPECT_FALSE(Containskey("b"));
}

TEST_F(UIData, TooLongTextsAreCutToTheirField) {
  auto& text = scene.addChild("text").add<ui::Text>();
  text.setFontSize(20);
  // At font size 20 each of these characters is 20 wide: two need 40 of the 70 available, four
  // would need 80 and are cut.
  text.node().setRect({.sizeDelta = {70, 30}});
  StripLengthWithSuffix("三国", text);
  EXPECT_EQ(text.text(), "三国");
  StripLengthWithSuffix("三国争霸", text);
  // Two results are accepted, since the room left for letters depends on how wide the suffix is
  // drawn.
  EXPECT_TRUE(text.text() == "三国…" || text.text() == "三…") << text.text();
  EXPECT_EQ(CalculateLengthOfText("三国", text), 40);
}

TEST_F(UIData, BadWordsAreMaskedLetterByLetter) {
  // The empty word must be ignored, or it would match in any text. The words in capitals check
  // that case is ignored beyond ASCII, including accents and the Greek Σ, which ends a word as ς.
  rows("ConfigBadwords",
       "['1'] = {Lang = 'Bad'}, ['2'] = {Lang = '坏人'}, ['3'] = {Lang = 'adder'}, ['4'] = {Lang = ''},"
       "['5'] = {Lang = 'дурак'}, ['6'] = {Lang = 'KẺ NGỐC'}, ['7'] = {Lang = 'ΚΑΚΌΣ'}, ['8'] = {Lang = '바보'}");
  using namespace LanguageManager;
  EXPECT_TRUE(HaveBadwords("so bAD"));
  EXPECT_FALSE(HaveBadwords("so good"));
  // A single space between letters is normal in these scripts. "so B ad" passes too, while
  // Cyrillic and Korean words split by spaces, such as "д у рак", are still found below.
  for (const auto* name : {"유 비", "Ван Ли", "Νίκος Βαν", "Nguyễn Ái", "José d’Été", "so B ad"})
    EXPECT_FALSE(HaveBadwords(name)) << name;
  for (const auto* bad : {"ты ДУРАК", "Kẻ ngốc", "Κακός", "바 보", "д у рак"}) EXPECT_TRUE(HaveBadwords(bad)) << bad;
  // Names that could look like another or like nothing are refused: blank ones, spaces at an end
  // or doubled, a space next to a Chinese or Japanese character, and invisible characters such as
  // U+200B.
  for (const auto* unseen : {"  ", "张 燕", "张 M", "さ く", "Ван  Ли", " 유비", "유비 ", "张燕\u200b", "\u3164"})
    EXPECT_TRUE(HaveBadwords(unseen)) << unseen;
  // One star replaces one character, not one byte, so the Chinese word gives two. In "BADder",
  // 'Bad' and 'adder' overlap; together they cover all six letters.
  EXPECT_EQ(ReplaceBadwords("一个坏人 BADder bad"), "一个** ****** ***");
}

TEST_F(UIData, AChatLinkShowsItsTarget) {
  // The text between the two asterisks is kept after the colour tag, and the tag is closed. "come"
  // and the jump data disappear.
  EXPECT_EQ(ReplaceChatJumpStr("<color=#ff0000>come*Ye(3)*<<?Jump"), "<color=#ff0000>Ye(3)</color>");
  // One asterisk isn't enough for a link, so "a*b" stays as it is.
  for (const auto* plain : {"", "hello", "a*b"}) EXPECT_EQ(ReplaceChatJumpStr(plain), plain);
}

TEST_F(UIData, MarketCategoriesEndAtTheFirstZero) {
  // Row '2' is written first but comes second, as rows are sorted by id. Type is read up to the 0,
  // so 13 is never reached, while the x in Quality is skipped and reading goes on to 3.
  rows("ConfigAuction", "['2'] = {Type = '11|12|0|13', TypeName2 = 'a|b', Quality = '1|x|3', GoodsType = 101}, ['1'] = {}");
  const auto categories = mCocDataList();
  ASSERT_EQ(categories.size(), 2u);
  EXPECT_EQ(categories[1].mQualities, (std::vector{1, 3}));
  const auto below = GetCocType1Dict(categories[1]);
  ASSERT_EQ(below.size(), 2u);
  // Names and types are paired by position: the second name 'b' belongs to the second type, 12.
  EXPECT_EQ(below[1].mTitle, "b");
  EXPECT_EQ(below[1].mConfigID, 12);
}

}  // namespace
