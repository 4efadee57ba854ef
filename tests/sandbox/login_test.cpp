// Tests logging in and creating a player, with a real connection to the stand-in servers.
#include <gmock/gmock.h>

#include <fstream>

#include "../sandbox/World.h"
#include "protocol/battle/Arena.h"
#include "protocol/core/Base.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Info.h"
#include "protocol/social/Guild.h"
#include "test_clients.h"

namespace {

using LoginTest = WithTestClients;

TEST_F(LoginTest, ANewPlayerChoosesANameAndACountry) {
  auto game = enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色);
  EXPECT_EQ(game->ask<G2C_Login_CheckName>(C2G_Login_CheckName{"赵云"}).header.Result, EProtocolResult::成功);
  EXPECT_EQ(game->ask<G2C_Login_ListState>(C2G_Login_ListState{}).body.ListState.size(), 13u);
  const auto home = game->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵云", 0, 2}).body;
  EXPECT_EQ(home.CountryId, 2);
  const auto all = game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body;
  EXPECT_EQ(all.InfoBase.Name, "赵云");
  EXPECT_EQ(all.InfoBase.StateId, home.StateId);

  const auto other = enter(logIn("guan"), EProtocolResult::无玩家数据请创建角色);
  EXPECT_EQ(other->ask<G2C_Login_CheckName>(C2G_Login_CheckName{"赵云"}).header.Result, EProtocolResult::名字已经被使用);
  const auto states = other->ask<G2C_Login_ListState>(C2G_Login_ListState{}).body.ListState;
  // The list must begin with the state (a region of the map) that has the fewest players.
  EXPECT_LT(states.front().Population, states.back().Population);
}

TEST_F(LoginTest, AnAccountHasAnotherLordOnEachGameServer) {
  begin("赵云");
  auto login = logIn("赵云");
  EXPECT_EQ(login.DictServer.at(3).PlayerName, "");
  const auto game = enter(login, EProtocolResult::无玩家数据请创建角色, 3);
  EXPECT_EQ(game->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵子龙", 0, 0}).header.Result, EProtocolResult::成功);
  login = logIn("赵云");
  EXPECT_EQ(login.DictServer.at(1).PlayerName, "赵云");
  EXPECT_EQ(login.DictServer.at(3).PlayerName, "赵子龙");
  EXPECT_EQ(enter(login, EProtocolResult::成功, 3)->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body.InfoBase.Name, "赵子龙");
}

TEST_F(LoginTest, PlayersAreKeptAfterAServerRestart) {
  enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色)->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵云", 0, 0});
  restartServers();
  const auto login = logIn("zhao");
  EXPECT_EQ(login.DictServer.at(1).PlayerName, "赵云");
  const auto game = enter(login);
  game->send(C2G_Info_GetAll{});
  const auto roster = game->await<G2C_Info_PushWarrior>().body;
  ASSERT_EQ(roster.ListWarrior.size(), 3u);
  EXPECT_EQ(roster.ListWarrior[0].ListSkill.size(), 3u);
  EXPECT_GT(roster.CombatPower, 0);
  EXPECT_FALSE(game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body.ListItem.empty());
}

TEST_F(LoginTest, ADamagedFileDoesntAffectOtherPlayers) {
  const std::filesystem::path folder = std::filesystem::temp_directory_path() / ("damaged-" + std::to_string(getpid()));
  const auto names = [&] {
    World world{folder};
    std::vector<std::string> names;
    for (const auto& [id, player] : world.players) names.push_back(player->base.Name);
    return names;
  };
  {
    World world{folder};
    for (const auto id : {1001, 1002}) world.create(id).base.Name = std::to_string(id);
    world.save();
  }
  EXPECT_THAT(names(), testing::ElementsAre("1001", "1002"));
  for (const auto* damaged : {"world.json", "players/1001.json"}) std::ofstream(folder / damaged) << "{\"CLS_Info_Base\": {";
  EXPECT_THAT(names(), testing::ElementsAre("1002"));
  EXPECT_TRUE(std::filesystem::exists(folder / "players/1001.json.broken"));

  std::ofstream(folder / "players/1002.json")
      << R"({"CLS_Info_Base": {"Puid": 1002, "Name": "1002"}, "CLS_Info_Misc": {"ServerConfigId": "one"}})";
  EXPECT_THAT(names(), testing::ElementsAre("1002")) << "only the damaged record is reset";
  EXPECT_TRUE(std::filesystem::exists(folder / "players/1002.json.broken"));
  std::ofstream(folder / "players/1002.json") << R"({"CLS_Info_Base": {"Puid": "me"}})";
  EXPECT_THAT(names(), testing::IsEmpty());
  std::filesystem::remove_all(folder);
}

TEST_F(LoginTest, DeletingALeaderGivesHisClanANewOne) {
  constexpr std::int32_t joinClan = 900, leadClan = 901;
  const auto enterClan = [&](const std::string& name, std::int32_t how) {
    auto game = enter(logIn(name), EProtocolResult::无玩家数据请创建角色);
    game->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{name, 0, 1});
    game->ask<G2C_Debug_Cmd>(C2G_Debug_Cmd{how});
    return game;
  };
  const auto leader = enterClan("曹操", leadClan), member = enterClan("曹丕", joinClan);
  leader->ask<G2C_Login_PlayerDelete>(C2G_Login_PlayerDelete{});
  const auto clan = member->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body.InfoBase.GuildUid;
  const auto now = member->ask<G2C_Guild_ListDetails>(C2G_Guild_ListDetails{clan}).body.GuildInfoDetails.LeaderName;
  EXPECT_TRUE(!now.empty() && now != "曹操") << now;
}

TEST_F(LoginTest, LoginNeedsAValidPasswordAndCode) {
  auto login = logIn("zhao");
  EXPECT_EQ(logIn("zhao", "a guess").Code, 0);
  ++login.Code;
  const auto game = enter(login, EProtocolResult::验证错误请重新登陆);
  EXPECT_EQ(game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).header.Result, EProtocolResult::验证错误请重新登陆);
}

TEST_F(LoginTest, ARequestRefusedByAFaultChangesNothing) {
  const auto game = enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色);
  const auto create = [&] { return game->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵云", 0, 0}).header.Result; };
  servers->misbehave(Fault::parse("refuse G2C_LOGIN_PLAYERCREATE =23")).get();
  EXPECT_EQ(int(create()), 23);
  enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色);
  EXPECT_EQ(create(), EProtocolResult::成功);
}

TEST_F(LoginTest, AnEvictionNeedsAMessageType) {
  for (const auto* text : {"evict", "evict 9999"}) EXPECT_THROW(Fault::parse(text), std::invalid_argument) << text;
}

// A battle in the arena costs one attempt. If the player logs in again before the battle begins, he gets the attempt back. A ping
// tells the server that the battle has begun.
TEST_F(LoginTest, AnAttemptIsReturnedIfItsAnswerWasLost) {
  auto lord = begin("赵云");
  const auto left = [&] { return lord->ask<G2C_Arena_Info>(C2G_Arena_Info{}).body.MatchTicks; };
  const auto all = left();
  for (const bool heard : {false, true}) {
    lord->ask<G2C_ArenaMatch_Battle>(C2G_ArenaMatch_Battle{0});
    EXPECT_EQ(left(), all - 1);
    if (heard) lord->ask<All_Base_Ping>(All_Base_Ping{});
    lord = enter(logIn("赵云"));
    EXPECT_EQ(left(), heard ? all - 1 : all);
  }
}

TEST_F(LoginTest, ASecondLoginReplacesTheFirst) {
  auto first = enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色);
  first->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵云", 0, 0});
  enter(logIn("zhao"));
  first->await<G2C_Login_Replaced>();
}

TEST_F(LoginTest, AClosedConnectionLogsOutAllItsPlayers) {
  begin("关羽");
  auto link = begin("赵云");
  const auto other = logIn("关羽");
  EXPECT_EQ(link->ask<G2C_Login_PlayerLogin>(C2G_Login_PlayerLogin{other.Uuid, other.Code}).header.Result, EProtocolResult::成功);
  link.reset();
  for (const auto* name : {"赵云", "关羽"}) enter(logIn(name));
}

}  // namespace
