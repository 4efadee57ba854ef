// Tests which generals a line-up accepts, and how they are placed automatically.
#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "data/account.h"
#include "data/warrior_lists.h"
#include "stores/PreBattleData.h"
#include "stores/StartWarData.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

using enum EWarriorAction;
using Ids = std::vector<std::int64_t>;

// The player has generals 1 to 6; general 1 is the strongest. 1 and 2 are the same character, and 6 only serves as upgrade
// material. The line-up has room for two generals in the front row and one in reserve.
class LineUp : public WithApp {
protected:
  LineUp() {
    giveTable("ConfigWarrior", R"(
      ["10"] = {Id = 10, Job = 1, Quality = 5}, ["30"] = {Id = 30, Job = 1, Quality = 4}, ["40"] = {Id = 40, Job = 2, Quality = 3},
      ["50"] = {Id = 50, Job = 3, Quality = 3}, ["60"] = {Id = 60, IsMaterial = 1})");
    // At level 20 the player has only the reserve place that needs level 10. The other one needs
    // level 30.
    giveTable("ConfigTeamNnlocked",
              R"(["1"] = {Id = 1, BackupNum = 2, Level = 30}, ["2"] = {Id = 2, BackupNum = 1, Level = 10})");
    giveTable("ConfigLanguage", R"(BuZhen_01 = {Lang = "at {0}"})");
    std::vector<CLS_WarriorInfo> all;
    // The generals are added from the weakest to the strongest, so a correct order can't simply
    // come from the input. General 3 also defends in exile, which matters only for the exile team.
    for (int id = 6; id >= 1; --id) {
      all.push_back({.Id = id, .ConfigId = id == 2 ? 10 : id * 10, .InExileDef = id == 3, .CombatPower = 1000 - id});
      all.back().CombatProperty[100] = 10.7f;
    }
    UserDataManagerServer::SetWarriorData(all);
    UserDataManager::Instance().UserInfoBase =
        CLS_Info_Base{.Level = 20, .SoldiersBu = 100, .SoldiersQi = 100, .SoldiersGong = 100};
    // The third argument, 1, means that generals need soldiers from the player's stock.
    data.SetWarriorNum(2, 4, 1, ETeamType::剧情副本);
  }
  // The account and the line-up are shared by the whole program, so the next test would find
  // changes that are left here.
  ~LineUp() override {
    forgetAccount();
    UIDataManager::CurrentWarrioDataSyste = WarriorPackType::WarrioSystem;
  }

  // The result points to the general in the account, not to a copy. Tests use this to change how
  // many soldiers he needs.
  static Warrior general(std::int64_t id) { return *UserDataManager::Instance().warriors.find(id); }
  template <class Generals>
  static Ids ids(const Generals& generals) {
    // An empty place becomes 0, so the expected lists also show the position of each general.
    Ids found;
    for (const auto& one : generals) found.push_back(one ? one->Id : 0);
    return found;
  }
  void load(const std::vector<std::pair<int, int>>& positions) {
    PreBattleData::LineUpMap saved;
    for (const auto& [position, id] : positions) saved[position] = id;
    data.RefreshData(saved);
  }

  PreBattleData& data = PreBattleData::Instance();
};

TEST_F(LineUp, TheStrongestGeneralOfEachCharacterIsPlaced) {
  data.AutoOnBattle();
  // General 2 is stronger than 3 but the same character as 1, so he stays in the bag. General 4
  // gets the only reserve place. General 6 isn't even in the bag, because he is upgrade material.
  EXPECT_EQ(ids(data.mWarriorActionList), (Ids{1, 3, 0, 0, 0, 0}));
  EXPECT_EQ(ids(data.mWarriorBackupList), Ids{4});
  EXPECT_EQ(ids(data.mWarriorBagList), (Ids{2, 5}));
  EXPECT_EQ(data.lineUpMap().get(6), 4);
  EXPECT_FALSE(data.CanAdd());
  EXPECT_EQ(data.GetHp(), 30);  // 3 * 10: each general needs 10.7 soldiers, which is rounded down first
  EXPECT_EQ(data.GetHp(1), 20);

  auto& player = *UserDataManager::Instance().UserInfoBase;
  // Generals 1 and 3 together need 20 soldiers of the first kind, and general 4 needs 10 of the
  // second. So 9 are one too few.
  player.SoldiersBu = 20, player.SoldiersQi = 9;
  EXPECT_FALSE(data.CheckHp());
  player.SoldiersQi = 10;
  EXPECT_TRUE(data.CheckHp());
  EXPECT_FALSE(data.AutoOnBattle());
  player.SoldiersQi = 9;
  const auto leftOut = data.AutoOnBattle();
  ASSERT_TRUE(leftOut);  // general 4 isn't placed: he needs 10 cavalry soldiers, but the player has only 9
  EXPECT_TRUE(data.CheckHp());
}

// When the server has sent the price of soldiers, a prompt asks the player whether he wants to buy the missing ones.
TEST_F(LineUp, MissingSoldiersAreOfferedForAPrice) {
  MainManager::UI().OpenUI("Page_PreBattle", EUIOderType::StackUI);
  frames(2);
  load({{0, 1}});
  const auto offered = [](int stock) {
    UserDataManager::Instance().UserInfoBase->SoldiersBu = stock;
    MessageDispatcher::SendMessage(MessageDispatcher::EventOf<G2C_Pve_SupplyInfo>(), G2C_Pve_SupplyInfo{});
    frames(2);
    return MainManager::UI().checkTargetUIActive("Page_popUp");
  };
  // General 1 needs 10 soldiers. The case without a prompt comes first, because an open prompt
  // would stay for the second check.
  EXPECT_FALSE(offered(10));
  EXPECT_TRUE(offered(9));
}

TEST_F(LineUp, AGeneralWhoNeedsTooManySoldiersIsLeftOut) {
  UserDataManager::Instance().UserInfoBase->SoldiersBu = 20;
  // Generals 1 and 3 would now need 20 + 10 = 30 of the 20 soldiers, while 2 and 3 need exactly
  // 20.
  general(1)->CombatProperty[100] = 20;
  // General 2 replaces general 1, because the player doesn't have enough soldiers for generals 1 and 3 together.
  EXPECT_FALSE(data.AutoOnBattle());
  EXPECT_EQ(ids(data.mWarriorActionList), (Ids{2, 3, 0, 0, 0, 0}));
  EXPECT_EQ(ids(data.mWarriorBackupList), Ids{4});

  data.SetWarriorNum(2, 4, 0, ETeamType::竞技场进攻);  // the third argument, 0, means that the team needs no soldiers
  data.AutoOnBattle();
  EXPECT_EQ(ids(data.mWarriorActionList), (Ids{1, 3, 0, 0, 0, 0}));
}

TEST_F(LineUp, BusyAndMissingGeneralsAreDroppedFromASavedLineUp) {
  data.SetWarriorNum(6, 4, 0, ETeamType::流亡军进攻);
  // General 3 is busy in exile, 99 doesn't exist and 6 is material, so they are dropped. General 1
  // keeps his place, and general 4 becomes the reserve.
  load({{0, 3}, {2, 1}, {3, 99}, {4, 6}, {7, 4}});
  EXPECT_EQ(ids(data.mWarriorActionList), (Ids{0, 0, 1, 0, 0, 0}));
  EXPECT_EQ(ids(data.mWarriorBackupList), Ids{4});
  EXPECT_EQ(ids(data.mWarriorBagList), (Ids{2, 5}));
}

TEST_F(LineUp, AMoveReplacesAnotherGeneralOrIsRefused) {
  const Ids front{1, 3, 0, 0, 0, 0};
  // Each case moves one general and lists the three groups afterwards. An empty refusal means that
  // the move is accepted; a refused move must leave everything as it was. On an occupied place, a
  // general from the bag sends the other one to the bag, while generals from the front or the
  // reserve change places.
  const struct {
    int who;
    EWarriorAction to;
    int slot;
    std::string refusal;
    Ids front, backups, bag;
  } cases[]{
      {5, Action, 1, "", {1, 5, 0, 0, 0, 0}, {4}, {2, 3}},
      {5, Action, 2, "Ins_20190829_039", front, {4}, {2, 5}},
      {2, Action, 0, "Ins_20190829_040", front, {4}, {2, 5}},
      {5, Backup, 0, "at 30", front, {4}, {2, 5}},
      {1, Action, 1, "", {3, 1, 0, 0, 0, 0}, {4}, {2, 5}},
      {1, Action, 0, "", front, {4}, {2, 5}},
      {1, Action, 5, "", {0, 3, 0, 0, 0, 1}, {4}, {2, 5}},
      {1, Bag, 0, "", {0, 3, 0, 0, 0, 0}, {4}, {1, 2, 5}},
      {4, Action, 0, "", {4, 3, 0, 0, 0, 0}, {1}, {2, 5}},
      {4, Action, 2, "Ins_20190829_051", front, {4}, {2, 5}},
      {4, Bag, 0, "", front, {}, {2, 4, 5}},
  };
  for (const auto& move : cases) {
    SCOPED_TRACE(&move - cases);
    // Each case starts from the same automatic line-up, so the cases don't depend on each other.
    data.AutoOnBattle();
    EXPECT_EQ(data.move(general(move.who), move.to, move.slot), move.refusal);
    EXPECT_EQ(ids(data.mWarriorActionList), move.front);
    EXPECT_EQ(ids(data.mWarriorBackupList), move.backups);
    EXPECT_EQ(ids(data.mWarriorBagList), move.bag);
  }
}

TEST_F(LineUp, AllConditionsMustBeMetAndOneGeneralMayMeetSeveral) {
  auto& demands = StartWarData::Instance();
  UIDataManager::CurrentWarrioDataSyste = WarriorPackType::StartWarSystem;
  // The conditions are separated by "|", and the first and the last are the same. General 1 alone
  // doesn't meet them all, but together with general 3 he does. General 4 is no help for any of
  // them.
  demands.SetFightingCond("2_4_1|3_10_1|2_4_1");
  EXPECT_FALSE(demands.JudgeCurItemCondConf(*general(4)));
  UIDataManager::AddNoShowWarData(general(1));
  EXPECT_FALSE(demands.CondYes());
  UIDataManager::AddNoShowWarData(general(3));
  EXPECT_TRUE(demands.CondYes());
  // "0" stands for no conditions, so general 4, who was refused above, is now accepted.
  demands.SetFightingCond("0");
  EXPECT_TRUE(demands.JudgeCurItemCondConf(*general(4)));
}

}  // namespace
