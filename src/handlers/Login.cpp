#include "handlers/Login.h"

#include "app/GameSceneManager.h"
#include "app/UTLog.h"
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
#include "handlers/BuildingPlayer.h"
#include "handlers/Purchase.h"
#include "net/Handlers.h"
#include "net/ReconnetManager.h"
#include "protocol/core/Base.h"
#include "protocol/core/Info.h"
#include "sdk/IMManager.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"

namespace {

// What the next start logs in with.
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

// Comes after every login, also when a lost connection is back: the player may be anywhere.
void snapshot(const Received<G2C_Info_GetAll>& answer) {
  UserDataManagerServer::SetUserInfoGetAll(answer.body);
  UserDataManagerServer::SetUserBagData(answer.body.ListItem);
  UIDataManager::FirstShowMilitaryAffairsRedDot = true;
  const auto& scene = MainManager::Scene();
  if (!scene.IsBigMap()) GameMsgHandler::SendMsgToSeverByBuildInfo(BuildSystemType::Fief);
  UIDataManager::SendPing();
  GameMsgHandler::ReportPaidPurchases();
  if (scene.IsCity() || scene.IsBigMap()) GuideManager::Instance().CheckGuide();
  MainManager::Im().Login();
}

// --- what ends a session ------------------------------------------------------------------------------------------------

void replaced(const Received<G2C_Login_Replaced>&) {
  auto& ui = MainManager::UI();
  ui.BackLogin();
  ui.OpenDontDestroyUI("Page_popUp", EUIOderType::TopUI);  // the change of scene takes other prompts along
  ui.refreshUI("Page_popUp", PopUpData{.Text = "incident_1223_01"});
  MainManager::Reconnet().isKickOff = true;
}

void banned(const Received<G2C_Login_Ban>&) {
  MainManager::UI().ShowPopUp({.Text = "Account_Blocked", .OKButtonClick = [] { MainManager::UI().BackLogin(); }});
}

void severWillClose(const Received<G2C_Login_ServerExit>&) {
  MainManager::UI().ShowPopUp({.Text = "새로운 리소스 업데이트가 필요합니다. 게임을 재실행하여 업데이트를 진행해주세요",
                               .OKButtonClick = GameHelper::QuitGame,
                               .mCanBack = false});
}

const Handlers handlers{
    on<G2C_Login_Connect>("ReciveGameSeverConnect", connected).push(),
    on<G2C_Login_PlayerLogin>("RecivePlayerLogin", [](const auto&) { GameMsgHandler::OnPlayerLoginSuccess(); }),
    on<G2C_Info_GetAll>("RecivePlayerDataBase", snapshot),
    on<G2C_Buff_Info>("ReciveBuffInfo", [](const auto& answer) { OutsideBuffMgr::Instance().SeverBuffInfo(answer.body.Info); }),

    on<G2C_Login_ListState>("ReceiveLoginListState",
                            [](const auto& answer) { TVCharacterDataPro::Instance().ListState = answer.body.ListState; })
        .announce(DispatcherName::UI_G2C_Login_ListState),
    on<G2C_Login_CheckName>("ReceiveLoginCheckName").announce(DispatcherName::UI_G2C_Login_CheckName),
    on<G2C_Login_PlayerCreate>("ReceiveLoginPlayerCreate").announce(DispatcherName::UI_Login_PlayerCreate),
    on<G2C_Login_PlayerDelete>("ReceiveDeleteAccount").announce(DispatcherName::UI_G2C_DeleteAccount),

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
  keepLogin();
  RequestPlayerData();
}

void GameMsgHandler::RequestPlayerData() {
  send(C2G_Info_GetAll{});
  SendBuffInfo();
}
