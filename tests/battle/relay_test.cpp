// A battle between players, as one of them sees it: what his armies decide comes back from the fight server.
#include <asio.hpp>
#include <chrono>
#include <mutex>
#include <thread>

#include "app/random.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "handlers_fixture.h"
#include "protocol/battle/Battle.h"
#include "resources/LuaScriptManager.h"

namespace {

using namespace Battle;
using asio::ip::tcp;

constexpr std::int64_t me = 1, other = 2;

// Gives each record back to its only client.
class FightServer {
public:
  int port() const { return acceptor_.local_endpoint().port(); }
  std::optional<CLS_ForwardData> first(InputType input) const {
    const std::scoped_lock lock(mutex_);
    const auto found = std::ranges::find(heard_, std::int16_t(input), &CLS_ForwardData::Action);
    return found == heard_.end() ? std::nullopt : std::optional(*found);
  }

private:
  mutable std::mutex mutex_;
  std::vector<CLS_ForwardData> heard_;
  asio::io_context io_;
  tcp::acceptor acceptor_{io_, {asio::ip::address_v4::loopback(), 0}};
  std::jthread thread_{[this] { run(); }};  // until the client goes

  void run() {
    auto client = acceptor_.accept();
    client.set_option(tcp::no_delay(true));
    for (asio::error_code ended;;) {
      std::int32_t length = 0;
      asio::read(client, asio::buffer(&length, sizeof length), ended);
      std::vector<std::byte> body(std::size_t(ended ? 0 : length));
      if (!ended) asio::read(client, asio::buffer(body), ended);
      if (ended) return;
      if (decodeHeader(body).ProtocolId != EProtocolId::C2G_BATTLE_FORWARDDATA) continue;
      const auto record = Codec<C2G_Battle_ForwardData>::decode(body).body;
      {
        const std::scoped_lock lock(mutex_);
        heard_.push_back(record.ForwardData);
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

  // In game time, with a moment for the server in each frame.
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

  FightServer server;
};

TEST_F(Relay, OwnArmiesFightThroughTheServerTheOthersWaitForTheirOwner) {
  auto& link = BattleServerManager::Instance();
  link.EnterBattlePVP(BattleType::RoyalCityPVP,
                      {.ListWarrior = {{0, general(11, 3000)}},
                       .ListWarriorEnemy = {{0, general(21, 500)}},
                       .pvpData = {.BattlePlayerAtt = {.Puid = me}, .BattlePlayerDef = {.Puid = other}}});
  link.Connect("127.0.0.1", server.port());
  for (const auto player : {me, other}) receive(G2C_Battle_NotifyFightReady{player});
  const auto& battle = BattleManager::Instance;
  ASSERT_TRUE(within(60, [&] { return battle && battle->gBattleSceneState == BattleSceneState::Enter; }));
  battle->AutoCreateAllCamp();
  ASSERT_TRUE(within(1, [&] { return battle->GetArmyData(BattleCamp::CampYellow)->mSoldierGroupList.size() == 1; }));
  battle->GoBattleIng();

  auto &own = *battle->GetFormationById(11, BattleCamp::CampBlue), &enemy = *battle->GetFormationById(21, BattleCamp::CampYellow);
  const auto began = enemy.mFlockCenter();
  ASSERT_TRUE(within(30, [&] { return own.CurrentState()->State() == FState::Figthing; }));
  EXPECT_EQ(own.mTargetObject, &enemy);
  EXPECT_EQ(enemy.CurrentState()->State(), FState::Idle);
  EXPECT_EQ(enemy.mFlockCenter(), began);
  // A frame's way at the pace that all have between players, whatever its own.
  const auto step = server.first(InputType::MovePos).value().DictActionData.get(std::string("pos"));
  EXPECT_NEAR(std::stof(step), 5.0 / 30, 0.001);
  EXPECT_FALSE(server.first(InputType::UnLockTarget));  // that is for a fight that ends
  EXPECT_TRUE(within(60, [&] { return !enemy.alive(); }));
  EXPECT_TRUE(within(5, [&] { return battle->GetArmyData(BattleCamp::CampYellow)->wipedOut(); }));
}

}  // namespace
