// Tests the rules of the generals' screens, such as the order of the list, attributes, equipment and bonds.
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "data/warrior_lists.h"
#include "engine/engine.h"
#include "features/generals/awakening.h"
#include "features/generals/bonds.h"
#include "features/generals/equipment.h"
#include "features/generals/experience.h"
#include "features/generals/general_tabs.h"
#include "features/unopened/generals/martial_rows.h"
#include "features/unopened/generals/text_rows.h"
#include "handlers_fixture.h"
#include "protocol/economy/Warrior.h"
#include "stores/WarriorData.h"
#include "tables_fixture.h"

namespace {

// Supplies small tables that the tests below calculate with. General 9 is pure upgrade material,
// and tests that need other tables add them or replace one of the same name.
class GeneralScreens : public WithHandlers {
protected:
  GeneralScreens() {
    giveTable("ConfigWarrior", R"(
      ["1"] = {Id = 1, Quality = 5, Job = 1, Force = 2, AtkGrow = 2.5},
      ["2"] = {Id = 2, Quality = 6, Job = 2, Force = 1},
      ["9"] = {Id = 9, Quality = 6, Job = 1, Force = 1, IsMaterial = 1})");
    giveTable("ConfigWarriorStar", R"(["1"] = {Id = 1, StarLv = 1, Atk1 = 10, Army1 = 100})");
    giveTable("ConfigWarriorAdvance", R"(["1"] = {Id = 1, Atk0 = 1, Atk1 = 20, Talent = "1_0_501|2_3_502|3_3_503"})");
    giveTable("ConfigWarriorIntensify", R"(["4"] = {Id = 4, Atk = 5})");
  }

  // Returns the ids in the order in which the list shows them, so a comparison checks the sorting
  // as well as the filter.
  static std::vector<std::int64_t> pack() {
    std::vector<std::int64_t> ids;
    for (const auto& one : WarriorData::Instance().WarPackShowWarriorData) ids.push_back(one->Id);
    return ids;
  }
  template <class Row>
  static Row& row() {
    // Builds the row in the active scene, which owns its node, so the reference is valid only as
    // long as that scene exists.
    Node& node = engine().activeScene().addChild("row");
    Row().makeTemplate(node);
    return RowTemplate<Row>::Initialization(node, engine().activeScene());
  }
  using Ids = std::vector<std::int64_t>;
};

TEST_F(GeneralScreens, TheListOfGeneralsFollowsServerAndFilters) {
  EXPECT_EQ(pack(), Ids{});
  UserDataManagerServer::SetWarriorData(
      {{.Id = 11, .ConfigId = 1, .Level = 3}, {.Id = 12, .ConfigId = 2, .Level = 1, .Binding = true}, {.Id = 13, .ConfigId = 9}});
  EXPECT_EQ(pack(), (Ids{12, 11, 13}));  // general 13 comes last, because he only serves to upgrade other generals

  auto& data = WarriorData::Instance();
  // A filter value of 0 sets no limit. The filter takes effect only when the list is built again,
  // hence the call after each change.
  const auto filtered = [&](int troopType, int country, int stars) {
    data.filter = {troopType, country, stars};
    data.SetScreeningWarList();
    return pack();
  };
  EXPECT_EQ(filtered(1, 0, 0), Ids{11});  // only infantry, without general 13, who only serves to upgrade others
  EXPECT_EQ(filtered(4, 0, 0), Ids{13});
  EXPECT_EQ(filtered(0, 1, 0), (Ids{12, 13}));
  // No general has two stars, so the list is empty and doesn't fall back to all generals.
  EXPECT_EQ(filtered(0, 0, 2), Ids{});

  // General 13 has the same troop type as 11. Once material is no longer kept apart, he appears
  // under that type.
  data.filter = {.professionalKeyChoose = 1, .materialApart = false};
  data.SetScreeningWarList();
  EXPECT_EQ(pack(), (Ids{11, 13}));

  filtered(0, 0, 0);
  // The update also locks general 11. This changes his place only when the next addition sorts the
  // list, and there he comes first. General 14 then precedes 12, who has the same table row but a
  // lower level.
  UserDataManagerServer::UpdateWarriorData({.Id = 11, .ConfigId = 1, .Level = 4, .Lock = true});
  EXPECT_EQ(pack(), (Ids{12, 11, 13}));  // an update doesn't move the general in the list
  EXPECT_EQ(data.WarPackShowWarriorData[1]->Level, 4);
  UserDataManagerServer::AddWarriorData({.Id = 14, .ConfigId = 2, .Level = 9});
  EXPECT_EQ(pack(), (Ids{11, 14, 12, 13}));

  UIDataManager::CurrentWarrioDataSyste = WarriorPackType::Market;
  data.SetScreeningWarList();
  EXPECT_EQ(pack(), (Ids{14, 13}));  // locked and bound generals aren't offered for sale
  // The kind of list is static and would change the order and content in later tests.
  UIDataManager::CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;
}

TEST_F(GeneralScreens, AGeneralsOwnAttributesAddUp) {
  const auto attack = [](const CLS_WarriorInfo& general) {
    return WarriorData::GetBaseProperty(general).get(int(EPassiveType::攻击));
  };
  // The star gives 10 and the row for advance 0 gives 1. Growth begins after level 1, so it adds
  // nothing yet.
  EXPECT_EQ(attack({.ConfigId = 1, .Level = 1, .Satr = 1}), 11);
  // Advance 1 gives 20, the star 10, two levels of growth 2 * 2.5 = 5, and the enhancement 5.
  EXPECT_EQ(attack({.ConfigId = 1, .Level = 3, .AdvanceLv = 1, .Satr = 1, .IntensifyId = 4}), 20 + 10 + 5 + 5);
  // Advances and stars that the tables don't contain don't count. An enhancement counts as the highest one that is left.
  EXPECT_EQ(attack({.ConfigId = 1, .Level = 1, .AdvanceLv = 7, .Satr = 9, .IntensifyId = 99}), 5);
}

TEST_F(GeneralScreens, AnAdvanceUnlocksTalents) {
  // In an entry such as 2_3_502 the second number is the advance that unlocks talent 502. At
  // advance 3 all three are unlocked, so no next one exists. Two talents share advance 3, and the
  // first in the list counts as the next.
  EXPECT_EQ(WarriorHelper::GetUnlockGiftCount(1, 3), 3);
  EXPECT_EQ(WarriorHelper::GetNextUnlockGift(1, 1)->id, 502);
  EXPECT_FALSE(WarriorHelper::GetNextUnlockGift(1, 3));
  EXPECT_TRUE(WarriorHelper::GetGiftList(2).empty());
}

TEST_F(GeneralScreens, TheBestSuitableEquipmentIsOffered) {
  giveTable("ConfigEquip", R"(
    ["1"] = {Id = 1, EquipType = 11, WarriorJobLimit = 1, Level = 1},
    ["2"] = {Id = 2, EquipType = 11, WarriorJobLimit = 2, Level = 1},
    ["3"] = {Id = 3, EquipType = 11, WarriorJobLimit = 1, Level = 6},
    ["4"] = {Id = 4, EquipType = 11, WarriorJobLimit = 1, WarriorIdLimit = 2, Level = 1},
    ["5"] = {Id = 5, EquipType = 14, Level = 1})");
  // The player's level lies below the 6 that equipment 3 requires.
  UserDataManagerServer::SetUserInfoBase({.Level = 5});
  OrderedMap<std::int64_t, CLS_EquipInfo> unworn;
  const auto addUnworn = [&](std::int64_t id, int configId, std::int64_t score, int slot = 11) {
    unworn[id] = {.Id = id, .ConfigId = configId, .EquipType = slot, .Score = score};
  };
  // Two items compete for slot 11, and only the one with the higher score is offered. Item 26 is
  // for another slot and has no troop type limit, so its score of 1 is enough for an empty slot.
  addUnworn(21, 1, 50), addUnworn(25, 1, 60), addUnworn(26, 5, 1, 14);
  // The general can't wear this equipment: 22 is for cavalry, 23 requires player level 6, and 24 is for another general.
  addUnworn(22, 2, 90), addUnworn(23, 3, 90), addUnworn(24, 4, 90);
  UserDataManagerServer::AddWarriorEquip(unworn);
  CLS_WarriorInfo general{.Id = 11, .ConfigId = 1};
  EXPECT_EQ(GetBetterEquipId(general), (Ids{25, 26}));
  // The score equals that of item 25. Only a higher one counts as better, otherwise equal items
  // would be offered in turn.
  general.DictEquiped[11] = {.Score = 60};
  EXPECT_EQ(GetBetterEquipId(general), Ids{26});  // equipment 25 isn't better than the general's own
  // The list begins with the equipment that suits the general, highest level first, even if the player's level is too low for it.
  // Unsuitable equipment comes last.
  EXPECT_EQ(GetCurWarEquipTypeList(EEquipType::武将武器, general).front()->Id, 23);
  EXPECT_EQ(GetCurWarEquipTypeList(EEquipType::武将武器, general).back()->Id, 24);
}

TEST_F(GeneralScreens, UnsuitableEquipmentShowsItsGeneralAndIsRefusedByTroopType) {
  giveTable("ConfigEquip", R"(["1"] = {Id = 1, EquipType = 11, WarriorJobLimit = 2, WarriorIdLimit = 2})");
  // The equipment suits neither the general nor his troop type. The label names the first
  // obstacle, the refusal the second, so the two functions check in different orders.
  EXPECT_EQ(GetCurEquipState({.ConfigId = 1}, {.ConfigId = 1}), "LangWarrior_85");
  EXPECT_EQ(equipRefusal({.ConfigId = 1}, {.ConfigId = 1}), "Ins_20190829_022");
  // General 2 meets both limits, and an empty text means that nothing prevents wearing it.
  EXPECT_EQ(equipRefusal({.ConfigId = 1}, {.ConfigId = 2}), "");
}

TEST_F(GeneralScreens, ABondShowsItsFourLowestBonusesAndIsHighlightedWhenComplete) {
  giveTable("ConfigWarriorCollect", R"(["1"] = {Id = 1, CollectData = "203_6|101_2|104_5|100_1|103_4|102_3"})");
  CLS_WarriorCollect bond{.CollectId = 1, .DictHas = {{2, false}, {1, true}}};
  // The pairs are sorted by their first number, from 100 to 203, and the first four are kept. The
  // bonuses +5 and +6 are dropped.
  const auto lines = bondBonuses(bond);
  ASSERT_EQ(lines.size(), 4u);
  EXPECT_TRUE(lines.front().ends_with("  +1") && lines.back().ends_with("  +4"));
  // The text lists the bond's generals by id: first general 1, whom the player owns (colour fbd69b), then general 2 (ffffff).
  EXPECT_LT(bondMembers(bond).find("fbd69b"), bondMembers(bond).find("ffffff"));
  // The player now owns both generals, and this alone changes the colour of the bonuses.
  bond.DictHas[2] = true;
  EXPECT_TRUE(bondBonuses(bond).front().starts_with("<color=#9cf33f>"));
}

TEST_F(GeneralScreens, UpgradeMaterialGivesExperienceByItsLevel) {
  giveTable("ConfigWarriorExp", R"(
    ["101"] = {Id = 101, Star = 1, Level = 1, TotalExp = 100, EatExp = 10},
    ["102"] = {Id = 102, Star = 1, Level = 2, TotalExp = 300, EatExp = 25},
    ["103"] = {Id = 103, Star = 1, Level = 3, TotalExp = 600, EatExp = 50})");
  giveTable("ConfigMaterialExp", R"(["9"] = {Id = 9, exp = "50|80|120"})");
  giveTable("ConfigWarriorStarCost", R"(["1"] = {Id = 1, levelLimit = 3})");
  // The value is interpolated between the rows of this level and the next. 200 is halfway from 100
  // to 300, so the result is 10 + 15 / 2 = 17.5, cut to 17.
  EXPECT_EQ(materialExp({.ConfigId = 1, .Level = 1, .Exp = 200, .Satr = 1}), 17);
  EXPECT_EQ(materialExp({.ConfigId = 1, .Level = 3, .Exp = 900, .Satr = 1}), 50);
  // Pure material takes the entry of its level from its own list, here the third, and its
  // experience doesn't matter.
  EXPECT_EQ(materialExp({.ConfigId = 9, .Level = 3, .Exp = 900, .Satr = 1}), 120);
  // A row's TotalExp is what it takes to leave that level. 299 is enough for the 100 of level 1
  // but one short of the 300 of level 2.
  EXPECT_EQ(levelWith(1, 1, 299), 2);
  EXPECT_EQ(levelWith(1, 1, 9999), 3);
  // If designers have removed the highest levels, the highest level that is left counts.
  EXPECT_EQ(materialExp({.ConfigId = 1, .Level = 5, .Exp = 9000, .Satr = 1}), 50);
  EXPECT_EQ(materialExp({.ConfigId = 9, .Level = 5, .Satr = 1}), 120);
  // The limit now lies above the last row, so the table's end stops the general instead.
  giveTable("ConfigWarriorStarCost", R"(["1"] = {Id = 1, levelLimit = 5})");
  EXPECT_EQ(levelWith(1, 1, 9999), 3);
}

TEST_F(GeneralScreens, GeneralsCanReachLevel100) {
  // A row's id is Star * 100 + Level, so level 100 of star 1 has id 200 and is followed directly
  // by level 1 of star 2.
  giveTable("ConfigWarriorExp", R"(
    ["199"] = {Id = 199, Star = 1, Level = 99, TotalExp = 100, EatExp = 10},
    ["200"] = {Id = 200, Star = 1, Level = 100, EatExp = 20},
    ["201"] = {Id = 201, Star = 2, Level = 1, TotalExp = 40, EatExp = 5})");
  giveTable("ConfigWarriorStarCost", R"(["1"] = {Id = 1, levelLimit = 100})");
  EXPECT_EQ(levelWith(1, 99, 100), 100);
  giveTable("ConfigWarriorStarCost", R"(["1"] = {Id = 1, levelLimit = 120})");
  EXPECT_EQ(levelLimit(1), 100) << "the highest level that is left counts";
  // The next id, 201, belongs to another star and must not be used for interpolation, so the value
  // of level 100 counts as it is.
  EXPECT_EQ(materialExp({.ConfigId = 1, .Level = 100, .Exp = 100, .Satr = 1}), 20);
}

TEST_F(GeneralScreens, ALevelUsesUpNoMoreItemsThanItNeeds) {
  // The general lacks 1000 - 450 = 550 experience. A book gives 100, so five are too few and six
  // are needed, although the player has 50.
  giveTable("ConfigWarriorExp", "['116'] = {Id = 116, TotalExp = 1000}");
  giveTable("ConfigItem", "['7'] = {Id = 7, Name = 'book', Icon = 'icon_ore', Quality = 1, UseEffectArgs = 100}");
  giveTable("GlobalConfig", "['280'] = {Id = 280, Value = '7'}");
  UserDataManagerServer::SetWarriorData({{.Id = 11, .ConfigId = 1, .Level = 16, .Exp = 450, .Satr = 1}});
  UserDataManager::Instance().UserBagClsItemInfos = {{7, 50}};
  // The screen reads the general to upgrade from here, so this must be set before it opens.
  WarriorData::Instance().ImproveWarriorInfo = UIDataManager::GetAWarriorData(11);
  MainManager::UI().OpenUI("Page_UpgradeMaterial", EUIOderType::SupUI);
  frames(20);
  const auto& screen = *MainManager::UI().GetTargetUI("Page_UpgradeMaterial")->mUIShowObj;
  // With this switch on, a single tap on the item picks as many as the next level needs.
  screen.findDeep("Tog_ImprovreOneLv")->get<ui::Toggle>()->setOn(true);
  input().tap(*screen.findDeep("Btn_Icon"));
  frames(4);
  EXPECT_EQ((refuse<C2G_Warrior_UpLevelNew, G2C_Warrior_UpLevelNew>().ListItem.at(0).Count), 6);
}

TEST_F(GeneralScreens, AnAwakeningShowsItsFirstStepUntilItIsTaken) {
  giveTable("ConfigWarriorWake", R"(["1"] = {Id = 1, DefDesc = "firm", DefName1 = "wood", DefName2 = "iron",
                                            DefGrow0 = 0.5, DefGrow1 = 1.5, DefGrow2 = 3, Army2 = 40})");
  // Before the first step the name is already that of step 1, while the growth is still the
  // starting value 0.5.
  EXPECT_EQ(GetWarriorWakeData(1, 0).ways[1].Name, "wood");
  EXPECT_EQ(GetWarriorWakeData(1, 0).ways[1].Grow, 0.5f);
  EXPECT_EQ(GetWarriorWakeData(1, 2).Aarmy, 40);
  // Step 7 has no columns in the table, so its name is empty. The description belongs to the whole
  // way and stays.
  EXPECT_EQ(GetWarriorWakeData(1, 7).ways[1].Name, "");
  EXPECT_EQ(GetWarriorWakeData(1, 7).ways[1].Desc, "firm");

  auto& way = row<SolMartialItem>();
  // At step 0 the row shows the growth that step 1 would bring, in its own colour, and offers the
  // upgrade.
  way.SetMartialItem(0, {.ConfigId = 1}, 1);
  EXPECT_EQ(way.Txt_AttBonusAtk->text(), "<color=#65F9FFFF>防御成长+1.5</color>");
  EXPECT_TRUE(way.Btn_UpMartialLv.node().activeSelf());
  // Step 2 has been taken, so its growth appears in the other colour. The table has no further
  // step, so the button disappears.
  way.SetMartialItem(2, {.ConfigId = 1}, 1);
  EXPECT_EQ(way.Txt_AttBonusAtk->text(), "<color=#BDFF65FF>防御成长+3</color>");
  EXPECT_FALSE(way.Btn_UpMartialLv.node().activeSelf());
}

TEST_F(GeneralScreens, AnAttributeLineSplitsNameAndGain) {
  auto& line = row<SolAOWAttributeBig>();
  // The text is divided before the plus sign, which stays with the number.
  line.SetAOWAttributeBigData("攻击+10", "攻击+20");
  EXPECT_EQ(line.Txt_AttributeBig->text(), "<color=#eeb85d>攻击</color>");
  EXPECT_EQ(line.Txt_AttributeBigNum->text(), "+10");
  EXPECT_EQ(line.Txt_NextAttributeBig->text(), "+20");
  // Without a plus sign the whole text is the name, and without a second text the part for the
  // next level is hidden.
  line.SetAOWAttributeBigData("攻击");
  EXPECT_EQ(line.Txt_AttributeBigNum->text(), "");
  EXPECT_FALSE(line.Img_NextLelAttribute.node().activeSelf());
}

// These links are resolved without account or tables, so the test needs no fixture.
TEST(GeneralTabs, LinksOpenTheirTabs) {
  using enum EGeneralToggle;
  using enum EEquipType;
  EXPECT_EQ(OpenWarSystemChildTab("main", "lvup"), GeneralPlace{Bag});
  EXPECT_EQ(OpenWarSystemChildTab("main", "sell"), GeneralPlace{WarriorSell});
  EXPECT_EQ(OpenWarSystemChildTab("equip", "2"), (GeneralPlace{WarriorEquipement, 武将铠甲}));
  // An equipment number that doesn't exist is dropped, but the tab still opens. Links that aren't
  // known lead to the attributes.
  EXPECT_EQ(OpenWarSystemChildTab("equip", "9"), GeneralPlace{WarriorEquipement});
  EXPECT_EQ(OpenWarSystemChildTab("stats", "gift"), GeneralPlace{BasicAttribute});
  EXPECT_EQ(OpenWarSystemChildTab("", ""), GeneralPlace{BasicAttribute});
}

}  // namespace
