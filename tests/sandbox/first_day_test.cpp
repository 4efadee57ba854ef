// Tests what a new player can do in his city on the first day.
#include "../../sandbox/constants.h"
#include "protocol/activity/Task.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Info.h"
#include "protocol/core/Notice.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/Draw.h"
#include "protocol/economy/Help.h"
#include "protocol/economy/Item.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Speedup.h"
#include "protocol/economy/Warrior.h"
#include "protocol/social/Mail.h"
#include "test_clients.h"

namespace {

constexpr int mint = 1, barracks = 22, academy = 25;  // numbers of building sites
constexpr int ore = 65000001, steel = 65000002;

// The test framework builds a new fixture for each test, so each one logs in and begins again. The
// helpers wrap a request in two ways: done() expects success and returns the content, while
// refusal() returns only the result for comparison.
class FirstDayTest : public WithTestClients {
protected:
  const std::unique_ptr<TestClient> game = begin("赵云");

  // Each call asks the server again. To compare a stock before and after an action, a test must
  // keep the earlier copy.
  CLS_Info_Base lord() const { return game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body.InfoBase; }

  template <class Reply, class Request>
  Reply done(const Request& request) const {
    // A failure is reported with the names of request and result, but the test goes on with
    // whatever body has arrived.
    const auto reply = game->ask<Reply>(request);
    EXPECT_EQ(reply.header.Result, EProtocolResult::成功) << nameOf(Request::ProtocolId) << ": " << nameOf(reply.header.Result);
    return reply.body;
  }
  template <class Reply, class Request>
  EProtocolResult refusal(const Request& request) const {
    return game->ask<Reply>(request).header.Result;
  }

  void openWelcomeMail() const {
    const auto mails = done<G2C_Mail_List>(C2G_Mail_List{}).ListMail;
    // ASSERT leaves only this helper and not the calling test. It also requires that the function
    // returns void.
    ASSERT_EQ(mails.size(), 1u);
    EXPECT_FALSE(done<G2C_Mail_Get>(C2G_Mail_Get{mails[0].Id}).listAward.empty());
    EXPECT_EQ(refusal<G2C_Mail_Get>(C2G_Mail_Get{mails[0].Id}), EProtocolResult::附件已领取过);
  }
  void rise(int level) const { done<G2C_Debug_Cmd>(C2G_Debug_Cmd{1, {std::to_string(level)}}); }
  // The building is started and then finished at once, so the tests needn't wait. The returned
  // state is the one after completion.
  CLS_BuildingPlayerInfo raise(int place) const {
    done<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{place});
    return done<G2C_BuildingPlayer_SpeedupComplete>(C2G_BuildingPlayer_SpeedupComplete{place}).Building;
  }
};

TEST_F(FirstDayTest, SoldiersCanBeTrainedAndCollected) {
  EXPECT_EQ(refusal<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{barracks}), EProtocolResult::封地建筑需求玩家等级不足);
  rise(5);
  EXPECT_EQ(raise(barracks).Level, 1);

  const auto before = lord();
  const auto training = done<G2C_Recruit_Start>(C2G_Recruit_Start{barracks, 200}).RecruitInfo;
  EXPECT_GT(training.DtRecruitEnd, training.DtRecruitStart);
  // Training 200 soldiers costs 100 food, which is half a unit for each. It is taken at the start
  // and not at the collection.
  EXPECT_EQ(lord().Food, before.Food - 100);
  EXPECT_EQ(refusal<G2C_Recruit_Start>(C2G_Recruit_Start{barracks, 200}), EProtocolResult::正在募兵中);

  const auto trained = done<G2C_Recruit_Speedup>(C2G_Recruit_Speedup{.Id = barracks}).RecruitInfo;
  EXPECT_EQ(trained.ERecruitStatus, int(ERecruitStatus::募兵完成));
  EXPECT_LT(lord().Gem, before.Gem);
  // Finished soldiers wait in the barracks. They are added to the player's troops only when they
  // are collected.
  EXPECT_EQ(done<G2C_BuildingPlayer_Harvest>(C2G_BuildingPlayer_Harvest{barracks}).CountHarvest, 200);
  EXPECT_EQ(lord().SoldiersBu, before.SoldiersBu + 200);
}

TEST_F(FirstDayTest, ResearchCanBeSpedUp) {
  constexpr int infantryDrill = 1, formations = 4;
  openWelcomeMail();
  rise(5);
  raise(academy);
  EXPECT_EQ(refusal<G2C_Science_Learn>(C2G_Science_Learn{formations}), EProtocolResult::条件未达到);
  const auto stock = lord().Wood;
  done<G2C_Science_Learn>(C2G_Science_Learn{infantryDrill});
  EXPECT_LT(lord().Wood, stock);
  done<G2C_Science_Cancel>(C2G_Science_Cancel{infantryDrill});
  // Cancelling gives back all the wood, so the stock is exactly what it was before. The research
  // can then be started a second time below.
  EXPECT_EQ(lord().Wood, stock);

  // This adds up the attack of all generals, so a bonus shows in the sum whichever of them
  // receives it.
  const auto attack = [this] {
    double all = 0;
    for (const auto& general : done<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).ListWarrior)
      all += double(general.CombatProperty.get(int(EPassiveType::攻击)));
    return all;
  };
  const auto untaught = attack();
  const auto running = done<G2C_Science_Learn>(C2G_Science_Learn{infantryDrill}).Info;
  EXPECT_TRUE(running.IsInLearning);
  EXPECT_GT(running.LearnEndMs, 0);

  EXPECT_EQ(done<G2C_Help_Fast>(C2G_Help_Fast{}).ListScience.size(), 1u);

  const C2G_Player_SpeedupInfo ask{infantryDrill, int(ESpeedup::兵法)};
  const auto items = done<G2C_Player_SpeedupInfo>(ask).ListItem;
  ASSERT_FALSE(items.empty());
  // A single item is enough to complete the first level. The greater attack and the count reduced
  // by 1 show both the gain and the price.
  const auto learnt = done<G2C_Player_Speedup>(C2G_Player_Speedup{infantryDrill, {{items[0].Id, 1}}, int(ESpeedup::兵法)});
  EXPECT_EQ(learnt.ScienceInfo.Level, 1);
  EXPECT_GT(attack(), untaught);
  EXPECT_EQ(learnt.ListItem[0].Count, items[0].Count - 1);
}

TEST_F(FirstDayTest, ItemsCanBeUsedAndCrafted) {
  constexpr int chest = 64000001, moveOrder = 64000901, soulOfZhaoYun = 62003104;
  openWelcomeMail();
  const auto made = done<G2C_Item_Compound>(C2G_Item_Compound{steel}).ListItem;
  // The answer lists the stocks after crafting, so the counts are what remains: 5 ore and the 1
  // new steel.
  const auto held = [&](int id) { return std::ranges::find(made, id, &CLS_ItemInfo::Id)->Count; };
  EXPECT_EQ(held(ore), 5);
  EXPECT_EQ(held(steel), 1);
  // Three chests are opened in one request, and each yields its own list of awards. These were all
  // the player had, so a fourth is refused.
  EXPECT_EQ(done<G2C_Item_Use>(C2G_Item_Use{chest, 3}).ListListAward.size(), 3u);
  EXPECT_EQ(refusal<G2C_Item_Use>(C2G_Item_Use{chest, 1}), EProtocolResult::道具不足);

  // Command 15 grants an item, given its id and count as text. The order is therefore in stock,
  // and the refusal comes from the missing fortress alone.
  done<G2C_Debug_Cmd>(C2G_Debug_Cmd{15, {std::to_string(moveOrder), "1"}});
  EXPECT_EQ(refusal<G2C_Item_Use>(C2G_Item_Use{moveOrder, 1}), EProtocolResult::尚未建造要塞);

  done<G2C_Debug_Cmd>(C2G_Debug_Cmd{15, {std::to_string(soulOfZhaoYun), "30"}});
  const auto joined = done<G2C_Item_Use>(C2G_Item_Use{soulOfZhaoYun, 1}).ListAward;
  ASSERT_EQ(joined.size(), 1u);
  EXPECT_EQ(joined[0].Type, EAwardType::武将);
  EXPECT_EQ(joined[0].ConfigId, 3104);
}

TEST_F(FirstDayTest, TasksCanBeCompletedAndClaimed) {
  // The task is requested again on each call, because its state changes when the mint is built.
  const auto first = [&] { return done<G2C_Task_ListSprog>(C2G_Task_ListSprog{}).TaskInfo.ListTask.at(0); };
  const C2G_Task_Get claim{.TaskType = int(ETaskType::新手任务), .Tuid = first().Tuid};
  EXPECT_EQ(refusal<G2C_Task_Get>(claim), EProtocolResult::任务尚未完成);
  raise(mint);
  EXPECT_EQ(first().State, int(ETaskState::已完成条件));
  const auto silver = lord().Silver;
  done<G2C_Task_Get>(claim);
  EXPECT_EQ(lord().Silver, silver + 5000);
  EXPECT_EQ(refusal<G2C_Task_Get>(claim), EProtocolResult::任务奖励已领取);

  done<G2C_BuildingPlayer_HarvestAll>(C2G_BuildingPlayer_HarvestAll{});
  const auto today = done<G2C_Task_Daily>(C2G_Task_Daily{}).ListTask;
  // Collecting the harvest once has moved the first daily task to a progress of 1.
  EXPECT_EQ(today.at(0).Schedule, 1);
}

TEST_F(FirstDayTest, ATicketBuysAGeneral) {
  const auto drawn = done<G2C_Draw_Luck>(C2G_Draw_Luck{1, int(EDrawType::一次)}).ListAward;
  ASSERT_EQ(drawn.size(), 1u);
  EXPECT_EQ(drawn[0].Type, EAwardType::武将);
  EXPECT_EQ(drawn[0].ConfigId, number(EGlobalId::抽卡首次单抽获得指定武将));
  // The drawn general makes four, so the player had three from the start.
  EXPECT_EQ(done<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).ListWarrior.size(), 4u);
}

TEST_F(FirstDayTest, AReturningPlayerGetsOnlyNotificationsOfOpenFeatures) {
  const auto reads = [&](const char* words) {
    return done<G2C_Notice_System>(C2G_Notice_System{}).Text.find(words) != std::string::npos;
  };
  EXPECT_TRUE(reads("1封未读"));
  EXPECT_TRUE(reads("铸币厂升到3级"));
  // The reminder to sign in is left out until the player has reached level 2, because the feature
  // isn't open before.
  EXPECT_FALSE(reads("还未签到"));
  rise(2);
  EXPECT_TRUE(reads("还未签到"));
  openWelcomeMail();
  // The number is left out of the search, so a notice with a different count of unread mails would
  // be found too.
  EXPECT_FALSE(reads("封未读"));
}

}  // namespace
