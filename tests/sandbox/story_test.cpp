// Tests the battles of the story: the line-up of generals, the key that identifies a battle, stars, and awards.
#include "protocol/battle/Pve.h"
#include "protocol/battle/Station.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Info.h"
#include "protocol/economy/Warrior.h"
#include "test_clients.h"

namespace {

using Story = WithTestClients;

// Wraps a client so that tests read as a list of steps. It holds only a reference, so the client
// must outlive it.
struct Campaigner {
  TestClient& client;

  // Returns the body of an answer that should be a success. A refusal is recorded as a failure but
  // doesn't stop the test, which goes on with the body that came.
  template <class Reply, class Request>
  Reply done(const Request& request) const {
    const auto reply = client.ask<Reply>(request);
    EXPECT_EQ(reply.header.Result, EProtocolResult::成功) << nameOf(Reply::ProtocolId);
    return reply.body;
  }
  // Returns only the result code and checks nothing, so the caller has to compare it.
  template <class Reply, class Request>
  EProtocolResult refusal(const Request& request) const {
    return client.ask<Reply>(request).header.Result;
  }
  // Returns the key that the balance request needs to report the result of this battle.
  std::int64_t goBattle(int station) const {
    return done<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{int(ETeamType::剧情副本), station}).BattleCode;
  }
  // Stations are requested by chapter. The division drops the remainder, so stations 101 and 102
  // both ask for 100 + 1 = 101, and station 201 would ask for 102.
  CLS_Station_InfoExt station(int id) const { return done<G2C_Station_Info>(C2G_Station_Info{100 + id / 100}).DicStation.at(id); }
};

TEST_F(Story, AResultCountsOnceForEachBattle) {
  const auto client = begin("赵云");
  const Campaigner lord{*client};
  constexpr int purpose = int(ETeamType::剧情副本);

  // No line-up has been set yet, so the battle can't begin.
  EXPECT_EQ(lord.refusal<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{purpose, 101}), EProtocolResult::布阵位置错误);
  const auto before = lord.done<G2C_Info_GetAll>(C2G_Info_GetAll{});
  OrderedMap<std::int32_t, std::int64_t> lineUp;
  // The size is read before the new entry is inserted, so the generals get the positions 0, 1, 2
  // and so on.
  for (const auto& general : lord.done<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).ListWarrior)
    lineUp[int(lineUp.size())] = general.Id;
  lord.done<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{purpose, lineUp}});
  EXPECT_EQ(lord.done<G2C_Pve_ArmyInfo>(C2G_Pve_ArmyInfo{purpose}).ArmyInfo.DictWarrior.size(), lineUp.size());
  // Puts the general from position 0 in a second position as well, which makes the whole line-up
  // invalid.
  lineUp[9] = lineUp[0];
  EXPECT_EQ(lord.refusal<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{purpose, lineUp}}), EProtocolResult::武将重复布阵);

  // Station 102 stays closed because 101 hasn't been won yet.
  EXPECT_EQ(lord.refusal<G2C_Station_Battle>(C2G_Station_Battle{102}), EProtocolResult::关卡尚未开启);
  const auto key = lord.goBattle(101);
  EXPECT_EQ(lord.done<G2C_Station_Battle>(C2G_Station_Battle{101}).StageId, 101);
  // A wrong key is refused and must not use up the battle, since the right key still has to work
  // on the next line.
  EXPECT_NE(lord.refusal<G2C_Station_Balance>(C2G_Station_Balance{key + 1, 7, 1}), EProtocolResult::成功);
  EXPECT_FALSE(lord.done<G2C_Station_Balance>(C2G_Station_Balance{key, 7, 1}).ListAward.empty());
  // A repeated request gets the same answer, but doesn't count again.
  EXPECT_FALSE(lord.done<G2C_Station_Balance>(C2G_Station_Balance{key, 7, 1}).ListAward.empty());
  // Only an identical repetition is accepted. The same key with a different outcome is refused.
  EXPECT_NE(lord.refusal<G2C_Station_Balance>(C2G_Station_Balance{key, 7, 0}), EProtocolResult::成功);

  EXPECT_EQ(lord.station(101).StationState, EStationState::已通关);
  // The 7 is the value sent with the result. One battle is counted, although two balance requests
  // succeeded.
  EXPECT_EQ(lord.station(101).Info.StationState, 7);
  EXPECT_EQ(lord.station(101).Info.BattleTimes, 1);
  const auto after = lord.done<G2C_Info_GetAll>(C2G_Info_GetAll{}).InfoBase;
  EXPECT_GT(after.Silver, before.InfoBase.Silver);

  // Rushing uses up an item that the player lacks at first. Buying 2 covers a rush of 2 battles,
  // which returns one list of awards for each.
  EXPECT_EQ(lord.refusal<G2C_Station_Rush>(C2G_Station_Rush{101, 2}), EProtocolResult::道具不足);
  lord.done<G2C_Station_BuyRush>(C2G_Station_BuyRush{2});
  EXPECT_EQ(lord.done<G2C_Station_Rush>(C2G_Station_Rush{101, 2}).ListListAward.size(), 2u);
  EXPECT_EQ(lord.refusal<G2C_Station_Reward>(C2G_Station_Reward{101, EFlag::Flag1}), EProtocolResult::该奖励不可领取);
}

TEST_F(Story, ADefeatEarnsNoStars) {
  const auto client = begin("马超");
  const Campaigner lord{*client};
  const auto general = lord.done<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).ListWarrior.at(0).Id;
  lord.done<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{int(ETeamType::剧情副本), {{0, general}}}});
  // The key is fetched while the request is being built, so the battle has begun before its result
  // is sent. The final 0 reports a defeat, and the 6 before it must then leave no trace in the
  // station.
  EXPECT_TRUE(lord.done<G2C_Station_Balance>(C2G_Station_Balance{lord.goBattle(101), 6, 0}).ListAward.empty());
  EXPECT_EQ(lord.station(101).StationState, EStationState::未通关可战斗);
  EXPECT_EQ(lord.station(101).Info.StationState, 0);
}

}  // namespace
