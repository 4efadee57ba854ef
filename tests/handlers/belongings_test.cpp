// Tests the handlers for messages about items, generals, equipment and speed-ups.
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/building_types.h"
#include "handlers/Item.h"
#include "handlers/Speedup.h"
#include "handlers_fixture.h"
#include "protocol/EProtocolResult.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Warrior.h"
#include "protocol/world/Exile.h"
#include "stores/BagSystem.h"
#include "stores/GeneralSpeedDataPro.h"
#include "stores/WarriorData.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

// Feeds server messages about a player's belongings into the handlers, then checks the stored
// data, the order of the events and the pages that open. Each test first prepares some state,
// clears `events` where only later events count, and then calls receive(). Some answers don't say
// which request they belong to. The tests for these make the requests first, and the order of the
// requests decides how the answer is treated.
class Belongings : public WithHandlers {};

// One server message changes items, equipment and generals. The client must send each event only once. The events are also sent
// under older names, which hotfix scripts use; `heard` counts these.
TEST_F(Belongings, APushSendsEachEventOnce) {
  giveBelongings();
  // General 9 wears equipment 5 in slot 11. The push below lists the equipment but not this
  // general, so the check of Intensify shows that the worn copy is updated, too.
  UserDataManagerServer::SetWarriorData({{.Id = 9, .DictEquiped = {{11, {.Id = 5}}}}});
  events.clear();
  Scope scope;
  int heard = 0;
  for (const auto* event : {"Bag_GetBagMessge", "UI_General_DataCallback", "UI_RefreshWarPack"})
    MessageDispatcher::AddListener(scope, event, [&](auto&) { ++heard; });
  // These are the operation codes in the push: 1 adds an entry and 3 changes an existing one. For
  // item 1001, the second number is the count that the bag must hold afterwards.
  const std::uint8_t add = 1, update = 3;
  receive(G2C_Info_PushUpdate{.ListUpdateItem = {{add, {1004, 1}}, {update, {1001, 3}}},
                              .ListUpdateEquip = {{update, {.Id = 5, .ConfigId = 2001, .EquipType = 11, .Intensify = 2}}},
                              .ListUpdateWarrior = {{add, {.Id = 10}}}});
  // The push contains four changes in three lists, but they're combined into two events. The new
  // equipment data causes no event of its own.
  EXPECT_EQ(events, (Names{"GeneralsChanged", "BagChanged"}));
  EXPECT_EQ(heard, 3);
  EXPECT_EQ(UserDataManager::Instance().warriors.at(9)->DictEquiped.at(11).Intensify, 2);
  EXPECT_EQ(UserDataManagerClient::GetItemNumer(1001), 3);
}

TEST_F(Belongings, TheWheelOfAChestReplacesTheAwardPage) {
  giveBelongings();
  const G2C_Item_Use opened{
      .Id = 1001, .ListItem = {{1001, 3}}, .ListAward = {{.Type = EAwardType::道具, .ConfigId = 1004, .Count = 1}}};
  // The answer is an ordinary G2C_Item_Use. Only this earlier request tells the handler to send
  // the event for the wheel instead of opening the award page.
  GameMsgHandler::RequestTreasureBoxRandom(1001, 1);
  receive(opened);
  EXPECT_EQ(events, (Names{"BagChanged", "UI_G2C_TreasureBox_Random"}));
  const auto rewardShows = [] { return MainManager::UI().GetTargetUI("Page_General_Award", false) != nullptr; };
  EXPECT_FALSE(rewardShows());
  GameMsgHandler::RequestTreasureBoxRandom(1001, 1);  // gets no answer; the answer below belongs to Send_Use_Item()
  // The ordinary request must replace the waiting request for the wheel. Otherwise its answer
  // would start the wheel again and the award page would stay closed.
  GameMsgHandler::Send_Use_Item({1001, 3}, 1, 0);
  receive(opened);
  // The first answer caused two events, so the second one adds exactly one. An event for the wheel
  // would make the total four.
  EXPECT_EQ(events.size(), 3u);
  EXPECT_TRUE(rewardShows());
}

TEST_F(Belongings, ARandomMoveOpensTheMapThatTheServerKnows) {
  giveTable("ConfigItem", "['5'] = {Id = 5, UseEffect = 901}");
  const CLS_BuildingPlayerInfo fort{.BuildingType = int(EBuildingType::要塞), .Level = 1};
  UserDataManager::Instance().FeifBuilding.insert(1, std::make_shared<CLS_BuildingPlayerInfo>(fort));
  // The answer names only the item. The handler has to find the effect in the item's table entry
  // and then ask for the map.
  receive(G2C_Item_Use{.Id = 5});
  receive(G2C_Exile_MapInfo{}, {.Result = EProtocolResult::失败});  // the client repeats a refused request once
  const auto request = refuse<C2G_Exile_MapInfo, G2C_Exile_MapInfo>();
  EXPECT_EQ(request.StateId, -1);  // the new position can arrive after this answer
}

TEST_F(Belongings, AGeneralsNewLevelUpdatesEveryCopy) {
  UserDataManagerServer::SetWarriorData({{.Id = 9, .Level = 4}});
  // This is a second way to reach general 9. A handler that stored a new general without updating
  // this one would leave it at level 4.
  WarriorData::Instance().ImproveWarriorInfo = UserDataManager::Instance().warriors.at(9);
  events.clear();
  receive(G2C_Warrior_UpLevelNew{.Id = 9, .Level = 6, .Exp = 20});
  EXPECT_EQ(UserDataManagerClient::GetWarriorData().front()->Level, 6);
  EXPECT_EQ(WarriorData::Instance().ImproveWarriorInfo->Level, 6);
  EXPECT_EQ(events, (Names{"GeneralsChanged", "showAddExpEffect", "retUpLvInfo"}));
  events.clear();
  receive(G2C_Warrior_UpLevelNew{.Id = 10, .Level = 6});  // the player has no general with this id
  EXPECT_EQ(events, Names{"retUpLvInfo"});
}

TEST_F(Belongings, EquipmentOfUnknownGeneralsIsIgnored) {
  giveBelongings();
  UserDataManagerServer::SetWarriorData({{.Id = 9}});
  events.clear();
  // General 10 isn't stored, so GeneralsChanged must not be sent. The equipment is still handled:
  // the list has one entry and BagChanged is sent.
  receive(G2C_Equip_WarriorRemove{.DictEquip = {{5, {.Id = 5, .ConfigId = 2001, .EquipType = 11}}}, .WarriorInfo = {.Id = 10}});
  EXPECT_EQ(UserDataManagerClient::GetWarriorEquipInfos().size(), 1u);
  EXPECT_EQ(events, Names{"BagChanged"});
  events.clear();
  receive(G2C_Equip_WarriorWield{.WarriorInfo = {.Id = 9, .DictEquiped = {{11, {.Id = 5}}}}});
  EXPECT_EQ(events, (Names{"GeneralsChanged", "UI_General_EquipWarriorWield"}));
  EXPECT_EQ(UserDataManager::Instance().warriors.at(9)->DictEquiped.size(), 1u);
}

TEST_F(Belongings, ASpeedUpsAnswerUpdatesTheRequestedJob) {
  UserDataManagerServer::SetFiefBuildingData({{3, {.Id = 3, .BuildingType = 1202, .Level = 1}}});
  GameMsgHandler::Send_Player_Speedup(3, {}, ESpeedup::建筑);
  GameMsgHandler::Send_Player_SpeedupInfo(1, ESpeedup::兵法);  // asks about a research before the first answer arrives
  // This answer must be matched with the speed-up of building 3, not with the later question about
  // the research. A wrong match would leave the building at level 1 and could store an empty
  // research.
  receive(G2C_Player_Speedup{.Building = {.Id = 3, .BuildingType = 1202, .Level = 2}});
  EXPECT_EQ(UserDataManagerClient::GetFiefBuildingData().at(3)->Level, 2);
  EXPECT_TRUE(UserDataManagerClient::GetFiefScienceData().empty());
  GameMsgHandler::Send_Player_Speedup(1, {}, ESpeedup::兵法);
  // Now a research was requested last, so the handler must read ScienceInfo and ignore the empty
  // building in the same message.
  receive(G2C_Player_Speedup{.ScienceInfo = {.ScienceType = 1, .IsInLearning = true, .LearnEndMs = 5000}});
  EXPECT_TRUE(UserDataManagerClient::GetFiefScienceData().contains(1));
}

}  // namespace
