/*
 * Checks how the power of equipment is calculated from its attributes, and which entry a player
 * gets in each ranking from his own data.
 */
#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "features/social/rankings/own_entry.h"
#include "tables_fixture.h"

namespace {

using Rankings = WithApp;

TEST_F(Rankings, AnAttributesWeightDeterminesEquipmentPower) {
  CLS_EquipInfo equip;
  const auto power = [&](OrderedMap<std::int32_t, float> values) {
    return equip.CombatProperty = std::move(values), equipPower(equip);
  };
  EXPECT_EQ(power({{int(EPassiveType::命中), 3}}), 0);  // 3 * 0.25 = 0.75, which is rounded down
  // 攻击 has a weight of 25, so 10 of it give 250, and 4 of 暴伤 add the other 2.
  EXPECT_EQ(power({{int(EPassiveType::攻击), 10}, {int(EPassiveType::暴伤), 4}}), 252);
  EXPECT_EQ(power({{int(EPassiveType::移速), 1000}}), 0);
}

TEST_F(Rankings, AnUnlistedPlayerSeesHisBestEntry) {
  giveTable("ConfigEquip", R"(["1"] = {Id = 1, EquipType = 11}, ["2"] = {Id = 2, EquipType = 13})");
  UserDataManagerServer::SetUserInfoBase({.Puid = 7, .Name = "关银屏", .HeadIndex = 1, .Level = 5});
  UserDataManagerServer::SetUserInfoMisc({});
  EXPECT_EQ(ownEntry(ETopType::玩家等级)->Score, 5);
  // Without any warriors there is no entry, rather than one with a score of 0.
  EXPECT_FALSE(ownEntry(ETopType::武将战力));

  CLS_WarriorInfo first{.Id = 1, .CombatPower = 90}, second{.Id = 2, .CombatPower = 90};
  // Just the second warrior wears a weapon: 4 * 25 = 100. Nobody wears armour, so that ranking has
  // no entry.
  second.DictEquiped[11] = {.Id = 5, .ConfigId = 1, .CombatProperty = {{int(EPassiveType::攻击), 4}}};
  UserDataManagerServer::SetWarriorData({first, second});
  EXPECT_EQ(ownEntry(ETopType::武将战力)->Uid, 1);  // the first of two equally strong generals
  EXPECT_EQ(ownEntry(ETopType::装备武将武器)->Score, 100);
  EXPECT_FALSE(ownEntry(ETopType::装备武将衣服));
}

}  // namespace
