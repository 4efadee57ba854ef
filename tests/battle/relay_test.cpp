// Tests one client of a battle between two players. The client sends each action to the fight server, and carries it out when the
// server sends it back.
#include <sys/socket.h>

#include <asio.hpp>
#include <atomic>
#include <chrono>
#include <mutex>
#include <thread>

#include "app/DispatcherName.h"
#include "app/random.h"
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/Soldier.h"
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "handlers/Theater.h"
#include "handlers_fixture.h"
#include "protocol/EProtocolResult.h"
#include "protocol/battle/Battle.h"
#include "protocol/world/Theater.h"
#include "resources/LuaScriptManager.h"
#include "stores/BattleSettlementData.h"

namespace {

using namespace Battle;
using asio::ip::tcp;

constexpr std::int64_t me = 1, other = 2;

// Fight server that sends each action back to the client. After each new connection, it first sends an unrelated message.
class FightServer {
public:
  ~FightServer() {
    thread_.request_stop();
    drop();
    asio::io_context io;
    asio::error_code ignored;
    // The server thread may wait in accept(). This connection ends the wait.
    tcp::socket(io).connect({asio::ip::address_v4::loopback(), asio::ip::port_type(port())}, ignored);
  }
  void drop() const { shutdown(client_, SHUT_RDWR); }
  int port() const { return acceptor_.local_endpoint().port(); }
  std::optional<CLS_ForwardData> first(InputType input) const {
    const std::scoped_lock lock(mutex_);
    const auto found = std::ranges::find(actions_, std::int16_t(input), &CLS_ForwardData::Action);
    return found == actions_.end() ? std::nullopt : std::optional(*found);
  }

private:
  mutable std::mutex mutex_;
  std::vector<CLS_ForwardData> actions_;
  asio::io_context io_;
  tcp::acceptor acceptor_{io_, {asio::ip::address_v4::loopback(), 0}};
  std::atomic<int> client_ = -1;
  std::jthread thread_{[this](const std::stop_token& stop) {
    while (!stop.stop_requested()) serve(acceptor_.accept());
  }};

  void serve(tcp::socket client) {
    client_ = client.native_handle();
    client.set_option(tcp::no_delay(true));
    const auto foreign = Codec<G2C_Theater_NotifyMatchingEnd>::encode({});
    asio::error_code ended;
    asio::write(client, asio::buffer(foreign.frame().data(), foreign.frame().size()), ended);
    while (!ended) {
      std::int32_t length = 0;
      asio::read(client, asio::buffer(&length, sizeof length), ended);
      std::vector<std::byte> body(std::size_t(ended ? 0 : length));
      if (!ended) asio::read(client, asio::buffer(body), ended);
      if (ended) return;
      if (decodeHeader(body).ProtocolId != C2G_Battle_ForwardData::ProtocolId) continue;
      const auto record = Codec<C2G_Battle_ForwardData>::decode(body).body;
      {
        const std::scoped_lock lock(mutex_);
        actions_.push_back(record.ForwardData);
      }
      const auto echo = Codec<G2C_Battle_ForwardData>::encode({me, record.WarriorUid, record.ForwardData});
      asio::write(client, asio::buffer(echo.frame().data(), echo.frame().size()), ended);
    }
  }
};

class Relay : public WithHandlers {
protected:
  Relay() {
    MainManager::Lua().Init();
    Util::generator().seed(7);
    AppMain::Instance();
    UserDataManagerServer::SetUserInfoBase({.Puid = me});
  }
  ~Relay() override { BattleServerManager::Instance().Dispose(); }

  // Runs frames until `happens` returns true or `seconds` of game time have passed. After each frame, the server thread gets some
  // time to answer.
  template <class Happens>
  static bool within(double seconds, Happens happens) {
    for (double passed = 0; passed < seconds && !happens(); passed += 1.0 / 30) {
      frames(1);
      std::this_thread::sleep_for(std::chrono::microseconds(200));
    }
    return happens();
  }

  static CLS_WarriorInfo general(std::int64_t id, float troops) {
    auto made = WarriorHelper::GenerateWarriorInfo(3104).value();
    made.Id = id;
    using enum EPassiveType;
    for (const auto& [attribute, value] : std::initializer_list<std::pair<EPassiveType, float>>{
             {兵力, troops}, {攻击, 100}, {防御, 100}, {攻速, 1}, {移速, 6}, {士兵攻击, 10}, {士兵血量, 100}})
      made.CombatProperty[int(attribute)] = value;
    return made;
  }

  // Connects to the fight server, and waits until both armies are on the field. The attacker's general has the id 11, the
  // defender's general has the id 21.
  void meet(std::int64_t attacker, std::int64_t defender) {
    auto& link = BattleServerManager::Instance();
    link.EnterBattlePVP(BattleType::LadderPractice,
                        {.ListWarrior = {{0, general(11, 3000)}},
                         .ListWarriorEnemy = {{0, general(21, 500)}},
                         .pvpData = {.BattlePlayerAtt = {.Puid = attacker}, .BattlePlayerDef = {.Puid = defender}}});
    receive(G2C_Battle_NotifyFightReady{other});
    link.Connect("127.0.0.1", server.port());
    receive(G2C_Battle_NotifyFightReady{me});
    ASSERT_TRUE(within(60, [&] { return battle && battle->gBattleSceneState == BattleSceneState::Enter; }));
    battle->AutoCreateAllCamp();
    ASSERT_TRUE(within(1, [&] { return battle->GetArmyData(BattleCamp::CampYellow)->mSoldierGroupList.size() == 1; }));
  }

  static void receiveAction(std::int64_t player, std::int64_t army, const PlayerInput& input) {
    receive(G2C_Battle_ForwardData{player, army, {.Action = std::int16_t(input.Input), .DictActionData = input.Data}});
  }

  FightServer server;
  const Ref<BattleManager>& battle = BattleManager::Instance;
};

TEST_F(Relay, OnlyTheOwnersClientMovesAnArmy) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();

  auto &own = *battle->GetFormationById(11, BattleCamp::CampBlue), &enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  const auto began = enemy.mFlockCenter();
  ASSERT_TRUE(within(30, [&] { return own.CurrentState()->State() == FState::Figthing; }));
  EXPECT_EQ(own.mTargetObject, &enemy);
  EXPECT_EQ(enemy.CurrentState()->State(), FState::Idle);
  EXPECT_EQ(enemy.mFlockCenter(), began);
  // The distance that an army moves in one frame. In battles between players all armies have the same speed.
  const auto step = server.first(InputType::MovePos).value().DictActionData.get(std::string("pos"));
  EXPECT_NEAR(std::stof(step), 5.0 / 30, 0.001);
  EXPECT_FALSE(server.first(InputType::UnLockTarget));  // `UnLockTarget` is only sent when an army stops fighting
  EXPECT_TRUE(within(60, [&] { return !enemy.alive(); }));
  EXPECT_TRUE(within(5, [&] { return battle->GetArmyData(BattleCamp::CampYellow)->wipedOut(); }));
  EXPECT_EQ(std::ranges::count(events, DispatcherName::UI_G2C_Theater_NotifyMatchingEnd), 0);
}

TEST_F(Relay, TheDefenderWinsIfTheAttackerLoses) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  auto& enemy = *battle->GetFormationById(11, BattleCamp::CampBlue);
  const auto march = PlayerInput{InputType::LockTarget}.AddKey("target", 21);
  receiveAction(other, 11, march);  // the order arrives before the fight has begun on this client
  battle->GoBattleIng();
  EXPECT_EQ(enemy.CurrentState()->State(), FState::Move);

  receiveAction(
      me, 0,
      {InputType::ComHP,
       {{"srcADCamp", "1"}, {"srcft", "21"}, {"targetADCamp", "0"}, {"target", "11"}, {"hp", "3000"}, {"atkresult", "1"}}});
  receiveAction(other, 11, march);  // this order was sent before the general's defeat, but arrives after it
  ASSERT_TRUE(within(5, [&] { return battle->GetArmyData(BattleCamp::CampBlue)->wipedOut(); }));

  receiveAction(
      other, 0,
      {InputType::ComHP,
       {{"srcADCamp", "0"}, {"srcft", "11"}, {"targetADCamp", "1"}, {"target", "21"}, {"hp", "30"}, {"atkresult", "1"}}});
  EXPECT_EQ(battle->gFightLog.GetHurtLog(ADCampType::Act, 11).hurtOut, 30);  // the defeated general's last hit is reported late

  battle->GoBattleEnd();
  ASSERT_TRUE(within(1, [&] { return battle->mBattleEnd; }));
  EXPECT_TRUE(battle->mVictory);
}

TEST_F(Relay, TheDefenderSeesHisDefeatedGenerals) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  Scope listening;
  std::vector<std::int64_t> marked;
  MessageDispatcher::AddListener(listening, DispatcherName::UI_Battle_WarriorDead_front,
                                 [&](const Message& event) { marked.push_back(event.Data.get(std::int64_t(0))); });
  receiveAction(
      other, 0,
      {InputType::ComHP,
       {{"srcADCamp", "0"}, {"srcft", "11"}, {"targetADCamp", "1"}, {"target", "21"}, {"hp", "500"}, {"atkresult", "1"}}});
  within(5, [&] { return !marked.empty(); });
  EXPECT_EQ(marked, std::vector<std::int64_t>{21});
}

// Both clients must show the same damage after the battle, so hits must count even if they are reported late.
TEST_F(Relay, LateBlowsCountAfterTheBattleHasEnded) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  battle->GoBattleEnd();
  receiveAction(
      other, 0,
      {InputType::ComHP,
       {{"srcADCamp", "1"}, {"srcft", "21"}, {"targetADCamp", "0"}, {"target", "11"}, {"hp", "30"}, {"atkresult", "1"}}});
  EXPECT_EQ(battle->gFightLog.GetHurtLog(ADCampType::Def, 21).hurtOut, 30);
  receiveAction(other, 21, PlayerInput{InputType::LockTarget}.AddKey("target", 11));
  EXPECT_EQ(battle->GetFormationById(21, BattleCamp::CampYellow)->CurrentState()->State(), FState::Idle);
  ASSERT_TRUE(within(1, [&] { return battle->mBattleEnd; }));
}

TEST_F(Relay, TheOpponentsReportEndsTheBattle) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  receive(G2C_Theater_AttackPlayerBalance{.DictBattleResult = {{me, true}, {other, false}}});
  EXPECT_TRUE(battle->mBattleEnd);
  EXPECT_TRUE(battle->mVictory);
}

TEST_F(Relay, AFinishedMatchEndsTheRunningBattle) {
  const auto asks = [&] { return std::ranges::count(sent, "C2G_THEATER_ATTACKPLAYERBALANCE"); };
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  receive(G2C_Battle_FightReady{}, {.Result = EProtocolResult::失败});
  frames(2);
  EXPECT_FALSE(battle->mBattleEnd);
  receive(G2C_Battle_FightReady{}, {.Result = EProtocolResult::挑战已经结束});
  frames(2);
  EXPECT_TRUE(battle->mBattleEnd);
  EXPECT_EQ(asks(), 1);
  receive(G2C_Theater_AttackPlayerBalance{.DictBattleResult = {{me, true}, {other, false}}});
  EXPECT_TRUE(battle->mVictory);
  EXPECT_EQ(BattleSettlementData::Why, "Match_OtherGone");
}

// On a slow line, a client reports several times that its army has reached the enemy. Only the first report begins the fight.
TEST_F(Relay, RepeatedReportsDontChangeTheAttackInterval) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  auto& enemy = *battle->GetFormationById(11, BattleCamp::CampBlue);
  enemy.attribute().AddAttribute(BattleAttributeType::ASP, BattleAttribute::Change::Flat, 4);  // attacks every 5 seconds
  receiveAction(other, 11, PlayerInput{InputType::LockTarget}.AddKey("target", 21));
  for (int i = 0; i < 3; ++i) {
    receive(G2C_Battle_ForwardData{other, 11, {.Status = std::int16_t(PlayerState::Fighting)}});
    frames(40);
  }
  EXPECT_EQ(enemy.Data.Attack, 1);
}

// The damage arrives later than the hit, so an army can be hit several times before it falls.
TEST_F(Relay, AKillCountsOnceWhenTheEnemyFalls) {
  MainManager::Lua().mLuaEnv->run(R"(
    require "Data/ConfigSkillData"
    local row = ConfigSkillData["205001"]
    row.PassiveAction1, row.PassiveCondition1, row.PassiveEffect1 = 301, "0_0", "1411_70")");
  ConfigUtil::ReInit();
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  auto &enemy = *battle->GetFormationById(11, BattleCamp::CampBlue), &own = *battle->GetFormationById(21, BattleCamp::CampYellow);
  enemy.mSolFormatInfo->mSkillList.push_back(SkillInfo::NewSkill(205001));
  enemy.attribute().clearAnger();
  own.attribute().SetCurrentHP(5);
  receiveAction(other, 11, PlayerInput{InputType::LockTarget}.AddKey("target", 21));
  receive(G2C_Battle_ForwardData{other, 11, {.Status = std::int16_t(PlayerState::Fighting)}});
  frames(100);
  EXPECT_GT(enemy.Data.Attack, 1);
  EXPECT_EQ(enemy.attribute().gAngerCount(), 0);
  receiveAction(
      other, 0,
      {InputType::ComHP,
       {{"srcADCamp", "0"}, {"srcft", "11"}, {"targetADCamp", "1"}, {"target", "21"}, {"hp", "5"}, {"atkresult", "1"}}});
  EXPECT_EQ(enemy.attribute().gAngerCount(), 70);
}

TEST_F(Relay, FallenSoldiersIgnoreLateOrders) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  const auto& enemy = *battle->GetFormationById(11, BattleCamp::CampBlue);
  ASSERT_GT(enemy.mSoldiers.size(), 5u);
  receiveAction(
      me, 0,
      {InputType::ComHP,
       {{"srcADCamp", "1"}, {"srcft", "21"}, {"targetADCamp", "0"}, {"target", "11"}, {"hp", "2000"}, {"atkresult", "1"}}});
  ASSERT_TRUE(enemy.mSoldiers[5]->IsFrozen());
  receiveAction(other, 11, PlayerInput{InputType::SoldierToFigthing}.AddKey("soldierIndex", 5));
  EXPECT_TRUE(enemy.mSoldiers[5]->IsFrozen());
}

TEST_F(Relay, TappingTheSameEnemyAgainDoesntInterruptTheFight) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  auto &own = *battle->GetFormationById(11, BattleCamp::CampBlue), &enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  enemy.attribute().AddAttribute(BattleAttributeType::HP, BattleAttribute::Change::Flat, 1e6f);
  ASSERT_TRUE(within(30, [&] { return own.CurrentState()->State() == FState::Figthing; }));
  battle->mSefFormation = own;
  for (int i = 0; i < 4; ++i) {
    BattleAuxiliary::OnTargetRaycast({.node = enemy.mLeader->node()});
    EXPECT_FALSE(within(0.5, [&] { return own.CurrentState()->State() != FState::Figthing; }));
  }
}

TEST_F(Relay, AMissingOpponentEndsOnlyThisMatch) {
  auto& link = BattleServerManager::Instance();
  link.connectTimeout = 0.05;
  const CLS_BattleInfo match{.BattlePlayerAtt = {.Puid = me}, .BattlePlayerDef = {.Puid = other}};
  link.EnterMatch(BattleType::LadderPractice, match);
  link.Connect("127.0.0.1", server.port());
  receive(G2C_Battle_NotifyFightReady{77});  // ignored: player 77 was the opponent in an earlier match
  receive(G2C_Battle_NotifyFightReady{me});
  const auto over = [&] { return std::ranges::count(events, DispatcherName::UI_FigthingServer_ConnectFail) > 0; };
  EXPECT_TRUE(within(20, over));
  receive(G2C_Battle_NotifyFightReady{other});  // the opponent is ready too late

  link.connectTimeout = 15;
  link.EnterMatch(BattleType::LadderPractice, match);
  link.Connect("127.0.0.1", server.port());
  receive(G2C_Battle_NotifyFightReady{me});
  EXPECT_FALSE(within(5, [&] { return bool(battle); }));
  receive(G2C_Battle_NotifyFightReady{other});
  EXPECT_TRUE(within(5, [&] { return bool(battle); }));
}

TEST_F(Relay, ActionsDuringAReconnectionAreSentToTheNewFightServer) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  sent.clear();
  const auto sends = [&](const char* request) { return within(60, [&] { return std::ranges::count(sent, request) > 0; }); };
  const FightServer restarted;
  server.drop();
  ASSERT_TRUE(sends("C2G_BATTLE_GETFIGHTSERVER"));
  receive(G2C_Battle_GetFightServer{{.ServerIp = "127.0.0.1", .ServerPort = restarted.port()}});
  ASSERT_TRUE(sends("C2G_BATTLE_FIGHTREADY"));
  battle->gPvxCtr->UseInspireBuff(9999);
  receive(G2C_Battle_NotifyFightReady{me});
  EXPECT_TRUE(within(60, [&] { return restarted.first(InputType::InspireBuff).has_value(); }));
  EXPECT_FALSE(battle->mBattleEnd);
}

}  // namespace
