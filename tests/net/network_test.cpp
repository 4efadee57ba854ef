// Tests how the client handles faulty and stopped servers: it must reconnect, and the player must be able to continue.
#include "net/Network.h"

#include <asio.hpp>
#include <atomic>
#include <chrono>
#include <filesystem>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerServer.h"
#include "engine/input.h"
#include "handlers/Login.h"
#include "net/Handlers.h"
#include "net/ReconnetManager.h"
#include "net/send.h"
#include "protocol/core/Base.h"
#include "protocol/core/Info.h"
#include "protocol/core/Login.h"
#include "protocol/social/Mail.h"
#include "servers_fixture.h"
#include "ui/Page_NetWait.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

using enum EConnectState;
using namespace std::chrono_literals;

class NetworkTest : public WithServers {
protected:
  static bool connected() { return NetWrapper::GetNetState() == ConnectState_GameStart; }
  static bool lost() { return NetWrapper::GetNetState() == ConnectState_Disconnect; }

  // Logs in with a new player, and waits until the server has answered a ping.
  void enterGame() {
    using DispatcherName::UI_NeedG2C_Login_PlayerCreate, DispatcherName::UI_Login_PlayerCreate;
    MessageDispatcher::AddListener(events, UI_NeedG2C_Login_PlayerCreate,
                                   [](auto&) { GameMsgHandler::SendLoginPlayerCreate(std::string("赵云"), 0, 0); });
    MessageDispatcher::AddListener(events, UI_Login_PlayerCreate, [](auto&) { GameMsgHandler::OnPlayerLoginSuccess(); });
    MessageDispatcher::AddListener(events, MessageDispatcher::EventOf<G2C_Info_GetAll>(), [this](auto&) {
      ++logins;
      NetWrapper::RegisterMsgHandler(All_Base_Ping::ProtocolId, [this](NetWrapper::Body) { ++pings; },
                                     {All_Base_Ping::ProtocolId});
    });
    auto& network = MainManager::Net();
    MainManager::Scene().sceneType = GameSceneManager::SceneType::Login;
    network.ConnectLoginServer("127.0.0.1", std::to_string(servers->loginPort()),
                               [] { send(C2L_Login_UserLogin{"zhao", "a secret"}); });
    NetWrapper::RegisterMsgHandler(L2C_Login_UserLogin::ProtocolId, [&](NetWrapper::Body body) {
      const auto login = Codec<L2C_Login_UserLogin>::decode(body).body;
      UserDataManagerServer::SetUserUUID(login.Uuid);
      UserDataManagerServer::SetUserCode(login.Code);
      TVCharacterDataPro::Instance().GameServerIp = "127.0.0.1";
      TVCharacterDataPro::Instance().GameServerPort = servers->gamePort();
      network.ConnectGameServer();
    });
    ASSERT_TRUE(until([this] { return pings > 0; }));  // the client sends a ping after each login
    MainManager::Scene().sceneType = GameSceneManager::SceneType::None;
    frames(5);
    logins = 1;
  }
  bool pingIsAnswered(std::chrono::milliseconds longest = 5s) {
    const int before = pings;
    send(All_Base_Ping{});
    return until([&] { return pings > before; }, longest);
  }
  static bool isWaitScreenOpen() {
    const auto* screen = MainManager::UI().GetTargetUI<Page_NetWait>();
    return screen && screen->mUIShowObj->activeSelf();
  }

  int logins = 0, pings = 0;
  Scope events;
};

struct Case {
  const char* fault;
  bool connectionHolds, answerComes;
};

class FaultTest : public NetworkTest, public testing::WithParamInterface<Case> {};

// After each kind of server fault, the client must get answers again, if necessary after reconnecting.
TEST_P(FaultTest, TheClientRecovers) {
  enterGame();
  servers->misbehave(Fault::parse(GetParam().fault));
  EXPECT_EQ(pingIsAnswered(GetParam().answerComes ? 5s : 200ms), GetParam().answerComes);
  EXPECT_TRUE(until([this] { return logins >= (GetParam().connectionHolds ? 1 : 2); }));
  EXPECT_TRUE(pingIsAnswered());
  EXPECT_FALSE(isWaitScreenOpen());
}

INSTANTIATE_TEST_SUITE_P(Link, FaultTest,
                         testing::Values(Case{"trickle ALL_BASE_PING", true, true}, Case{"delay ALL_BASE_PING 0.3s", true, true},
                                         Case{"silent ALL_BASE_PING", true, false}, Case{"garbage ALL_BASE_PING", true, false},
                                         Case{"drop ALL_BASE_PING", false, false}, Case{"half ALL_BASE_PING", false, false},
                                         Case{"endless ALL_BASE_PING", false, false}),
                         [](const auto& info) {
                           return std::string(info.param.fault).substr(0, std::string(info.param.fault).find(' '));
                         });

TEST_F(NetworkTest, ReconnectionsDontLeakFiles) {
  const auto openFiles = [] {
    const std::filesystem::directory_iterator all("/proc/self/fd");
    return std::distance(begin(all), end(all));
  };
  enterGame();
  const auto before = openFiles();
  servers->misbehave(Fault::parse("drop ALL_BASE_PING x10"));
  send(All_Base_Ping{});  // after each login, the client sends another ping, which causes the next fault
  ASSERT_TRUE(until([&] { return logins >= 11; }, 30s));
  EXPECT_TRUE(pingIsAnswered());
  EXPECT_NEAR(double(openFiles()), double(before), 4);
}

TEST_F(NetworkTest, AfterThreeFailedAttemptsAPromptOffersTheLoginServer) {
  enterGame();
  ASSERT_TRUE(pingIsAnswered());
  int attempts = 0;
  NetWrapper::conneteSateSet = [&attempts, tell = NetWrapper::conneteSateSet](EConnectState state) {
    attempts += state == ConnectState_StartConnect;
    tell(state);
  };
  endServers();
  const auto prompt = [] { return MainManager::UI().GetTargetUI<Page_popUp>(); };
  ASSERT_TRUE(until([&] { return prompt() && prompt()->request().Text == "LangTips_02"; }, 20s));
  EXPECT_EQ(attempts, 3);
  EXPECT_FALSE(isWaitScreenOpen());

  EXPECT_FALSE(prompt()->mUIShowObj->findDeep("Btn_close")->active());  // the player can't close the prompt, only reconnect
  restartServers();
  const auto reconnect = prompt()->request().OKButtonClick;
  reconnect();
  EXPECT_EQ(MainManager::Net().mConnectType, EConnectType::EConnectType_LoginServer);
  EXPECT_TRUE(until([] { return MainManager::Net().mConnectType == EConnectType::EConnectType_GameServer && connected(); }));
}

// The prompt about the lost connection closes by itself once the client has reconnected.
TEST_F(NetworkTest, ReconnectingContinuesBehindThePrompt) {
  enterGame();
  endServers();
  const auto hasPrompt = [] { return MainManager::Reconnet().isPrompting(); };
  ASSERT_TRUE(until(hasPrompt, 20s));
  restartServers();
  EXPECT_TRUE(until([&] { return logins == 2; }, 20s));
  EXPECT_FALSE(hasPrompt());
  frames(5);
  EXPECT_EQ(MainManager::UI().GetTargetUI<Page_popUp>(), nullptr);
}

// If the answer to a read request was lost, the client sends the request again after the next login.
TEST_F(NetworkTest, LostReadsAreRepeatedAfterTheLogin) {
  enterGame();
  int lists = 0;
  MessageDispatcher::AddListener(events, MessageDispatcher::EventOf<G2C_Info_GetAll>(), [&](auto&) {
    NetWrapper::RegisterMsgHandler(G2C_Mail_List::ProtocolId, [&](NetWrapper::Body) { ++lists; }, {C2G_Mail_List::ProtocolId});
  });
  servers->misbehave(Fault::parse("drop G2C_MAIL_LIST"));
  send(C2G_Mail_List{});
  EXPECT_TRUE(until([&] { return lists == 1; }));
}

TEST_F(NetworkTest, ALongWaitShowsAnAnimationAndThenReconnects) {
  enterGame();
  servers->misbehave(Fault::parse("silent ALL_BASE_PING x9"));
  engine().timeScale = 0;  // stops the game's clock, as a paused battle does
  send(All_Base_Ping{});
  frames(1);
  ASSERT_TRUE(isWaitScreenOpen());
  const auto& screen = *MainManager::UI().GetTargetUI<Page_NetWait>()->mUIShowObj;
  EXPECT_FALSE(screen.find("Tran_Loading")->active());
  frames(16, 0.1);
  EXPECT_TRUE(screen.find("Tran_Loading")->active());
  EXPECT_FALSE(MainManager::Reconnet().isReconnecting());
  for (int i = 0; i < 620 && !MainManager::Reconnet().isReconnecting(); ++i) frames(1, 0.1);
  EXPECT_TRUE(MainManager::Reconnet().isReconnecting());
}

// Answers to other requests don't restart the timeout.
TEST_F(NetworkTest, AMissingAnswerReconnectsThoughPingsAreAnswered) {
  enterGame();
  servers->misbehave(Fault::parse("silent G2C_MAIL_LIST"));
  send(C2G_Mail_List{});
  for (int i = 0; i < 2; ++i) {
    frames(300, 0.1);
    ASSERT_TRUE(pingIsAnswered());
    EXPECT_TRUE(isWaitScreenOpen());
  }
  frames(30, 0.1);
  EXPECT_TRUE(until([this] { return logins == 2; }));
}

TEST_F(NetworkTest, AttemptsPauseIfTheServerHangsUpAfterItsGreeting) {
  enterGame();
  asio::io_context io;
  asio::ip::tcp::acceptor door(io, {asio::ip::address_v4::loopback(), 0});
  door.non_blocking(true);
  std::atomic<int> calls = 0;
  const std::jthread greets([&](std::stop_token stop) {
    const auto greeting = Codec<G2C_Login_Connect>::encode({});
    for (asio::error_code nobody; !stop.stop_requested(); std::this_thread::sleep_for(1ms)) {
      asio::ip::tcp::socket guest(io);
      if (door.accept(guest, nobody)) continue;
      ++calls;
      asio::write(guest, asio::buffer(greeting.frame().data(), greeting.frame().size()), nobody);
    }
  });
  TVCharacterDataPro::Instance().GameServerPort = door.local_endpoint().port();
  MainManager::Net().ConnectGameServer();
  until([] { return false; }, 1s);
  EXPECT_GE(calls, 1);
  EXPECT_LE(calls, 3);
}

// A tap works even if a request locks the UI while the player's finger is on the button.
TEST_F(NetworkTest, ATapThatHasBegunWorksDespiteALock) {
  enterGame();
  servers->misbehave(Fault::parse("silent ALL_BASE_PING"));
  bool tapped = false;
  MainManager::UI().ShowPopUp("", ePopUpType::TypeOK, [&tapped] { tapped = true; });
  frames(30);
  input().tap(*MainManager::UI().GetTargetUI<Page_popUp>()->mUIShowObj->findDeep("Btn_OK_3"));
  frames(1);
  send(All_Base_Ping{});
  frames(1);
  EXPECT_TRUE(tapped);
  frames(1);
  EXPECT_TRUE(isWaitScreenOpen());
}

TEST_F(NetworkTest, MessagesWaitWhileThePlayerTaps) {
  enterGame();
  const auto run = [](int count) {
    for (int i = 0; i < count; ++i) {
      std::this_thread::sleep_for(10ms);
      frames(1, 0.01);
    }
  };
  run(20);
  input().touch(0, TouchPhase::Began, {1, 1});
  frames(1, 0.01);
  const int before = pings;
  send(All_Base_Ping{});
  run(30);
  EXPECT_EQ(pings, before);
  EXPECT_TRUE(until([&] { return pings > before; }));  // a long touch doesn't stop the game
  input().touch(0, TouchPhase::Ended, {1, 1});
}

TEST_F(NetworkTest, TheLoginSceneReconnects) {
  MainManager::Scene().sceneType = GameSceneManager::SceneType::Login;
  endServers();
  int arrivals = 0;
  MainManager::Net().ConnectLoginServer("127.0.0.1", std::to_string(loginPort.number()), [&] { ++arrivals; });
  ASSERT_TRUE(until(lost));
  frames(2);
  restartServers();
  frames(25, 0.1);
  EXPECT_TRUE(until([&] { return arrivals == 1; }));
  EXPECT_EQ(MainManager::Reconnet().session(), ReconnetManager::Session::Outside);
}

}  // namespace
