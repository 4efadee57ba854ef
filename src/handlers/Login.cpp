#include "handlers/Login.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "data/LanguageManager.h"
#include "data/MemoryHelper.h"
#include "data/OutsideBuffMgr.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "engine/preferences.h"
#include "engine/protected_store.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Purchase.h"
#include "net/AwaitedRequests.h"
#include "net/Handlers.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Base.h"
#include "protocol/core/Info.h"
#include "sdk/IMManager.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"

namespace {

// What the next start logs in with: account and password. The publisher's values behind them are for scripts and for other
// versions of the client, which find them under these keys.
void keepLogin() {
  const auto& user = UserDataManager::Instance();
  MemoryHelper::SetAccount(UserDataManagerClient::GetUserAccounts());
  MemoryHelper::SetPassword(UserDataManagerClient::GetUserPassword());
  preferences().setText("client_id", user.client_id);
  protectedStore().set("accesstoken", user.client_token);
  protectedStore().set("refreshtoken", user.refresh_token);
  preferences().setText("userId", user.UserId);
  preferences().setText("tokentype", user.token_type);
  preferences().setText("expiresin", user.expires_in);
}

void connected(const Received<G2C_Login_Connect>&) {
  UTLog::Log("游戏服连接成功");
  GameMsgHandler::SendPlayerLoginMsg();
}

bool arriving = false;  // the player has logged in, and waits for what he owns

// Comes after every login, also when a lost connection is back: the player may be anywhere.
void snapshot(const Received<G2C_Info_GetAll>& answer) {
  UserDataManagerServer::SetUserInfoGetAll(answer.body);
  UserDataManagerServer::SetUserBagData(answer.body.ListItem);
  if (!std::exchange(arriving, false)) return;
  UIDataManager::choices().FirstShowMilitaryAffairsRedDot = true;
  MainManager::Reconnet().OnSoundServer();
  if (!MainManager::Scene().IsBigMap()) GameMsgHandler::SendMsgToSeverByBuildInfo(BuildSystemType::Fief);
  UIDataManager::SendPing();
  GameMsgHandler::ReportPaidPurchases();
  AwaitedRequests::Instance().resume();
  GuideManager::Instance().OnReconnected();
  SystemGuideManager::Instance().OnReconnected();
  MessageDispatcher::SendMessage(DispatcherName::Net_CameBack);
  MainManager::Im().Login();
}

// Nothing goes on without it: not the way into the city, nor that back into a running game.
void askOnceMore() {
  if (MainManager::Reconnet().session() == ReconnetManager::Session::InGame) GameMsgHandler::RequestPlayerData();
}

// --- what ends a session ------------------------------------------------------------------------------------------------

// What a server says last lies above guides and the waiting page, and outlives a change of scene, which takes other prompts
// along.
void lastWord(const PopUpData& prompt) { MainManager::UI().ShowPopUp(prompt, EUIOderType::NetUI, EUIDestroyType::Destroy_Dont); }

// To the login screen, where he reads why.
void leadOut(std::string why) {
  MainManager::UI().BackLogin();
  lastWord({.Text = std::move(why)});
}

// Refusals come here, too. At the login screen the player goes on from there; elsewhere he has been away.
void loginAnswered(const Received<G2C_Login_PlayerLogin>& answer) {
  using enum EProtocolResult;
  static constexpr EProtocolResult passing[]{服务器异常, 服务器数据库异常, 游戏服务器未开启,
                                             服务器拥挤, 服务器维护中,     服务器数据计算中};
  const auto result = answer.header.Result;
  auto& session = MainManager::Reconnet();
  session.OnLoginAnswered();
  if (answer.header.Success()) GameMsgHandler::OnPlayerLoginSuccess();
  else if (!session.comesBack()) return;
  else if (result == 无玩家数据请创建角色 && Network::inLoginScene()) session.OnSoundServer();  // he makes his lord
  else if (std::ranges::count(passing, result) > 0) NetWrapper::Disconnect();                   // and another attempt
  else leadOut(LanguageManager::GetResultTextByKey(result));
}

void replaced(const Received<G2C_Login_Replaced>&) {
  MainManager::Reconnet().isKickOff = true;
  leadOut("incident_1223_01");
}

void banned(const Received<G2C_Login_Ban>&) {
  MainManager::Reconnet().OnExitGame();
  lastWord({.Text = "Account_Blocked", .OKButtonClick = [] { MainManager::UI().BackLogin(); }, .mCanBack = false});
}

void severWillClose(const Received<G2C_Login_ServerExit>&) {
  MainManager::Reconnet().OnExitGame();
  lastWord({.Text = "새로운 리소스 업데이트가 필요합니다. 게임을 재실행하여 업데이트를 진행해주세요",
            .OKButtonClick = GameHelper::QuitGame,
            .mCanBack = false});
}

const Handlers handlers{
    on<G2C_Login_Connect>("ReciveGameSeverConnect", connected).push(),
    on<G2C_Login_PlayerLogin>("RecivePlayerLogin", loginAnswered).logsIn(),
    on<G2C_Info_GetAll>("RecivePlayerDataBase", snapshot).recoveredBySender().again(2, askOnceMore),
    on<G2C_Buff_Info>("ReciveBuffInfo", [](const auto& answer) { OutsideBuffMgr::Instance().SeverBuffInfo(answer.body.Info); })
        .reads(),

    on<G2C_Login_ListState>("ReceiveLoginListState",
                            [](const auto& answer) { TVCharacterDataPro::Instance().ListState = answer.body.ListState; })
        .logsIn()
        .announce("UI_G2C_Login_ListState"),
    on<G2C_Login_CheckName>("ReceiveLoginCheckName").logsIn().announce("UI_G2C_Login_CheckName"),
    on<G2C_Login_PlayerCreate>("ReceiveLoginPlayerCreate").logsIn().announce(DispatcherName::UI_Login_PlayerCreate),
    on<G2C_Login_PlayerDelete>("ReceiveDeleteAccount").logsIn().announce("UI_G2C_DeleteAccount"),

    on<G2C_Login_Replaced>("ReciveReplacedData", replaced).push(),
    on<G2C_Login_Ban>("ReciveBan", banned).push(),
    on<G2C_Login_ServerExit>("ReceiveSeverWillClose", severWillClose).push(),
    on<All_Base_Result>("ReciveAllBaseResult").push(),
};

}  // namespace

void GameMsgHandler::SendPlayerLoginMsg() {
  send(C2G_Login_PlayerLogin{.Uuid = UserDataManagerClient::GetUserUUID(), .Code = UserDataManagerClient::GetUserCode()},
       {.Pin = UserDataManagerClient::GetPin()});
}

void GameMsgHandler::OnPlayerLoginSuccess() {
  UTLog::Log("玩家登录成功");
  MainManager::Reconnet().OnEnterGame();
  keepLogin();
  arriving = true;
  RequestPlayerData();
}

void GameMsgHandler::RequestPlayerData() {
  send(C2G_Info_GetAll{});
  SendBuffInfo();
}
