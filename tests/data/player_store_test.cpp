/*
 * Checks the data of the player that the server sends and the client keeps in memory. The tests
 * fill the store through the setters, apply partial updates and read the result through the
 * getters. The store is shared by the whole program, so each test relies on its fixture to begin
 * with an empty one.
 */
#include "app/MessageDispatcher.h"
#include "app_fixture.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "protocol/core/player_flags.h"

namespace {

using namespace UserDataManagerClient;
using namespace UserDataManagerServer;

class PlayerStore : public WithApp {
protected:
  // The bag is passed twice, once within the full data and once through its own setter.
  static void snapshot(CLS_Info_Base base, CLS_Info_Misc misc = {}, std::vector<CLS_ItemInfo> bag = {}) {
    SetUserInfoGetAll({base, misc, bag});
    SetUserBagData(bag);
  }
  static std::vector<std::int64_t> listed() {
    std::vector<std::int64_t> ids;
    for (const auto& warrior : GetWarriorData()) ids.push_back(warrior->Id);
    return ids;
  }
  using Ids = std::vector<std::int64_t>;
};

TEST_F(PlayerStore, IsEmptyBeforeLoginAndAfterLogout) {
  const auto expectEmpty = [] {
    EXPECT_EQ(GetUserInfoBase(), nullptr);
    EXPECT_EQ(GetUserLevel() + GetUserGold() + GetFlagValue(50012) + GetNumerById(69990301), 0);
    EXPECT_TRUE(GetFiefBuildingData().empty() && GetBagInfo().empty() && GetWarriorData().empty());
    // Without a player there is nothing to modify, so this must neither crash nor leave a flag
    // behind.
    ModifyMiscValue(50012, 1);
    EXPECT_EQ(GetFlagValue(50012), 0);
  };
  expectEmpty();
  snapshot({.Silver = 5, .Level = 7}, {}, {{1001, 3}});
  SetWarriorData({{.Id = 1}});
  EXPECT_EQ(GetUserLevel(), 7);
  Clear();
  expectEmpty();
}

TEST_F(PlayerStore, CountsItemsAndResourcesThatAreItems) {
  snapshot({.Silver = 5'000'000'000}, {}, {{1001, 3}, {1002, 4}});
  EXPECT_EQ(GetNumerById(1002), 4);
  // This id stands for silver. Five billion doesn't fit into 32 bits, so the largest possible
  // value is returned instead of an overflow.
  EXPECT_EQ(GetNumerById(69990301), 2'147'483'647);
  EXPECT_EQ(GetItemNumer(69990301), 0);
  SetUserBagData({{69990301, 12}});
  // Once the bag itself holds this item, its count is used instead of the silver.
  EXPECT_EQ(GetNumerById(69990301), 12);
}

TEST_F(PlayerStore, ClientFlagsAreGroupedByType) {
  CLS_Info_Misc misc;
  // The ten thousands of an id are its group and the rest is the number within it: 50012 is number
  // 12 of group 5.
  misc.DictFlagClient = {{10003, 1}, {10007, 0}, {20001, 1}, {50012, 9}};
  snapshot({}, misc);
  EXPECT_EQ(GetFlagValue(EUserInfoMiscFlag::剧情播放, 12), 9);
  EXPECT_EQ(GetFlagType(9999), EUserInfoMiscFlag::新手引导);
  using Flags = OrderedMap<std::int32_t, std::int32_t>;
  // 10003 is listed with its number 3, while 10007 is left out because its flag is 0.
  EXPECT_EQ(GetFlagDict(EUserInfoMiscFlag::地图收藏), (Flags{{10003, 3}}));
  EXPECT_EQ(GetFlagDict(EUserInfoMiscFlag::战斗引导), (Flags{{20001, 1}}));
}

TEST_F(PlayerStore, KeepsEachGeneralOnceAndDoesntChangeOldRecords) {
  SetWarriorData({{.Id = 2, .Level = 1}, {.Id = 1}, {.Id = 2, .Level = 9}});
  EXPECT_EQ(listed(), (Ids{2, 1}));
  // Of two records with the same id the first one stays, so the level is 1 and not 9.
  const auto before = GetWarriorData().front();

  UpdateWarriorData({.Id = 2, .Level = 5});
  // An update puts a new record in the same place, so whoever still holds the old one sees no
  // change.
  EXPECT_EQ(before->Level, 1);
  EXPECT_EQ(GetWarriorData().front()->Level, 5);

  AddWarriorData({.Id = 3});
  // Adding a known id replaces its record without a second entry.
  AddWarriorData({.Id = 1, .Level = 4});
  RemoveWarriorData(2);
  RemoveWarriorData(77);
  EXPECT_EQ(listed(), (Ids{1, 3}));
  EXPECT_EQ(GetWarriorData().front()->Level, 4);
}

TEST_F(PlayerStore, PartialUpdatesChangeOnlyKnownBuildings) {
  SetFiefBuildingData({{28, {.Id = 28, .BuildingType = 1308, .BuildEndMs = 500}}, {3, {.Id = 3, .BuildingType = 1202}}});
  // Building 99 is unknown, and an update must not create it.
  RefreshFiefBuildingItemData({{3, {3, 120}}, {99, {99, 1}}});
  SetFiefBuildingItemRecruitInfo({.Id = 99});
  SetFiefScienceInfoData({.ScienceType = 4, .Level = 2});
  updateBuildTime();
  // The second call must change nothing. The first one turns the end time 500 into -500, and
  // negating it again would give 500.
  updateBuildTime();
  const auto& buildings = GetFiefBuildingData();
  EXPECT_EQ(buildings.size(), 2u);
  EXPECT_EQ(buildings.at(3)->Stock, 120);
  EXPECT_EQ(buildings.at(28)->BuildEndMs, -500);
  EXPECT_EQ(buildings.at(28)->ScienceInfo.Level, 2);
}

}  // namespace
