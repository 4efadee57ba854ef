// Tests the handlers for changes of the player's data that the server sends without a request.
#include "app/GameSceneManager.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "handlers_fixture.h"
#include "protocol/core/Info.h"
#include "stores/StoryLevelData.h"
#include "stores/TaskCenter.h"

namespace {

using enum EInfoUpdateMode;

// Passes encoded push messages to the real handlers and then compares what they left in the
// client's shared objects. Bag and equipment changes end in UserDataManager. A new level also
// updates the player's base data, and its announcement goes to StoryLevelData or TaskCenter,
// depending on a running raid and on the current scene. The steps of a test build on each other,
// because these objects keep their state from one message to the next.
class PlayerPushes : public WithHandlers {
protected:
  static UserDataManager& player() { return UserDataManager::Instance(); }

  static CLS_EquipInfo piece(std::int64_t id, EEquipType type, std::int32_t intensify = 0) {
    return {.Id = id, .EquipType = int(type), .Intensify = intensify};
  }
};

struct BagCase {
  const char* name;
  EInfoUpdateMode mode;
  std::int32_t id, count;
  // The bag after the change: item id, count, next item id, count... Before the change, it contains item 1 with count 2.
  std::vector<std::int32_t> left;
};

class BagChanges : public PlayerPushes, public testing::WithParamInterface<BagCase> {};

TEST_P(BagChanges, AreApplied) {
  const auto& change = GetParam();
  player().UserBagClsItemInfos = {{1, 2}};
  receive(G2C_Info_PushUpdate{.ListUpdateItem = {{std::uint8_t(change.mode), {change.id, change.count}}}});
  std::vector<std::int32_t> left;
  // Flattens the bag into id and count pairs, so the comparison also covers the order: a new item
  // comes after the known ones, as in {1, 2, 7, 3}.
  for (const auto& item : player().UserBagClsItemInfos) left.insert(left.end(), {item.Id, item.Count});
  EXPECT_EQ(left, change.left);
}

// Update carries the new total, while Remove carries the amount used: 2 - 1 leaves 1. An item
// whose count reaches 0 leaves the bag.
INSTANTIATE_TEST_SUITE_P(Player, BagChanges,
                         testing::Values(BagCase{"New", Add, 7, 3, {1, 2, 7, 3}},
                                         BagCase{"KnownIsntAddedTwice", Add, 1, 3, {1, 2}},
                                         BagCase{"Updated", Update, 1, 5, {1, 5}}, BagCase{"UpdatedToNothing", Update, 1, 0, {}},
                                         BagCase{"SomeUsed", Remove, 1, 1, {1, 1}}, BagCase{"AllUsed", Remove, 1, 2, {}},
                                         BagCase{"UsedWithoutBeingThere", Remove, 7, 1, {1, 2}}),
                         [](const auto& info) { return info.param.name; });

TEST_F(PlayerPushes, EquipmentArrivesInPagesAndCanChange) {
  using enum EEquipType;
  receive(G2C_Info_PushEquip{.PageIndex = 1, .DictEquip = {{1, piece(1, 武将武器)}, {2, piece(2, 主角武器)}}});
  // Page 2 adds to page 1. Of the four pieces, 1 and 3 are kept.
  receive(G2C_Info_PushEquip{.PageIndex = 2, .DictEquip = {{3, piece(3, 武将战靴)}, {4, piece(4, 神装武器)}}});
  EXPECT_EQ(player().WarriorEquip.size(), 2u);  // only the equipment for generals

  // General 9 wears piece 1 in slot 11 as a separate object, so an update has to reach both
  // places.
  UserDataManagerServer::SetWarriorData({{.Id = 9, .DictEquiped = {{11, piece(1, 武将武器)}}}});
  const auto change = [](EInfoUpdateMode mode, const CLS_EquipInfo& piece) {
    receive(G2C_Info_PushUpdate{.ListUpdateEquip = {{std::uint8_t(mode), piece}}});
  };
  change(Update, piece(1, 武将武器, 5));
  change(Remove, piece(3, 武将战靴));
  // Piece 5 is unknown, and an Update doesn't add it. Only the Add below brings in a new piece.
  change(Update, piece(5, 武将铠甲));
  change(Add, piece(6, 武将头盔));
  EXPECT_EQ(player().WarriorEquip.at(1)->Intensify, 5);
  EXPECT_EQ(player().warriors.at(9)->DictEquiped.at(11).Intensify, 5);
  EXPECT_FALSE(player().WarriorEquip.contains(3) || player().WarriorEquip.contains(5));
  EXPECT_TRUE(player().WarriorEquip.contains(6));

  // Page 1 starts the list again, so an empty first page removes what earlier pages brought.
  receive(G2C_Info_PushEquip{.PageIndex = 1});
  EXPECT_TRUE(player().WarriorEquip.empty());
}

TEST_F(PlayerPushes, ANewLevelIsShownAfterRaidsAndAwards) {
  const G2C_Info_NotifyLevelUp news{
      .ChangeLevel = {4, 5}, .ChangeExp = {90, 3}, .ChangeSpirit = {10, 15}, .ListAward = {{EAwardType::元宝, 0, 12}}};
  auto& story = StoryLevelData::Instance();
  UserDataManagerServer::SetUserInfoBase({.Level = 4});

  story.mIsSweepingLevelUp = true;
  receive(news);
  EXPECT_EQ(UserDataManagerClient::GetUserLevel(), 5);
  EXPECT_EQ(UserDataManagerClient::GetUserInfoBase()->Exp, 3);
  // The spirit fell from 15 to 2 between the two messages, so the gains are added: 5 + 5 = 10.
  receive(G2C_Info_NotifyLevelUp{
      .ChangeLevel = {5, 6}, .ChangeSpirit = {2, 7}, .ListAward = {{EAwardType::木材, 0, 500}, {EAwardType::元宝, 0, 13}}});
  EXPECT_EQ(story.raidLevelUp.BeforeLevel, 4);
  EXPECT_EQ(story.raidLevelUp.AfterLevel, 6);
  EXPECT_EQ(story.raidLevelUp.SpiritNew - story.raidLevelUp.SpiritOld, 10) << "two new levels are shown as one";
  ASSERT_EQ(story.raidLevelUp.Cls_award_List.size(), 2u);
  // Awards of the same type are merged, 12 + 13 = 25, and 木材 keeps its own entry.
  EXPECT_EQ(story.raidLevelUp.Cls_award_List[0].Count, 25);
  // Also ends the raid for the steps below, since exchange() sets the flag to false.
  EXPECT_FALSE(std::exchange(story.mIsSweepingLevelUp, false) && story.mIsNeedShowLevelUp);

  MainManager::Scene().sceneType = GameSceneManager::SceneType::BattleScene;
  receive(news);
  EXPECT_TRUE(story.mIsNeedShowLevelUp);
  EXPECT_EQ(story.mGeneralAwardData.SpiritNew - story.mGeneralAwardData.SpiritOld, 5);

  MainManager::Scene().sceneType = GameSceneManager::SceneType::MainCity;
  receive(G2C_Info_NotifyTitle{});
  receive(news);
  EXPECT_EQ(TaskCenter::Instance().JueweiAndLvAwardData1.AfterLevel, 5);
}

}  // namespace
