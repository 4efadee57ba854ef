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
#include "handlers/Info.h"
#include "handlers/Purchase.h"
#include "net/AwaitedRequests.h"
#include "net/Handlers.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "net/ScreenRequests.h"
#include "protocol/EProtocolResult.h"
#include "protocol/core/Base.h"
#include "sdk/IMManager.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"

namespace {

// Stores the account and the password for the next start. Also stores the tokens of the publisher's login. This client never
// reads the stored tokens, but hotfixes and other versions of the client may need them.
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
  MainManager::Reconnet().OnGreeted();
  GameMsgHandler::SendPlayerLoginMsg();
}

bool arriving = false;  // true from the login until the player's data arrives

// Stores the player's data. If this is the first data after a login or a reconnection, also resumes unanswered requests, paid
// purchases, guides and the chat.
void snapshot(const Received<G2C_Info_GetAll>& answer) {
  receiveLord(answer.body.InfoBase, answer.body.InfoMisc);  // the push about a new clan may have been lost
  UserDataManagerServer::SetUserBagData(answer.body.ListItem);
  if (!std::exchange(arriving, false)) return;
  UIDataManager::choices().FirstShowMilitaryAffairsRedDot = true;
  MainManager::Reconnet().OnServerWorks();
  if (!MainManager::Scene().IsBigMap()) GameMsgHandler::SendMsgToSeverByBuildInfo(BuildSystemType::Fief);
  UIDataManager::SendPing();
  GameMsgHandler::ReportPaidPurchases();
  AwaitedRequests::Instance().resume();
  if (!Network::inLoginScene()) ScreenRequests::Instance().refreshSoon();  // the client has missed changes while it was offline
  GuideManager::Instance().OnReconnected();
  SystemGuideManager::Instance().OnReconnected();
  MessageDispatcher::SendMessage(DispatcherName::Net_CameBack);
  MainManager::Im().Login();
}

// Requests the player's data again after a refusal, because neither a login nor a reconnection can continue without the data.
void retryPlayerData() {
  if (MainManager::Reconnet().session() == ReconnetManager::Session::InGame) GameMsgHandler::RequestPlayerData();
}

// --- ending a session ---------------------------------------------------------------------------------------------------

// Shows why the session has ended. The message appears in front of guides, and stays open when the scene changes.
void showLastMessage(const PopUpData& prompt) {
  MainManager::UI().ShowPopUp(prompt, EUIOderType::NetUI, EUIDestroyType::Destroy_Dont);
}

// Returns to the login screen and shows the reason there.
void returnToLogin(std::string why) {
  MainManager::UI().BackLogin();
  showLastMessage({.Text = std::move(why)});
}

// Continues the login if the server has accepted it. On the login screen, Page_LoginNew handles a refusal. If a reconnection is
// refused for a temporary reason, the client tries again. For other reasons, it returns to the login screen and shows the reason.
void loginAnswered(const Received<G2C_Login_PlayerLogin>& answer) {
  using enum EProtocolResult;
  static constexpr EProtocolResult passing[]{服务器异常, 服务器数据库异常, 游戏服务器未开启,
                                             服务器拥挤, 服务器维护中,     服务器数据计算中};
  const auto result = answer.header.Result;
  auto& session = MainManager::Reconnet();
  session.OnLoginAnswered();
  if (answer.header.Success()) GameMsgHandler::OnPlayerLoginSuccess();
  else if (!session.isReconnecting()) return;
  else if (result == 无玩家数据请创建角色 && Network::inLoginScene()) session.OnServerWorks();  // the player creates a lord next
  else if (std::ranges::count(passing, result) > 0) NetWrapper::Disconnect();                   // ReconnetManager tries again
  else returnToLogin(LanguageManager::GetResultTextByKey(result));
}

void replaced(const Received<G2C_Login_Replaced>&) {
  MainManager::Reconnet().isKickOff = true;
  returnToLogin("incident_1223_01");
}

void banned(const Received<G2C_Login_Ban>&) {
  MainManager::Reconnet().OnExitGame();
  showLastMessage({.Text = "Account_Blocked", .OKButtonClick = [] { MainManager::UI().BackLogin(); }, .mCanBack = false});
}

void severWillClose(const Received<G2C_Login_ServerExit>&) {
  MainManager::Reconnet().OnExitGame();
  showLastMessage({.Text = "새로운 리소스 업데이트가 필요합니다. 게임을 재실행하여 업데이트를 진행해주세요",
                   .OKButtonClick = GameHelper::QuitGame,
                   .mCanBack = false});
}

const Handlers handlers{
    on<G2C_Login_Connect>("ReciveGameSeverConnect", connected).push(),
    on<G2C_Login_PlayerLogin>("RecivePlayerLogin", loginAnswered).logsIn(),
    on<G2C_Info_GetAll>("RecivePlayerDataBase", snapshot).recoveredBySender().retryAfter(2, retryPlayerData),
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
