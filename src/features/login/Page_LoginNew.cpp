#include "features/login/Page_LoginNew.h"

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerServer.h"
#include "data/login_state.h"
#include "engine/device.h"
#include "engine/script/hook.h"
#include "handlers/LoginMsgHanler.h"
#include "features/login/MemoryHelper.h"
#include "data/TVCharacterDataPro.h"
#include "net/Network.h"
#include "sdk/AttributionSDK.h"
#include "sdk/SDKManager.h"
#include "ui/UIManager.h"

static const Screen<Page_LoginNew> screen;

using LanguageManager::GetTextByKey;

namespace {

constexpr double animationLength = 5;  // of the general, on the way to the making of a lord

struct LoginServer {
  Netconnect net;
  const char* address;  // its name in content/build.json
  const char* port;
};
constexpr LoginServer loginServers[]{
    {Netconnect::NeiWang, "LoginServer_NeiWang", "12100"},
    {Netconnect::WaiWang_Test, "LoginServer_WaiWang_Test", "12101"},
    {Netconnect::Korea_Test, "LoginServer_Korea_Test", "12101"},
    {Netconnect::Korea_CBT, "LoginServer_Korea_CBT", "12000"},
};

std::string describe(KestoErrorType type, int code, const std::string& message) {
  return fmt::format("KestoSDK error  errorType = {}  errorCode = {}  errorMessage = {} and click try again", nameOf(type), code, message);
}

void registered(const char* guest, const char* other, const char* otherLogin) {
  MainManager::Attribution().TrackRichEvent("af_complete_registration", {{"guest_login", guest}, {other, otherLogin}});
}

}  // namespace

bool Page_LoginNew::isPlatformBuild() { return AppMain::Instance().SDKType == ESDKType::Korea; }

void Page_LoginNew::OnLoadedUIObj() {
  const auto& app = AppMain::Instance();
  KestoSDK::Instance().InitSDK(app.PayType == EKoreaPayType::OneStore ? StoreType::OneStore : StoreType::Google);
  KestoSDK::Instance().SetProductionMode();
  InitLoginServerIpAndPort();
  Txt_Versions->setText(GetTextByKey("Login_0311_05") + app.AppVerson);
  notBuilt("MusicManager.PlayBackground");
  Tran_ui_r.setActive(isPlatformBuild());
  MessageDispatcher::SendMessage("UI_ShowTheLoginRole");

  listen(DispatcherName::UI_ReceiveLOGIN_CONNECT_Event, [this](const Payload&) { ReceiveLoginServerConnectSuccessMsg(); });
  listen(DispatcherName::UI_ReceiveLOGIN_USERLOGIN_Event, [this](const Payload& data) {
    if (const auto* answer = data.get<L2C_Login_UserLogin>()) ReceiveLoginSuccessMsg(*answer);
  });
  listen("UI_L2C_Login_SDKLogin", [this](const Payload& data) { ReceiveSDKLoginMsg(data.get<L2C_Login_SdkLogin>()); });
  listen(DispatcherName::Notice_System_Event, [this](const Payload& data) {
    if (const auto* notice = data.get<L2C_Login_NoticeSystem>()) Notice_System(*notice);
  });
  listen("UI_NeedG2C_Login_PlayerCreate", [this](const Payload&) { ReceiveNeedCreatePlayerMsg(); });
  listen(DispatcherName::ServerFailEvent, [this](const Payload& data) {
    if (const auto* result = data.get<EProtocolResult>()) ReceiveLoginFailedMsg(*result);
  });

  constexpr char loginSound[] = "logininterface_ui_loginbutton";
  setOnClick([this] { BeginLogin(); }, Btn_BeginGame);
  setOnClick([this] { OnSwitchAccountBtnClick(); }, Btn_ChooseRegional);
  setOnClick([this] { OnStartGameBtnCLick_GameServer(); }, Btn_StartGame_LoginGame, loginSound);
  setOnClick([this] { OnStartGameBtnClick_LoginServer(); }, Btn_StartGame_LoginServer, loginSound);
  setOnClick([this] { Tran_ServerListWindow->LoadServerWindowInfo(); }, Btn_ChangeServer);
  setOnClick([this] { ShowSystemNotice(); }, Btn_announcement);
  setOnClick([this] { DoPassportLogin(LoginPassportMode::Passport); }, Btn_StartGame_LonginGame_Ko, loginSound);
  setOnClick([this] { OnLogin_Guest(); }, Btn_VisitorsLogin, loginSound);
  Tran_Protocol->accepted = [this] { show(&Btn_BeginGame); };
  Tran_ServerListWindow->chosen = [this](const CLS_ServerInfo& server) { Txt_RegionalName->setText(GetTextByKey(server.ServerName)); };

  show(nullptr);
  if (MemoryHelper::GetValue<int>(MemoryHelper::KEY_FIRST_GAME) == 1) return ConnectLoginServer();
  KestoSDK::Instance().GetTermData(
      [this, page = Ref(this)](const std::string& privacy, const std::string& policy) {
        if (!page) return;
        Tran_Protocol->SetPtotocol(privacy, policy);
        ConnectLoginServer();
      },
      [this, page = Ref(this)](KestoErrorType type, int code, const std::string& message) {
        UTLog::Log("GetTermData: {} {} {}", nameOf(type), code, message);
        if (page) ConnectLoginServer();
      });
}

void Page_LoginNew::show(const ControlBase* panel) {
  for (const ControlBase* each : std::initializer_list<const ControlBase*>{&Btn_BeginGame, &Tran_Protocol, &Tran_LoginLoginServerKo,
                                                                           &Tran_LoginLoginServer, &Tran_LoginGameServer})
    each->setActive(each == panel);
  if (panel == &Tran_LoginGameServer) Btn_StartGame_LoginGame->setInteractable(true);  // also after an attempt that failed
}

// --- the login server ---------------------------------------------------------------------------------------------------

void Page_LoginNew::InitLoginServerIpAndPort() {
  const auto& app = AppMain::Instance();
  if (app.DefaultNet == Netconnect::CDN) {
    _loginServerIp = app.mCDN_IP;
    _loginServerPort = app.mCDN_Port;
  }
  for (const auto& server : loginServers) {
    if (server.net != app.DefaultNet) continue;
    _loginServerIp = device().call(server.address).value_or("");
    _loginServerPort = server.port;
  }
}

void Page_LoginNew::ConnectLoginServer() {
  HOTFIX(this);
  MainManager::Net().ConnectLoginServer(_loginServerIp, _loginServerPort, {});
}

void Page_LoginNew::ReceiveLoginServerConnectSuccessMsg() {
  HOTFIX(this);
  const bool termsAccepted = MemoryHelper::GetValue<int>(MemoryHelper::KEY_FIRST_GAME) == 1;
  show(termsAccepted ? static_cast<const ControlBase*>(&Btn_BeginGame) : &Tran_Protocol);
}

void Page_LoginNew::BeginLogin() {
  HOTFIX(this);
  show(nullptr);
  if (!isPlatformBuild()) return PCLogin();
  if (std::exchange(UIDataManager::mIsIgnoreAutoLogin, false)) return showPlatforms();
  if (MemoryHelper::GetLoginTypet() != ELoginType::Apple) return KestoLogin();
  const auto apple = MemoryHelper::GetAppleUidAndToken();
  LoginAppleCallBack(apple[0], apple[1]);
}

void Page_LoginNew::ReceiveLoginFailedMsg(EProtocolResult result) {
  HOTFIX(this, result);
  UTLog::Warn("login failed: {}", int(result));
  using enum EProtocolResult;
  if (result == 平台账号不存在 || result == 账号不存在 || result == 验证错误请重新登陆) MainManager::Net().ReToLogin();
}

// --- by account ---------------------------------------------------------------------------------------------------------

void Page_LoginNew::PCLogin() {
  HOTFIX(this);
  const auto account = MemoryHelper::GetAccount();
  if (account.empty()) show(&Tran_LoginLoginServer);
  else LoginLoginServer(account, MemoryHelper::GetPassword());
}

void Page_LoginNew::OnStartGameBtnClick_LoginServer() {
  HOTFIX(this);
  if (Ipt_Account->text().empty()) return MainManager::UI().setHurryPrompt("请输入帐号");
  typed = true;
  LoginLoginServer(Ipt_Account->text(), Ipt_Password->text());
}

void Page_LoginNew::LoginLoginServer(const std::string& account, const std::string& password) {
  TVCharacterDataPro::Instance().LoginServerIp = _loginServerIp;
  TVCharacterDataPro::Instance().LoginServerPort = _loginServerPort;
  UserDataManagerServer::SetUserAccounts(account);
  UserDataManagerServer::SetUserPassword(password);
  MemoryHelper::SetAccount(account);
  MemoryHelper::SetPassword(password);
  LoginMsgHanler::sendUserLogin(account, password);
}

void Page_LoginNew::ReceiveLoginSuccessMsg(const L2C_Login_UserLogin& answer) {
  HOTFIX(this);
  Tran_ServerListWindow->LoadServerListData(answer.DictServer);
  show(&Tran_LoginGameServer);
  if (std::exchange(typed, false)) Tran_ServerListWindow->LoadServerWindowInfo();
}

// --- by the platform ----------------------------------------------------------------------------------------------------

void Page_LoginNew::showPlatforms() { show(&Tran_LoginLoginServerKo); }

void Page_LoginNew::KestoLogin() {
  HOTFIX(this);
  KestoSDK::Instance().TryToPassportAutoLogin(
      [this, page = Ref(this)](bool isGuest, const std::string& id, const std::string& token) {
        if (!page) return;
        mIsAtuoLogin = true;
        KestoGameLogin(isGuest, id, token);
      },
      [this, page = Ref(this)] {
        if (page) showPlatforms();
      },
      [this, page = Ref(this)](KestoErrorType type, int code, const std::string& message) {
        if (page) MainManager::UI().ShowPopUp(describe(type, code, message), ePopUpType::TypeOK, [this] { KestoLogin(); });
      });
}

void Page_LoginNew::OnLogin_Guest() {
  HOTFIX(this);
  MainManager::UI().ShowPopUpShop({.Text = "Function_NewAgree_19",
                                   .TextTitle = "Function_NewAgree_18",
                                   .PopType = ePopUpType::TypeCancelOK,
                                   .OKButtonClick = [this] { DoPassportLogin(LoginPassportMode::Guest); }});
}

void Page_LoginNew::DoPassportLogin(LoginPassportMode mode) {
  KestoSDK::Instance().LoginToPassport(
      mode,
      [this, page = Ref(this)](bool isGuest, const std::string& id, const std::string& token) {
        if (!page) return;
        mIsAtuoLogin = false;
        KestoGameLogin(isGuest, id, token);
        const bool oneStore = AppMain::Instance().PayType == EKoreaPayType::OneStore;
        registered(isGuest ? "yes" : "no", oneStore ? "OneStore_login" : "google_login", isGuest ? "no" : "yes");
      },
      [this, mode, page = Ref(this)](KestoErrorType type, int code, const std::string& message) {
        if (!page || type == KestoErrorType::PassportUserCancel) return;
        MainManager::UI().ShowPopUp(describe(type, code, message), ePopUpType::TypeOK, [this, mode] { DoPassportLogin(mode); });
      });
}

void Page_LoginNew::KestoGameLogin(bool isGuest, const std::string& id, const std::string& token) {
  UIDataManager::mIsGuest = isGuest;
  LoginMsgHanler::SendSDKLoginMsg(EPlatform::Passport, {id, token, KestoSDK::Instance().GetUID()});
}

void Page_LoginNew::LoginAppleCallBack(const std::string& uid, const std::string& idToken) {
  UIDataManager::mIsGuest = false;
  UIDataManager::mIsAppleLogin = true;
  LoginMsgHanler::SendSDKLoginMsg(EPlatform::Apple, {uid, idToken});
}

void Page_LoginNew::ReceiveSDKLoginMsg(const L2C_Login_SdkLogin* answer) {
  HOTFIX(this);
  if (!answer) return showPlatforms();
  Tran_ServerListWindow->LoadServerListData(answer->DictServer);
  show(&Tran_LoginGameServer);
  if (!mIsAtuoLogin) Tran_ServerListWindow->LoadServerWindowInfo();
}

// --- into the game ------------------------------------------------------------------------------------------------------

void Page_LoginNew::OnStartGameBtnCLick_GameServer() {
  HOTFIX(this);
  if (!Btn_StartGame_LoginGame->interactable()) return;
  const auto server = Tran_ServerListWindow->GetLoginServer();
  if (!server) return MainManager::UI().setHurryPrompt("Ins_20190829_027");
  if (server->ServerState == EServerState::关闭) return MainManager::UI().setHurryPrompt("Ins_20190829_028");
  Btn_StartGame_LoginGame->setInteractable(false);
  auto& data = TVCharacterDataPro::Instance();
  data.GameServerIp = server->ServerIp;
  data.GameServerPort = server->ServerPort;
  data.GameServerConfigId = server->ConfigId;
  MemoryHelper::SetLastLoginServerConfigId(server->ConfigId);
  MainManager::Net().ConnectGameServer();
  MainManager::Attribution().TrackRichEvent("Start_button_Click", {{"Start_button_Click", "1"}});
}

void Page_LoginNew::ReceiveNeedCreatePlayerMsg() {
  HOTFIX(this);
  MemoryHelper::DeleteLoginedServer(TVCharacterDataPro::Instance().GameServerConfigId);
  if (!MainManager::Scene().IsLogin()) return;
  MessageDispatcher::SendMessage("UI_StartAnimation");
  MessageDispatcher::SendMessage("UI_PlayTheLoginAnimation");
  Util::DelayCall(animationLength, [] {
    MessageDispatcher::SendMessage("UI_HideTheLoginRole");
    MainManager::UI().OpenUI("Page_character", EUIOderType::StackUI);
  });
}

// --- beside the login ---------------------------------------------------------------------------------------------------

void Page_LoginNew::OnSwitchAccountBtnClick() {
  HOTFIX(this);
  SDKManager::Instance().Logout([this, page = Ref(this)] {
    MemoryHelper::DeleteAll();
    if (!page) return;
    if (isPlatformBuild()) showPlatforms();
    else PCLogin();
  });
}

void Page_LoginNew::ShowSystemNotice() {
  HOTFIX(this);
  if (!std::exchange(TVCharacterDataPro::Instance().HavePopupSystemNotice, true)) LoginMsgHanler::GetNotice_System();
}

void Page_LoginNew::Notice_System(const L2C_Login_NoticeSystem& notice) {
  UserDataManagerServer::SetNotice(notice.Text);
  MainManager::UI().OpenUI("Page_Notice", EUIOderType::SupUI);
}
