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
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/BattleServerManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/Soldier.h"
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "data/tables/skills.h"
#include "engine/real_time.h"
#include "handlers/King.h"
#include "handlers/Metro.h"
#include "handlers/Strategy.h"
#include "handlers/Theater.h"
#include "handlers_fixture.h"
#include "protocol/EProtocolResult.h"
#include "protocol/battle/Battle.h"
#include "protocol/world/Theater.h"
#include "resources/LuaScriptManager.h"
#include "stores/BattleSettlementData.h"
#include "tables_fixture.h"

namespace {

using namespace Battle;
using asio::ip::tcp;

constexpr std::int64_t me = 1, other = 2;

// Fight server that sends each action back to the client. After each new connection, it first sends an unrelated message.
class FightServer {
public:
  std::atomic<bool> announcesPlayers = false;  // true: after each new connection, announces both players
  std::atomic<bool> isSlow = false;            // true: actions that arrive now are sent back when this is false again

  // The order matters. A slow server loops until `isSlow` is false and doesn't look at the stop
  // request there. The request must precede `drop()`, so that the thread, once its read has
  // failed, doesn't accept again. The thread is joined afterwards, when the members are destroyed.
  ~FightServer() {
    isSlow = false;
    thread_.request_stop();
    drop();
    asio::io_context io;
    asio::error_code ignored;
    // The server thread may wait in accept(). This connection ends the wait.
    tcp::socket(io).connect({asio::ip::address_v4::loopback(), asio::ip::port_type(port())}, ignored);
  }
  // Only the connection ends, not the server: the waiting read in `serve()` fails, the function
  // returns, and the thread accepts the next client.
  void drop() const { shutdown(client_, SHUT_RDWR); }
  int port() const { return acceptor_.local_endpoint().port(); }
  std::atomic<bool> isSilent = false;  // true: no longer sends anything
  // Returns a copy, because the server thread may add to the list as soon as the lock is released.
  // The list is kept across connections.
  std::optional<CLS_ForwardData> first(InputType input) const {
    const std::scoped_lock lock(mutex_);
    const auto found = std::ranges::find(actions_, std::int16_t(input), &CLS_ForwardData::Action);
    return found == actions_.end() ? std::nullopt : std::optional(*found);
  }
  // Actions count once they have arrived, even if a slow or silent server hasn't returned them.
  // Tests use this to see what the client sent.
  int count(InputType input) const {
    const std::scoped_lock lock(mutex_);
    return int(std::ranges::count(actions_, std::int16_t(input), &CLS_ForwardData::Action));
  }

private:
  mutable std::mutex mutex_;
  std::vector<CLS_ForwardData> actions_;
  asio::io_context io_;
  // Port 0 lets the system choose a free port, so two servers can run in one test. `port()` tells
  // which one it is.
  tcp::acceptor acceptor_{io_, {asio::ip::address_v4::loopback(), 0}};
  std::atomic<int> client_ = -1;
  // Must stay the last member: the thread starts at once and uses the members above, and being
  // destroyed first, it is joined while they still exist.
  std::jthread thread_{[this](const std::stop_token& stop) {
    while (!stop.stop_requested()) serve(acceptor_.accept());
  }};

  void serve(tcp::socket client) {
    // Lets `drop()` on the test's thread reach this connection.
    client_ = client.native_handle();
    // Without this, small messages could be held back for a while, but the client's frames leave
    // the server only a fraction of a millisecond to answer.
    client.set_option(tcp::no_delay(true));
    asio::error_code ended;
    const auto tell = [&]<class Message>(const Message& message) {
      const auto encoded = Codec<Message>::encode(message);
      asio::write(client, asio::buffer(encoded.frame().data(), encoded.frame().size()), ended);
    };
    tell(G2C_Theater_NotifyMatchingEnd{});
    if (announcesPlayers) tell(G2C_Battle_NotifyFightReady{other}), tell(G2C_Battle_NotifyFightReady{me});
    while (!ended) {
      // A frame is a length of four bytes and then the body, which the length doesn't include. If
      // the read fails, the length stays 0 and the body empty, and the function returns before
      // decoding anything.
      std::int32_t length = 0;
      asio::read(client, asio::buffer(&length, sizeof length), ended);
      std::vector<std::byte> body(std::size_t(ended ? 0 : length));
      if (!ended) asio::read(client, asio::buffer(body), ended);
      if (ended) return;
      // Whatever else the client sends is read completely and dropped, so the next length is found
      // in the right place.
      if (decodeHeader(body).ProtocolId != C2G_Battle_ForwardData::ProtocolId) continue;
      const auto record = Codec<C2G_Battle_ForwardData>::decode(body).body;
      {
        // Recorded before the checks for silence and slowness, so that `first()` and `count()`
        // also know the actions that get no answer.
        const std::scoped_lock lock(mutex_);
        actions_.push_back(record.ForwardData);
      }
      if (isSilent) continue;
      while (isSlow) std::this_thread::sleep_for(std::chrono::milliseconds(1));
      // The answer names `me` as the player, because the only client connected here is the one
      // under test.
      tell(G2C_Battle_ForwardData{me, record.WarriorUid, record.ForwardData});
    }
  }
};

class Relay : public WithHandlers {
protected:
  // The fixed seed makes the random choices the same in every run. The user's id makes `me` the
  // local player, and the order of the ids given to `meet()` then decides which side this client
  // plays.
  Relay() {
    MainManager::Lua().Init();
    Util::generator().seed(7);
    AppMain::Instance();
    UserDataManagerServer::SetUserInfoBase({.Puid = me});
  }
  // Runs before the members are destroyed, so the client lets go of its connection while the
  // server still exists.
  ~Relay() override { BattleServerManager::Instance().Dispose(); }

  // Runs frames until `happens` returns true or `seconds` of game time have passed. After each frame, the server thread gets some
  // time to answer.
  template <class Happens>
  static bool within(double seconds, Happens happens) {
    // The condition is checked before each frame and once more at the end. It therefore runs twice
    // when it succeeds, and must be able to give the same answer again.
    for (double passed = 0; passed < seconds && !happens(); passed += 1.0 / 30) {
      frames(1);
      std::this_thread::sleep_for(std::chrono::microseconds(200));
    }
    return happens();
  }

  static CLS_WarriorInfo general(std::int64_t id, float troops) {
    // Both generals come from the same template and get the same values for everything but their
    // troops, so the course of a fight depends on the troop numbers and on what the test changes.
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
  void meet(std::int64_t attacker, std::int64_t defender, float troopsOfDefender = 500) {
    // The battle is left in the state `Enter`, and the tests start the fight themselves with
    // `GoBattleIng()`. A failed assertion only leaves this function, so callers wrap it in
    // `ASSERT_NO_FATAL_FAILURE`.
    auto& link = BattleServerManager::Instance();
    link.EnterBattlePVP(BattleType::LadderPractice,
                        {.ListWarrior = {{0, general(11, 3000)}},
                         .ListWarriorEnemy = {{0, general(21, troopsOfDefender)}},
                         .pvpData = {.BattlePlayerAtt = {.Puid = attacker}, .BattlePlayerDef = {.Puid = defender}}});
    // The opponent is reported ready before this client has even connected. The battle must still
    // come about once the player's own report follows.
    receive(G2C_Battle_NotifyFightReady{other});
    link.Connect("127.0.0.1", server.port());
    receive(G2C_Battle_NotifyFightReady{me});
    ASSERT_TRUE(within(60, [&] { return battle && battle->gBattleSceneState == BattleSceneState::Enter; }));
    battle->AutoCreateAllCamp();
    ASSERT_TRUE(within(1, [&] { return battle->GetArmyData(BattleCamp::CampYellow)->mSoldierGroupList.size() == 1; }));
  }

  // Hands the message straight to the client, as if the fight server had forwarded it. `isSlow`
  // and `isSilent` therefore don't hold it back, and `first()` and `count()` don't see it.
  static void receiveAction(std::int64_t player, std::int64_t army, const PlayerInput& input) {
    receive(G2C_Battle_ForwardData{player, army, {.Action = std::int16_t(input.Input), .DictActionData = input.Data}});
  }

  // Reports that the army `target` has lost `hp`. In the battle, 11 belongs to the attacker, and 21 to the defender.
  static void receiveHit(std::int64_t player, std::int64_t target, int hp) {
    // Side 0 is the attacker and 1 the defender. A hit on 11 thus comes from army 21 on side 1 and
    // goes to side 0.
    receiveAction(player, 0,
                  PlayerInput{InputType::ComHP}
                      .AddKey("srcADCamp", int(target == 11))
                      .AddKey("srcft", target == 11 ? 21 : 11)
                      .AddKey("targetADCamp", int(target != 11))
                      .AddKey("target", target)
                      .AddKey("hp", hp)
                      .AddKey("atkresult", 1));
  }
  static void receiveHealing(std::int64_t player, std::int64_t target, int hp) {
    receiveAction(
        player, 0,
        PlayerInput{InputType::Treatment}.AddKey("targetADCamp", int(target != 11)).AddKey("target", target).AddKey("hp", hp));
  }

  // Gives the army a passive skill that revives it once it has lost all its soldiers.
  static void canRevive(const Formation& army) {
    giveTable("ConfigSkill", "['3'] = {Id = 3, UseType = 0, SkillType = 3}");
    giveTable(
        "ConfigSkillData",
        "['3001'] = {Id = 3001, SkillID = 3, PassiveAction1 = 401, PassiveCondition1 = '0_0', PassiveEffect1 = '1504_3000'}");
    // The tables must be given first, since the skill is created from them.
    army.mSolFormatInfo->mSkillList.push_back(SkillInfo::NewSkill(3001));
  }

  FightServer server;
  // A reference to the global pointer, so it follows each battle that begins or ends, and is empty
  // before the first.
  const Ref<BattleManager>& battle = BattleManager::Instance;
};

TEST_F(Relay, OnlyTheOwnersClientMovesAnArmy) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();

  auto &own = *battle->GetFormationById(11, BattleCamp::CampBlue), &enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  const auto began = enemy.mFlockCenter();
  ASSERT_TRUE(within(30, [&] { return own.CurrentState()->State() == FState::Figthing; }));
  EXPECT_EQ(own.mTargetObject, &enemy);
  // The opponent's army stays where it was, because its orders could only come from the opponent's
  // client, and none arrive in this test.
  EXPECT_EQ(enemy.CurrentState()->State(), FState::Idle);
  EXPECT_EQ(enemy.mFlockCenter(), began);
  // The distance that an army moves in one frame. In battles between players all armies have the same speed.
  const auto step = server.first(InputType::MovePos).value().DictActionData.get(std::string("pos"));
  // Both generals were made with a speed of 6, but the step is 5 / 30, about 0.167, for one of 30
  // frames in a second.
  EXPECT_NEAR(std::stof(step), 5.0 / 30, 0.001);
  EXPECT_FALSE(server.first(InputType::UnLockTarget));  // `UnLockTarget` is only sent when an army stops fighting
  EXPECT_TRUE(within(60, [&] { return !enemy.alive(); }));
  EXPECT_TRUE(within(5, [&] { return battle->GetArmyData(BattleCamp::CampYellow)->wipedOut(); }));
  // The fight server sends this message after each connection. It has nothing to do with the
  // battle and must not reach the interface as an event.
  EXPECT_EQ(std::ranges::count(events, DispatcherName::UI_G2C_Theater_NotifyMatchingEnd), 0);
}

TEST_F(Relay, TheDefenderWinsIfTheAttackerLoses) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  auto& enemy = *battle->GetFormationById(11, BattleCamp::CampBlue);
  const auto march = PlayerInput{InputType::LockTarget}.AddKey("target", 21);
  receiveAction(other, 11, march);  // the order arrives before the fight has begun on this client
  battle->GoBattleIng();
  EXPECT_EQ(enemy.CurrentState()->State(), FState::Move);

  // Army 11 has 3000 soldiers, so this one hit defeats it.
  receiveHit(me, 11, 3000);
  receiveAction(other, 11, march);  // this order was sent before the general's defeat, but arrives after it
  ASSERT_TRUE(within(5, [&] { return battle->GetArmyData(BattleCamp::CampBlue)->wipedOut(); }));

  // The dead general's hit was made while he was alive, so its 30 must still appear in his log.
  receiveHit(other, 21, 30);
  EXPECT_EQ(battle->gFightLog.GetHurtLog(ADCampType::Act, 11).hurtOut, 30);  // the defeated general's last hit is reported late

  battle->GoBattleEnd();
  ASSERT_TRUE(within(5, [&] { return battle->mBattleEnd; }));
  // This client plays the defender, so the attacker's defeat is its victory.
  EXPECT_TRUE(battle->mVictory);
}

TEST_F(Relay, TheDefenderSeesHisDefeatedGenerals) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  Scope listening;
  std::vector<std::int64_t> marked;
  MessageDispatcher::AddListener(listening, DispatcherName::UI_Battle_WarriorDead_front,
                                 [&](const Message& event) { marked.push_back(event.Data.get(std::int64_t(0))); });
  // 500 is the whole strength of army 21. The list must then hold its id exactly once.
  receiveHit(other, 21, 500);
  within(5, [&] { return !marked.empty(); });
  EXPECT_EQ(marked, std::vector<std::int64_t>{21});
}

// Both clients must end the fight after the same action, so that their armies are the same.
TEST_F(Relay, TheFightEndsWhenTheFightServerForwardsItsEnd) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  // The request to end the fight is held back by the server, while the hit of 30 reaches the
  // client directly. That hit comes before the end in the common order and must count.
  server.isSlow = true;
  battle->GoBattleEnd();
  receiveHit(other, 11, 30);
  server.isSlow = false;
  ASSERT_TRUE(within(2, [&] { return battle->gBattleSceneState == BattleSceneState::End; }));
  // This hit of 40 comes after the forwarded end, so the log must stay at 30 and not rise to 70.
  receiveHit(other, 11, 40);
  EXPECT_EQ(battle->gFightLog.GetHurtLog(ADCampType::Def, 21).hurtOut, 30);
  ASSERT_TRUE(within(1, [&] { return battle->mBattleEnd; }));
}

// Each client calculates the damage to camps itself, so a camp can fall on one client first.
TEST_F(Relay, ACampThatFallsOnTheOpponentsClientAlsoFallsHere) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  // The opponent's client reports the fallen camp in an action of the type `None`, and the key
  // `camp` says which one. This client has done no damage to it, but must set its HP to 0 and win.
  receiveAction(other, 0, PlayerInput{InputType::None}.AddKey("camp", int(BattleCamp::CampBlue)));
  ASSERT_TRUE(within(1, [&] { return battle->mBattleEnd; }));
  EXPECT_TRUE(battle->mVictory);
  EXPECT_EQ(battle->GetArmyHP(BattleCamp::CampBlue), 0);
}

TEST_F(Relay, GivingUpADecidedBattleDoesntChangeItsResult) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  server.isSilent = true;  // on a slow line, the fight server forwards the end later
  auto& camp = *battle->GetCitadelDataByCamp(BattleCamp::CampYellow);
  // The enemy's camp falls here, so the battle is decided, but the silent server never confirms
  // the end. Giving up in between must not turn the victory into a defeat.
  camp.ReduceHP(camp.mCurrentHP);
  battle->GoBattleEnd();
  battle->EndBattle(false);
  EXPECT_TRUE(battle->mVictory);
}

TEST_F(Relay, TheOpponentsReportEndsTheBattle) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  receive(G2C_Theater_AttackPlayerBalance{.DictBattleResult = {{me, true}, {other, false}}});
  // The result has been received but the battle hasn't finished yet, so the late hit still enters
  // the log.
  receiveHit(other, 11, 30);  // this hit was sent before the result, but arrives after it
  EXPECT_TRUE(within(1, [&] { return battle->mBattleEnd; }));
  EXPECT_EQ(battle->gFightLog.GetHurtLog(ADCampType::Def, 21).hurtOut, 30);
  EXPECT_TRUE(battle->mVictory);
}

TEST_F(Relay, AFinishedMatchEndsTheRunningBattle) {
  const auto asks = [&] { return std::ranges::count(sent, "C2G_THEATER_ATTACKPLAYERBALANCE"); };
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  // An ordinary failure says nothing about the match, so the battle goes on. Only the result
  // below, which says that the challenge is already over, ends it.
  receive(G2C_Battle_FightReady{}, {.Result = EProtocolResult::失败});
  frames(2);
  EXPECT_FALSE(battle->mBattleEnd);
  receive(G2C_Battle_FightReady{}, {.Result = EProtocolResult::挑战已经结束});
  frames(2);
  EXPECT_TRUE(battle->mBattleEnd);
  // The client doesn't know who won, so it asks for the result, and does so only once. The answer
  // then decides the victory.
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
  // Three reports, each followed by 40 frames, take four seconds, less than one interval of five.
  // If each report started the fight anew, the army would attack three times instead of once.
  for (int i = 0; i < 3; ++i) {
    receive(G2C_Battle_ForwardData{other, 11, {.Status = std::int16_t(PlayerState::Fighting)}});
    frames(40);
  }
  EXPECT_EQ(enemy.Data.Attack, 1);
}

// The damage arrives later than the hit, so an army can be hit several times before it falls.
TEST_F(Relay, AKillCountsOnceWhenTheEnemyFalls) {
  // Adds a passive for kills to an existing skill. The change is made in Lua, so the tables must
  // be read again before the battle is set up.
  MainManager::Lua().mLuaEnv->run(R"(
    require "Data/ConfigSkillData"
    local row = ConfigSkillData["205001"]
    row.PassiveAction1, row.PassiveCondition1, row.PassiveEffect1 = 301, "0_0", "1411_70")");
  ConfigUtil::ReInit();
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  auto &enemy = *battle->GetFormationById(11, BattleCamp::CampBlue), &own = *battle->GetFormationById(21, BattleCamp::CampYellow);
  enemy.mSolFormatInfo->mSkillList.push_back(SkillInfo::NewSkill(205001));
  // Anger starts at 0 and the target has only 5 soldiers, so each of the following attacks would
  // be enough to kill it.
  enemy.attribute().clearAnger();
  own.attribute().SetCurrentHP(5);
  receiveAction(other, 11, PlayerInput{InputType::LockTarget}.AddKey("target", 21));
  receive(G2C_Battle_ForwardData{other, 11, {.Status = std::int16_t(PlayerState::Fighting)}});
  frames(100);
  // The army has attacked more than once, but no damage has been reported yet. The attacks alone
  // must not count as kills, or the passive would add 70 each time.
  EXPECT_GT(enemy.Data.Attack, 1);
  EXPECT_EQ(enemy.attribute().gAngerCount(), 0);
  // This report brings the target from 5 to 0. Now the kill counts, and exactly once: 70 anger,
  // not a multiple of it.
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
  // Soldier 5 is used below, so there must be at least six.
  ASSERT_GT(enemy.mSoldiers.size(), 5u);
  // The hit takes 2000 of 3000 soldiers, so only some of the figures remain standing and the one
  // with index 5 has fallen. An order that was sent to it earlier must not wake it again.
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
  // The enemy needs enough HP to survive the whole test. Otherwise the army would stop fighting
  // for a good reason.
  enemy.attribute().AddAttribute(BattleAttributeType::HP, BattleAttribute::Change::Flat, 1e6f);
  ASSERT_TRUE(within(30, [&] { return own.CurrentState()->State() == FState::Figthing; }));
  battle->mSefFormation = own;
  for (int i = 0; i < 4; ++i) {
    // Acts as a tap on the enemy's leader. After each of the four taps, the army is watched for
    // half a second, since an interruption could come with a delay.
    BattleAuxiliary::OnTargetRaycast({.node = enemy.mLeader->node()});
    EXPECT_FALSE(within(0.5, [&] { return own.CurrentState()->State() != FState::Figthing; }));
  }
}

// On a slow line, the player changes his mind several times before the fight server returns his orders.
TEST_F(Relay, TheLastOfSeveralOrdersCounts) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  auto& enemy = battle->GetFormationById(21, BattleCamp::CampYellow)->mLeader->node();
  auto& wall = *BattleSceneConfig::Instance->walls(BattleCamp::CampYellow).front();
  battle->mSefFormation = battle->GetFormationById(11, BattleCamp::CampBlue);
  server.isSilent = true;
  const auto orders = [&] { return server.count(InputType::LockCity) + server.count(InputType::LockTarget); };
  const auto sends = [&](InputType order, Node& target) {
    // The same kind of order is sent more than once, so only an increase proves that this tap
    // caused one.
    const int before = server.count(order);
    BattleAuxiliary::OnTargetRaycast({.node = &target});
    return within(1, [&] { return server.count(order) > before; });
  };
  EXPECT_TRUE(sends(InputType::LockCity, wall));
  EXPECT_TRUE(sends(InputType::LockTarget, enemy));
  EXPECT_TRUE(sends(InputType::LockCity, wall));
  // The three taps must give exactly three orders. A fourth would mean that the army sent one by
  // itself while it was waiting.
  EXPECT_FALSE(within(1, [&] { return orders() > 3; }));  // the army itself decides nothing
  // Only the first two orders come back. The third, for the wall, is still on its way and is the
  // one that counts.
  receiveAction(me, 11, PlayerInput{InputType::LockCity}.AddKey("wallId", 0));
  receiveAction(me, 11, PlayerInput{InputType::LockTarget}.AddKey("target", 21));
  // The last order to come back was for this enemy, but the player has chosen the wall since then.
  // The tap is therefore a new decision and must be sent, not ignored as a repetition.
  EXPECT_TRUE(sends(InputType::LockTarget, enemy));
  // Its answer never comes because the server is silent. The army must stop waiting after some
  // seconds, or it could never decide for itself again.
  EXPECT_TRUE(within(6, [&] { return !battle->mSefFormation->isOrdered(); }));  // the last order was lost
}

TEST_F(Relay, AMissingOpponentEndsOnlyThisMatch) {
  auto& link = BattleServerManager::Instance();
  // A short limit lets the wait for the opponent fail quickly. It is set back to a long one before
  // the second match.
  link.connectTimeout = 0.05;
  const CLS_BattleInfo match{.BattlePlayerAtt = {.Puid = me}, .BattlePlayerDef = {.Puid = other}};
  link.EnterMatch(BattleType::LadderPractice, match);
  link.Connect("127.0.0.1", server.port());
  receive(G2C_Battle_NotifyFightReady{77});  // ignored: player 77 was the opponent in an earlier match
  receive(G2C_Battle_NotifyFightReady{me});
  const auto over = [&] { return std::ranges::count(events, DispatcherName::UI_FigthingServer_ConnectFail) > 0; };
  EXPECT_TRUE(within(20, over));
  // The first match has already failed, so this report must not be kept for the next one.
  receive(G2C_Battle_NotifyFightReady{other});  // the opponent is ready too late

  link.connectTimeout = 15;
  link.EnterMatch(BattleType::LadderPractice, match);
  link.Connect("127.0.0.1", server.port());
  receive(G2C_Battle_NotifyFightReady{me});
  // The second match has the same opponent. If the late report had been kept, the battle would
  // begin here without him.
  EXPECT_FALSE(within(5, [&] { return bool(battle); }));
  receive(G2C_Battle_NotifyFightReady{other});
  EXPECT_TRUE(within(5, [&] { return bool(battle); }));
}

// The opponent doesn't wait that long, and the player must not win the match without a fight.
TEST_F(Relay, AMatchFoundWhileThePlayerWasAwayIsOver) {
  auto& link = BattleServerManager::Instance();
  const CLS_BattleInfo match{.BattlePlayerAtt = {.Puid = me}, .BattlePlayerDef = {.Puid = other}};
  for (const bool wasFoundBefore : {false, true})
    for (const auto& [away, isOver] : {std::pair(7, false), {9, true}}) {
      if (wasFoundBefore) link.EnterMatch(BattleType::LadderPractice, match);
      sleptFor(away);
      if (!wasFoundBefore) link.EnterMatch(BattleType::LadderPractice, match);
      frames(2);
      EXPECT_EQ(!link.inMatch(), isOver) << away;
      // Three seconds of frames let the absence pass, so the next round starts without it.
      frames(90);
    }
  link.Dispose();
  using namespace GameMsgHandler;
  // Each of these requests starts a new search. A match found after one can't be old, so the 9
  // seconds away before it must not end the match.
  const std::vector<std::function<void()>> searches{[] { Send_C2G_Theater_Matching(); }, [] { SendStrategyAttack(1, 1); },
                                                    [] { SendStrategyDefense(1, 1); }, [] { SendMetro_Matching(1); },
                                                    [] { SendRequestMatchInfo(); }};
  for (const auto& search : searches) {
    sleptFor(9);
    search();
    link.EnterMatch(BattleType::LadderPractice, match);
    frames(2);
    EXPECT_TRUE(link.inMatch());
    link.Dispose();
  }
}

// If a phone changes to another network, its connections stay open, but nothing arrives any more. A slow line only needs more
// time.
TEST_F(Relay, OnlyALongSilenceInABattleEndsBothConnections) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  auto& link = BattleServerManager::Instance();
  link.SendReady();
  ASSERT_TRUE(link.begin());
  // The limits are shortened so that the test can exceed them. The pause of 300 milliseconds is
  // longer than the first, but the server has answered by then, so the connection must stay.
  link.connectTimeout = 0.2;
  link.echoTimeout = 0.8;
  const auto isLost = [] { return NetWrapper::GetNetState() == EConnectState::ConnectState_Disconnect; };
  battle->gPvxCtr->UseInspireBuff(9999);
  std::this_thread::sleep_for(std::chrono::milliseconds(300));
  EXPECT_TRUE(server.first(InputType::InspireBuff));
  EXPECT_FALSE(within(1, isLost));
  server.isSilent = true;
  battle->gPvxCtr->UseInspireBuff(9999);
  // The pause alone must not count as silence. Half a second of frames after it is still within
  // the limit of 0.8, and the further second exceeds it.
  std::this_thread::sleep_for(std::chrono::milliseconds(900));
  EXPECT_FALSE(within(0.5, isLost));  // the phone has paused the game, so the answer may still arrive
  EXPECT_TRUE(within(1, isLost));
}

TEST_F(Relay, ActionsDuringAReconnectionAreSentToTheNewFightServer) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  // Forgets the requests made while the battle was set up, so that only those of the reconnection
  // are found.
  sent.clear();
  const auto sends = [&](const char* request) { return within(60, [&] { return std::ranges::count(sent, request) > 0; }); };
  const FightServer restarted;
  server.drop();
  ASSERT_TRUE(sends("C2G_BATTLE_GETFIGHTSERVER"));
  // The client asks where the fight server is now, and the answer sends it to a second server on
  // another port.
  receive(G2C_Battle_GetFightServer{{.ServerIp = "127.0.0.1", .ServerPort = restarted.port()}});
  ASSERT_TRUE(sends("C2G_BATTLE_FIGHTREADY"));
  // The action is given after the client has announced itself but before the server reports it
  // ready. It must be kept until then and reach the new server, not get lost with the old
  // connection.
  battle->gPvxCtr->UseInspireBuff(9999);
  receive(G2C_Battle_NotifyFightReady{me});
  EXPECT_TRUE(within(60, [&] { return restarted.first(InputType::InspireBuff).has_value(); }));
  EXPECT_FALSE(battle->mBattleEnd);
}

// The fight server never returns orders that were on the way when the connection broke.
TEST_F(Relay, ALostOrderDoesntLetLaterTapsInterruptTheFight) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  auto &own = *battle->GetFormationById(11, BattleCamp::CampBlue), &enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  battle->mSefFormation = own;
  // The silent server records the order but doesn't return it, so the army is still waiting for
  // its answer when the connection breaks.
  server.isSilent = true;
  BattleAuxiliary::OnTargetRaycast({.node = enemy.mLeader->node()});
  ASSERT_TRUE(within(5, [&] { return server.count(InputType::LockTarget) > 0; }));
  const FightServer restarted;
  sent.clear();
  server.drop();
  ASSERT_TRUE(within(60, [&] { return std::ranges::count(sent, "C2G_BATTLE_GETFIGHTSERVER") > 0; }));
  receive(G2C_Battle_GetFightServer{{.ServerIp = "127.0.0.1", .ServerPort = restarted.port()}});
  ASSERT_TRUE(within(60, [&] { return std::ranges::count(sent, "C2G_BATTLE_FIGHTREADY") > 0; }));
  receive(G2C_Battle_NotifyFightReady{me});
  // The army must give up waiting after the reconnection and reach the enemy, who needs enough HP
  // to last until the check.
  enemy.attribute().AddAttribute(BattleAttributeType::HP, BattleAttribute::Change::Flat, 1e6f);
  ASSERT_TRUE(within(30, [&] { return own.CurrentState()->State() == FState::Figthing; }));
  // If the lost order still counted as open, the army would be fighting without this enemy as its
  // recognised target.
  EXPECT_TRUE(own.attacks(enemy));
}

TEST_F(Relay, ARevivedGeneralWaitsForHisSoldiersOnASlowLine) {
  // The revival is tested for an army of this client and for one of the opponent, because the
  // healing comes from a different place in each case.
  for (const bool owns : {true, false}) {
    ASSERT_NO_FATAL_FAILURE(owns ? meet(me, other) : meet(other, me));
    battle->GoBattleIng();
    auto& army = *battle->GetFormationById(11, BattleCamp::CampBlue);
    canRevive(army);
    server.isSlow = true;
    receiveHit(other, 11, 3000);
    // The healing is on its way, so the general must neither fall nor rise, but remain in
    // `Failing`.
    EXPECT_FALSE(within(2, [&] { return army.CurrentState()->State() != FState::Failing; })) << owns;
    server.isSlow = false;
    // For its own army, this client sends the healing itself, and the server now returns it. For
    // the opponent's army it must come as a message.
    if (!owns) receiveHealing(other, 11, 899);
    EXPECT_TRUE(within(20, [&] { return army.CurrentState()->State() == FState::Idle; })) << owns;
    // 3000 ten-thousandths of 3000 soldiers are 900, and rounding takes one away.
    EXPECT_EQ(army.SoldiersNum(), 899) << owns;
    // Ends this battle, so that the second round can set up its own.
    BattleManager::ExitBattle();
  }
}

TEST_F(Relay, AGeneralWithoutARevivalFallsAtOnceAndHealingComesTooLate) {
  ASSERT_NO_FATAL_FAILURE(meet(other, me));
  battle->GoBattleIng();
  const auto& army = *battle->GetFormationById(11, BattleCamp::CampBlue);
  receiveHit(me, 11, 3000);
  // Army 11 has no passive that could revive it, so there is nothing to wait for. The healing of
  // 30 must not bring back a defeated army.
  receiveHealing(other, 11, 30);
  EXPECT_TRUE(within(0.7, [&] { return army.CurrentState()->State() == FState::Fail; }));
  EXPECT_EQ(army.SoldiersNum(), 0);
}

TEST_F(Relay, AnArmyDoesntRepeatItsOrdersOnASlowLine) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  auto& army = *battle->GetFormationById(11, BattleCamp::CampBlue);
  army.setTargetPos(battle->GetFormationById(21, BattleCamp::CampYellow));
  server.isSlow = true;
  for (int second = 0; second < 3; ++second) {
    // The army decides again every second, but its first order is still unanswered. It must wait
    // instead of sending the same order three times.
    army.decide(FState::Move);
    frames(30);
  }
  server.isSlow = false;
  EXPECT_TRUE(within(20, [&] { return army.CurrentState()->State() == FState::Move; }));
  EXPECT_TRUE(within(20, [&] { return server.first(InputType::MovePos).has_value(); }));
  EXPECT_EQ(server.count(InputType::LockTarget), 1);
}

TEST_F(Relay, OneFullAngerGivesOneSkillOnASlowLine) {
  // The enemy gets a million soldiers, so the fight can't end before the second skill.
  ASSERT_NO_FATAL_FAILURE(meet(me, other, 1e6f));
  battle->GoBattleIng();
  auto& army = *battle->GetFormationById(11, BattleCamp::CampBlue);
  ASSERT_TRUE(within(30, [&] { return army.CurrentState()->State() == FState::Figthing; }));
  army.AddAgner(100000);
  battle->gPvxCtr->Auto.StartAutoBattle();
  server.isSlow = true;
  // Only lets two and a half seconds pass. The anger stays full meanwhile, because the skill
  // hasn't come back, and the automatic battle must not send it again.
  within(2.5, [] { return false; });
  server.isSlow = false;
  // The anger is spent when the server returns the skill, not when the client sends it.
  EXPECT_TRUE(within(5, [&] { return !army.attribute().IsAngerFull(); }));
  EXPECT_EQ(server.count(InputType::UseSkill), 1);
  army.AddAgner(100000);  // the next skill doesn't have to wait
  EXPECT_TRUE(within(4, [&] { return server.count(InputType::UseSkill) == 2; }));
}

// The buffs of an army end at slightly different times on the two clients.
TEST_F(Relay, OnlyTheAttackersClientConsidersInvincibility) {
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  auto& enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  const ConfigBuff invincible{.Time = -1, .EffectType = 1103, .EffectCycle = -1};
  enemy.BuffJudgment(&enemy, invincible);
  // The hit was calculated on the attacker's client, which also considers the buffs. This client
  // must subtract the reported 100 from 500 even though the target is still invincible here.
  receiveHit(me, 21, 100);
  EXPECT_EQ(enemy.SoldiersNum(), 400);
}

TEST_F(Relay, ATauntedArmyAttacksTheTaunter) {
  // Buff 7 must be in the table before the taunt arrives, because the message names only its id.
  giveTable("ConfigBuff", "['7'] = {Id = 7, BuffType = 3, Time = 5, EffectType = 2107, EffectCycle = -1, Resource = '0'}");
  ASSERT_NO_FATAL_FAILURE(meet(me, other));
  battle->GoBattleIng();
  const auto &army = *battle->GetFormationById(11, BattleCamp::CampBlue),
             &enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  ASSERT_TRUE(within(30, [&] { return army.CurrentState()->State() == FState::Figthing; }));
  // The army has already sent orders to reach this enemy, so only a higher number shows that the
  // taunt caused a new one.
  const int orders = server.count(InputType::LockTarget);
  receiveAction(
      other, 21,
      PlayerInput{InputType::TiggerBuff}.AddKey("camp", int(BattleCamp::CampBlue)).AddKey("subject", "11_").AddKey("buffId", 7));
  EXPECT_TRUE(within(5, [&] { return server.count(InputType::LockTarget) > orders; }));
  EXPECT_EQ(army.mTargetObject, &enemy);
}

TEST_F(Relay, TheFightServerMayAnnounceThePlayers) {
  // The server reports both players itself, so the test hands over no reports. The battle must
  // begin from the messages on this connection alone.
  server.announcesPlayers = true;
  auto& link = BattleServerManager::Instance();
  link.EnterMatch(BattleType::LadderPractice, {.BattlePlayerAtt = {.Puid = me}, .BattlePlayerDef = {.Puid = other}});
  link.Connect("127.0.0.1", server.port());
  EXPECT_TRUE(within(20, [&] { return bool(battle); }));
}

}  // namespace
