// From an account to a player in the game, as a client sees it.
#include <deque>

#include "net/ServerLink.h"
#include "protocol/core/Info.h"
#include "protocol/core/Login.h"
#include "servers_fixture.h"

namespace {

using namespace std::chrono_literals;

class Visitor {
public:
  explicit Visitor(int port) : link("127.0.0.1", port) {}

  template <class Reply>
  Received<Reply> await() {
    for (const auto end = std::chrono::steady_clock::now() + 5s; std::chrono::steady_clock::now() < end;) {
      link.poll();
      while (const auto body = link.next())
        if (decodeHeader(*body).ProtocolId == Reply::ProtocolId) return Codec<Reply>::decode(*body);
      if (link.ended()) break;
      std::this_thread::sleep_for(1ms);
    }
    ADD_FAILURE() << nameOf(Reply::ProtocolId) << " never came; " << link.reason();
    return {};
  }

  template <class Reply, class Request>
  Received<Reply> ask(const Request& request) {
    link.send(Codec<Request>::encode(request));
    return await<Reply>();
  }

private:
  ServerLink link;
};

class LoginTest : public WithServers {
protected:
  L2C_Login_UserLogin logIn(const std::string& account, const std::string& password = "secret") {
    Visitor visitor(servers->loginPort());
    visitor.await<L2C_Login_Connect>();
    return visitor.ask<L2C_Login_UserLogin>(C2L_Login_UserLogin{account, password}).body;
  }

  static std::unique_ptr<Visitor> enter(const L2C_Login_UserLogin& login, EProtocolResult expected = EProtocolResult::成功) {
    auto visitor = std::make_unique<Visitor>(login.DictServer.at(1).ServerPort);
    visitor->await<G2C_Login_Connect>();
    EXPECT_EQ(visitor->ask<G2C_Login_PlayerLogin>(C2G_Login_PlayerLogin{login.Uuid, login.Code}).header.Result, expected);
    return visitor;
  }
};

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
}

TEST_F(LoginTest, PlayersOutliveTheServers) {
  enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色)->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵云", 0, 0});
  restartServers();
  const auto login = logIn("zhao");
  EXPECT_EQ(login.DictServer.at(1).PlayerName, "赵云");
  enter(login);
}

TEST_F(LoginTest, NobodyEntersWithoutProof) {
  auto login = logIn("zhao");
  EXPECT_EQ(logIn("zhao", "a guess").Code, 0);
  ++login.Code;
  const auto game = enter(login, EProtocolResult::验证错误请重新登陆);
  EXPECT_EQ(game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).header.Result, EProtocolResult::验证错误请重新登陆);
}

TEST_F(LoginTest, ASecondLoginTakesThePlayerOver) {
  auto first = enter(logIn("zhao"), EProtocolResult::无玩家数据请创建角色);
  first->ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{"赵云", 0, 0});
  enter(logIn("zhao"));
  first->await<G2C_Login_Replaced>();
}

}  // namespace
