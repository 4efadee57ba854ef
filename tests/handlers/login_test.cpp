// Tests the login with the stand-in servers. Also tests what the client does when its session ends.
#include "handlers/Login.h"

#include "app/GameSceneManager.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "engine/preferences.h"
#include "engine/protected_store.h"
#include "handlers_fixture.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Login.h"
#include "servers_fixture.h"
#include "ui/UIManager.h"

namespace {

// Logs in over real connections to the local servers, and then checks with single messages how a
// session ends. The login is a chain: the login server's answer provides the identity and the port
// for the game server, which asks for a new player before the game can be entered. Each step
// starts only after the event of the previous one has arrived, so their order can't be changed.
// The tests without servers differ mainly in the result code, which decides between ending the
// session and trying again.
class EnteringTheGame : public WithServers {
protected:
  static void logIn(const std::string& account, const std::string& password) {
    UserDataManagerServer::SetUserAccounts(account);
    UserDataManagerServer::SetUserPassword(password);
    send(C2L_Login_UserLogin{account, password});
  }
};

TEST_F(EnteringTheGame, ANewAccountCreatesAPlayerAndEntersTheGame) {
  MainManager::Scene().sceneType = GameSceneManager::SceneType::Login;
  std::vector<std::string> events;
  // This collects the events that have no listener. The function refers to the local `events`, so
  // it's removed at the end of the test.
  MessageDispatcher::MessageNotHandled = [&](const Message& event) { events.emplace_back(event.Type); };
  // It searches all events so far, so an event that arrived before the wait began is found, too.
  const auto arrives = [&](const std::string& event) { return until([&] { return std::ranges::count(events, event) > 0; }); };

  auto& network = MainManager::Net();
  // The login is sent from the callback because it needs an open connection.
  network.ConnectLoginServer("127.0.0.1", std::to_string(servers->loginPort()), [&] { logIn("zhao", "a secret"); });
  NetWrapper::RegisterMsgHandler(L2C_Login_UserLogin::ProtocolId, [&](NetWrapper::Body body) {
    const auto login = Codec<L2C_Login_UserLogin>::decode(body).body;
    // ConnectGameServer() takes no arguments, so the identity, address and port must be stored
    // before it's called.
    UserDataManagerServer::SetUserUUID(login.Uuid);
    UserDataManagerServer::SetUserCode(login.Code);
    TVCharacterDataPro::Instance().GameServerIp = "127.0.0.1";
    TVCharacterDataPro::Instance().GameServerPort = login.DictServer.at(1).ServerPort;
    network.ConnectGameServer();
  });

  // A new account has no player yet, so the game server's answer leads to this event instead of
  // entering the game.
  ASSERT_TRUE(arrives("UI_NeedG2C_Login_PlayerCreate"));
  GameMsgHandler::SendLoginListState();
  ASSERT_TRUE(arrives("UI_G2C_Login_ListState"));
  EXPECT_FALSE(TVCharacterDataPro::Instance().ListState.empty());
  GameMsgHandler::SendLoginPlayerCreate("赵云", 0, 2);
  ASSERT_TRUE(arrives("UI_Login_PlayerCreate"));
  GameMsgHandler::OnPlayerLoginSuccess();
  // The getter itself is the condition: it returns null until the player's data has arrived.
  ASSERT_TRUE(until(UserDataManagerClient::GetUserInfoBase));
  EXPECT_EQ(UserDataManagerClient::GetUserInfoBase()->Name, "赵云");
  EXPECT_TRUE(arrives("UI_PlayTheLoginAnimation"));  // sent when the data of the player's city has arrived

  // The account name is kept in the ordinary preferences, but the password may only be in the
  // protected store.
  EXPECT_EQ(preferences().getText("account"), "zhao");
  EXPECT_EQ(protectedStore().get("password"), "a secret");
  EXPECT_FALSE(preferences().has("password"));
  MessageDispatcher::MessageNotHandled = {};
}

class LosingTheGame : public WithHandlers {};

TEST_F(LosingTheGame, ALoginOnAnotherDeviceIsReported) {
  receive(G2C_Login_Replaced{});
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);  // the change to the login scene does this, too
  // The prompt must survive the change of scene. Otherwise the player would be back at the login
  // without knowing why.
  EXPECT_NE(MainManager::UI().GetTargetUI("Page_popUp", false), nullptr);
  EXPECT_EQ(MainManager::Reconnet().session(), ReconnetManager::Session::Outside);
}

// If another device has logged in while the connection was lost, the server refuses to resume the session.
TEST_F(LosingTheGame, ARefusedReconnectionEndsTheSessionWithAMessage) {
  // After this call, the client waits for the answer to its login, so the refusal below counts as
  // the end of a reconnection.
  MainManager::Reconnet().OnConnected();
  receive(G2C_Login_PlayerLogin{}, {.Result = EProtocolResult::验证错误请重新登陆});
  EXPECT_EQ(MainManager::Reconnet().session(), ReconnetManager::Session::Outside);
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  EXPECT_NE(MainManager::UI().GetTargetUI("Page_popUp", false), nullptr);
}

TEST_F(LosingTheGame, ATemporaryServerErrorDoesntStopReconnecting) {
  MainManager::Reconnet().OnConnected();
  // Only the result code differs from the test above. This error may pass, so the session must
  // stay in the reconnecting state.
  receive(G2C_Login_PlayerLogin{}, {.Result = EProtocolResult::服务器异常});
  EXPECT_TRUE(MainManager::Reconnet().isReconnecting());
}

}  // namespace
