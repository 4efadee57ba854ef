// What the general screens compute: the pack, what a general is worth and can wear, and where links lead.
#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "data/warrior_lists.h"
#include "features/generals/WarriorData.h"
#include "features/generals/equipment.h"
#include "features/generals/general_tabs.h"
#include "tables_fixture.h"

namespace {

class GeneralScreens : public WithApp {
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

  static std::vector<std::int64_t> pack() {
    std::vector<std::int64_t> ids;
    for (const auto& one : WarriorData::Instance().WarPackShowWarriorData) ids.push_back(one->Id);
    return ids;
  }
  using Ids = std::vector<std::int64_t>;
};

TEST_F(GeneralScreens, ThePackFollowsTheServerAndTheFilters) {
  EXPECT_EQ(pack(), Ids{});
  UserDataManagerServer::SetWarriorData(
      {{.Id = 11, .ConfigId = 1, .Level = 3}, {.Id = 12, .ConfigId = 2, .Level = 1, .Binding = true}, {.Id = 13, .ConfigId = 9}});
  EXPECT_EQ(pack(), (Ids{12, 11, 13}));  // material last

  auto& data = WarriorData::Instance();
  const auto filtered = [&](int arm, int side, int stars) {
    data.filter = {arm, side, stars};
    data.SetScreeningWarList();
    return pack();
  };
  EXPECT_EQ(filtered(1, 0, 0), Ids{11});  // infantry, but no material
  EXPECT_EQ(filtered(4, 0, 0), Ids{13});
  EXPECT_EQ(filtered(0, 1, 0), (Ids{12, 13}));
  EXPECT_EQ(filtered(0, 0, 2), Ids{});

  filtered(0, 0, 0);
  UserDataManagerServer::UpdateWarriorData({.Id = 11, .ConfigId = 1, .Level = 4, .Lock = true});
  EXPECT_EQ(pack(), (Ids{12, 11, 13}));  // he stays where the player looks at him
  EXPECT_EQ(data.WarPackShowWarriorData[1]->Level, 4);
  UserDataManagerServer::AddWarriorData({.Id = 14, .ConfigId = 2, .Level = 9});
  EXPECT_EQ(pack(), (Ids{11, 14, 12, 13}));

  UIDataManager::CurrentWarrioDataSyste = WarriorPackType::Market;
  data.SetScreeningWarList();
  EXPECT_EQ(pack(), (Ids{14, 13}));  // neither locked nor bound
  UIDataManager::CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;
}

TEST_F(GeneralScreens, HisOwnAttributesAddUp) {
  const auto attack = [](const CLS_WarriorInfo& general) { return WarriorData::GetBaseProperty(general).get(int(EPassiveType::攻击)); };
  EXPECT_EQ(attack({.ConfigId = 1, .Level = 1, .Satr = 1}), 11);
  EXPECT_EQ(attack({.ConfigId = 1, .Level = 3, .AdvanceLv = 1, .Satr = 1, .IntensifyId = 4}), 20 + 10 + 5 + 5);
  EXPECT_EQ(attack({.ConfigId = 1, .Level = 1, .AdvanceLv = 7, .Satr = 9, .IntensifyId = 99}), 0);
}

TEST_F(GeneralScreens, AdvancesBringTalents) {
  EXPECT_EQ(WarriorHelper::GetUnlockGiftCount(1, 3), 3);
  EXPECT_EQ(WarriorHelper::GetNextUnlockGift(1, 1)->id, 502);
  EXPECT_FALSE(WarriorHelper::GetNextUnlockGift(1, 3));
  EXPECT_TRUE(WarriorHelper::GetGiftList(2).empty());
}

TEST_F(GeneralScreens, TheBestPieceThatFitsIsWorn) {
  giveTable("ConfigEquip", R"(
    ["1"] = {Id = 1, EquipType = 11, WarriorJobLimit = 1, Level = 1},
    ["2"] = {Id = 2, EquipType = 11, WarriorJobLimit = 2, Level = 1},
    ["3"] = {Id = 3, EquipType = 11, WarriorJobLimit = 1, Level = 6},
    ["4"] = {Id = 4, EquipType = 11, WarriorJobLimit = 1, WarriorIdLimit = 2, Level = 1},
    ["5"] = {Id = 5, EquipType = 14, Level = 1})");
  UserDataManagerServer::SetUserInfoBase({.Level = 5});
  OrderedMap<std::int64_t, CLS_EquipInfo> unworn;
  const auto lies = [&](std::int64_t id, int configId, std::int64_t score, int slot = 11) {
    unworn[id] = {.Id = id, .ConfigId = configId, .EquipType = slot, .Score = score};
  };
  lies(21, 1, 50), lies(25, 1, 60), lies(26, 5, 1, 14);
  lies(22, 2, 90), lies(23, 3, 90), lies(24, 4, 90);  // for riders, from level 6, and another general's own: none of these
  UserDataManagerServer::AddWarriorEquip(unworn);
  CLS_WarriorInfo general{.Id = 11, .ConfigId = 1};
  EXPECT_EQ(GetBetterEquipId(general), (Ids{25, 26}));
  general.DictEquiped[11] = {.Score = 60};
  EXPECT_EQ(GetBetterEquipId(general), Ids{26});  // as good isn't better
  EXPECT_EQ(GetCurWarEquipTypeList(EEquipType::武将武器, general).front()->Id, 23);  // he could wear it: the higher level leads
  EXPECT_EQ(GetCurWarEquipTypeList(EEquipType::武将武器, general).back()->Id, 24);
}

TEST(GeneralTabs, LinksLeadToTheirTabs) {
  using enum EGeneralToggle;
  using enum EEquipType;
  EXPECT_EQ(OpenWarSystemChildTab("main", "lvup"), GeneralPlace{Bag});
  EXPECT_EQ(OpenWarSystemChildTab("main", "sell"), GeneralPlace{WarriorSell});
  EXPECT_EQ(OpenWarSystemChildTab("equip", "2"), (GeneralPlace{WarriorEquipement, 武将铠甲}));
  EXPECT_EQ(OpenWarSystemChildTab("equip", "9"), GeneralPlace{WarriorEquipement});
  EXPECT_EQ(OpenWarSystemChildTab("stats", "gift"), GeneralPlace{BasicAttribute});
  EXPECT_EQ(OpenWarSystemChildTab("", ""), GeneralPlace{BasicAttribute});
}

}  // namespace
