// Tests the login screen with the stand-in servers. Also tests the order of the server list, and which countries are full.
#include <chrono>

#include "app/GameSceneManager.h"
#include "data/MemoryHelper.h"
#include "data/UserDataManagerServer.h"
#include "engine/input.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"
#include "features/login/CountryOfBirth.h"
#include "features/login/ServerGroups.h"
#include "sdk/KestoSDK.h"
#include "servers_fixture.h"
#include "tables_fixture.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

// --- the list of servers ------------------------------------------------------------------------------------------------

TEST(ServerGroups, OwnServersComeFirstThenRecommendedOnes) {
  OrderedMap<std::int32_t, CLS_ServerInfo> servers;
  const auto add = [&](CLS_ServerInfo server) { servers[server.ConfigId] = server; };
  add({.ConfigId = 4, .PlayerLevel = 5, .ServerArea = "south", .NewSever = 1});
  add({.ConfigId = 3, .PlayerLevel = 30, .ServerArea = "north", .Recommend = 1});
  add({.ConfigId = 2, .PlayerLevel = 5, .ServerArea = "south"});
  add({.ConfigId = 1, .PlayerName = "Zhao Yun", .ServerArea = "south", .Recommend = 1, .NewSever = 1});

  const auto shown = [](const ServerGroups& groups) {
    std::string all;
    for (const auto& group : groups.groups()) {
      all += group.key;
      for (const auto& server : group.servers) all += " " + std::to_string(server.ConfigId);
      all += "; ";
    }
    return all;
  };
  // The player's own servers are sorted by level: 3 has level 30, while 4 and 2 have level 5.
  // Server 1 counts as his own by PlayerName alone. A server can stand in several groups, as 1
  // does in three of them.
  EXPECT_EQ(shown({servers, 0}), "ServerMine 3 4 2 1; ServerTuijian 1 3; south 1 2 4; north 3; ");
  // With 0 as the second argument, the recommended server 1 is proposed, although server 3 heads
  // the player's own list. Another number asks for the server with that id.
  EXPECT_EQ(ServerGroups(servers, 0).proposed()->ConfigId, 1);
  EXPECT_EQ(ServerGroups(servers, 2).proposed()->ConfigId, 2);
  EXPECT_FALSE(ServerGroups({}, 0).proposed());
}

// --- the country of a new lord ------------------------------------------------------------------------------------------

class Countries : public WithApp {
protected:
  Countries() {
    // This value is the population at which a state is full: 100 leaves no room, and 99 does.
    giveTable("GlobalConfig", "['446'] = {GlobalId = 446, Value = '100'}");
    giveTable("ConfigState",
              "['11'] = {Id = 11, Country = 1}, ['12'] = {Id = 12, Country = 1}, ['21'] = {Id = 21, Country = 2}, "
              "['31'] = {Id = 31, Country = 3}");
  }
};

TEST_F(Countries, ACountryIsFullIfNoneOfItsStatesHasRoom) {
  // Each pair is a state and its population. Country 1 has room through state 12. State 99 isn't
  // in the table, so its 0 opens no country.
  const CountryOfBirth room({{11, 100}, {12, 99}, {21, 100}, {99, 0}});
  EXPECT_FALSE(room.full(1));
  EXPECT_TRUE(room.full(2));
  EXPECT_TRUE(room.full(3));  // the server sent no population for country 3, so the country counts as full
  // drawClosed() doesn't follow from full() alone. Here country 1 has room and the draw is closed,
  // while below only country 2 has room and the draw is open.
  EXPECT_TRUE(room.drawClosed());
  EXPECT_FALSE(CountryOfBirth({{21, 99}, {11, 100}}).drawClosed());
  EXPECT_TRUE(CountryOfBirth({}).drawClosed());
}

// --- the screen ---------------------------------------------------------------------------------------------------------

class LoginScreen : public WithServers {
protected:
  // Points the client at the servers on this machine. This must happen before open(), which each
  // test or derived fixture calls itself.
  LoginScreen() {
    MainManager::Scene().sceneType = GameSceneManager::SceneType::Login;
    auto& app = AppMain::Instance();
    app.DefaultNet = Netconnect::CDN;
    app.mCDN_IP = "127.0.0.1";
    app.mCDN_Port = std::to_string(servers->loginPort());
  }

  static void open() { MainManager::UI().OpenUI("Page_LoginNew", EUIOderType::StackUI); }
  // Gives null while the page or the path doesn't exist. It also finds inactive nodes, so callers
  // check for visibility themselves.
  static Node* find(const std::string& path) {
    const auto* page = MainManager::UI().GetTargetUI("Page_LoginNew");
    return page ? page->mUIShowObj->find(path) : nullptr;
  }
  // The servers answer after some time, so this waits up to three seconds. If the time runs out it
  // returns false, which the caller has to check.
  static bool shows(const std::string& path) {
    return until([&] { return find(path) && find(path)->active(); }, std::chrono::seconds(3));
  }
  // Waits until the control exists and nothing covers it, then until the tap has been processed. A
  // failed ASSERT ends only this function, and the test goes on.
  static void tap(const std::string& path) {
    ASSERT_TRUE(until([&] { return find(path) && !input().obstacle(*find(path)); })) << path;
    input().tap(*find(path));
    until([] { return input().idle(); });
  }
  // The tap comes first because it selects the field that receives the typed text.
  static void fill(const std::string& path, const std::string& text) {
    tap(path);
    input().type(text);
    until([] { return input().idle(); });
  }
};

TEST_F(LoginScreen, ContinuesOnlyWithTheRequiredTerms) {
  open();
  ASSERT_TRUE(shows("Tran_Protocol"));
  // Gives the digits of the toggles that are on, from 1 to 4, and adds " may go on" if the button
  // can be used.
  const auto state = [] {
    std::string on;
    for (const auto* name : {"1", "2", "3", "4"})
      if (find(std::string("Tran_Protocol/ImageBgD/Tog/Tog_") + name)->get<ui::Toggle>()->on()) on += name;
    return on + (find("Tran_Protocol/ImageBgD/Btn_PrtOK")->get<ui::Button>()->interactable() ? " may go on" : "");
  };
  // Toggle 3 stands for all: it switches the other three on or off together, and is on by itself
  // once 1, 2 and 4 are on. Only 1 and 4 are required, so "14" may go on and "12" may not.
  const std::pair<const char*, const char*> steps[]{{"1", "1"},  // after a tap on toggle 1, only toggle 1 is on
                                                    {"2", "12"},
                                                    {"4", "1234 may go on"},
                                                    {"2", "14 may go on"},
                                                    {"1", "4"},
                                                    {"3", "1234 may go on"},
                                                    {"4", "12"},
                                                    {"3", "1234 may go on"},
                                                    {"3", ""}};
  for (const auto& [toggle, expected] : steps) {
    tap(std::string("Tran_Protocol/ImageBgD/Tog/Tog_") + toggle);
    EXPECT_EQ(state(), expected) << "after " << toggle;
  }
  // The last step has switched everything off, so this tap must change nothing: the terms stay in
  // sight, and no acceptance is stored.
  tap("Tran_Protocol/ImageBgD/Btn_PrtOK");
  EXPECT_TRUE(shows("Tran_Protocol"));
  EXPECT_EQ(MemoryHelper::GetValue<int>(MemoryHelper::KEY_FIRST_GAME), 0);

  for (const auto* control : {"Tog/Tog_1", "Tog/Tog_4", "Btn_PrtOK"}) tap(std::string("Tran_Protocol/ImageBgD/") + control);
  EXPECT_TRUE(shows("Btn_BeginGame"));
  EXPECT_FALSE(KestoSDK::Instance().IsEnablePushService());  // the player has accepted only the required terms
  MemoryHelper::DeleteAll();                                 // a change of the account does this on the same screen
  EXPECT_FALSE(KestoSDK::Instance().IsEnablePushService());
}

// Leaves the page open with the server list in front. A test either goes on from there or calls
// reopen() to act as a returning player.
class Returning : public LoginScreen {
protected:
  // Logs in once, so that an account is stored on the device.
  Returning() {
    // Marks the terms as accepted, so the screen begins with Btn_BeginGame and not with the terms.
    MemoryHelper::SetValue(MemoryHelper::KEY_FIRST_GAME, 1);
    open();
    tap("Btn_BeginGame");
    fill("Tran_LoginLoginServer/Ipt_Account", "zhao");
    fill("Tran_LoginLoginServer/Ipt_Password", "changshan");
    tap("Tran_LoginLoginServer/Btn_StartGame_LoginServer");
    // An ASSERT can't be used in a constructor, so a failed login is reported here and the test
    // still runs.
    EXPECT_TRUE(shows("Tran_ServerListWindow"));
  }
  // Closes and opens the page while the data stored on the device stays, which is what a returning
  // player finds.
  static void reopen() {
    MainManager::UI().CloseUI("Page_LoginNew");
    frames(10);
    open();
    EXPECT_TRUE(shows("Btn_BeginGame"));
    frames(10, 0.1);  // a tap directly after the button has appeared would be ignored (second_tap.h)
    tap("Btn_BeginGame");
  }
};

TEST_F(Returning, AStoredAccountSkipsTheLoginForm) {
  reopen();
  ASSERT_TRUE(shows("Tran_LoginGameServer"));
  // A stored account leads straight to the chosen server, without the list that the first login
  // opened.
  EXPECT_FALSE(find("Tran_ServerListWindow")->active());
  EXPECT_EQ(find("Tran_LoginGameServer/Tran_ChooseRegional/Txt_RegionalName")->get<ui::Text>()->text(), "桃园结义");
}

TEST_F(Returning, AChangedPasswordMustBeEnteredAgain) {
  // The stored password now differs from the one used in the constructor, so the automatic login
  // fails and the form comes back. A successful login must then replace the stored password.
  MemoryHelper::SetPassword("an old one");
  reopen();
  ASSERT_TRUE(shows("Tran_LoginLoginServer"));
  fill("Tran_LoginLoginServer/Ipt_Account", "zhao");
  fill("Tran_LoginLoginServer/Ipt_Password", "changshan");
  tap("Tran_LoginLoginServer/Btn_StartGame_LoginServer");
  EXPECT_TRUE(shows("Tran_LoginGameServer"));
  EXPECT_EQ(MemoryHelper::GetPassword(), "changshan");
}

TEST_F(Returning, APlayerCanRetryAfterTheGameServerRefuses) {
  tap("Tran_ServerListWindow/Btn_CloseServerList");
  // Spoils the code from the login, so that the game server refuses the player.
  UserDataManagerServer::SetUserCode(0);
  tap("Tran_LoginGameServer/Btn_StartGame_LoginGame");
  tap("Btn_BeginGame");
  ASSERT_TRUE(shows("Tran_LoginGameServer"));
  // The button must be usable again after the refusal, or the player could not try a second time.
  EXPECT_TRUE(find("Tran_LoginGameServer/Btn_StartGame_LoginGame")->get<ui::Button>()->interactable());
}

}  // namespace
