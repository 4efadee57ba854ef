/*
 * Takes the player from the connection with the login server to the connection with a game server.
 * OnLoadedUIObj registers listeners and buttons; after that, answers and taps choose the next
 * panel through show(). A platform build logs in through KestoSDK or with stored Apple data,
 * another build with account and password, and both ways end at Tran_LoginGameServer with a loaded
 * list of servers. The start button there puts the server's address into TVCharacterDataPro and
 * connects. If the player has no lord yet, an animation leads on to Page_character.
 */
#include "features/login/Page_LoginNew.h"

#include <algorithm>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/MemoryHelper.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/login_state.h"
#include "engine/device.h"
#include "engine/utf8.h"
#include "features/login/guest_account.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/LoginMsgHanler.h"
#include "net/Network.h"
#include "net/Refused.h"
#include "protocol/EProtocolResult.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "sdk/AttributionSDK.h"
#include "sdk/SDKManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"
#include "ui/on_enter.h"

static const Screen<Page_LoginNew> screen;

using LanguageManager::GetTextByKey;

namespace {

// Seconds. Length of the animation that a new player sees before he creates a lord.
constexpr double animationLength = 5;

struct LoginServer {
  Netconnect net;
  const char* address;  // key of the server's address in content/build.json
  const char* port;
};
// CDN has no row, because its address and port come from AppMain. A network that is neither CDN
// nor listed here leaves both strings of the page empty.
constexpr LoginServer loginServers[]{
    {Netconnect::NeiWang, "LoginServer_NeiWang", "12100"},
    {Netconnect::WaiWang_Test, "LoginServer_WaiWang_Test", "12101"},
    {Netconnect::Korea_Test, "LoginServer_Korea_Test", "12101"},
    {Netconnect::Korea_CBT, "LoginServer_Korea_CBT", "12000"},
};

}  // namespace

// The SDK and the popups may answer after the page has been closed, and the callbacks capture a
// plain `this`. So the wrapper tests its Ref to the page at each call, before it touches the
// callback. It passes on any number of arguments, so it fits callbacks without parameters as well
// as the error handlers with three.
template <class Callback>
auto Page_LoginNew::whileOpen(Callback callback) {
  return [callback, page = Ref(this)](const auto&... answer) {
    if (page) callback(answer...);
  };
}

bool Page_LoginNew::isPlatformBuild() { return AppMain::Instance().SDKType == ESDKType::Korea; }

// The order counts: the server's address is set and the listeners are registered before the
// connection starts at the end, so that no answer arrives without a listener.
void Page_LoginNew::OnLoadedUIObj() {
  const auto& app = AppMain::Instance();
  // Matters only on devices other than iOS: PayType OneStore selects that store, any other value
  // selects Google.
  const auto onAndroid = app.PayType == EKoreaPayType::OneStore ? StoreType::OneStore : StoreType::Google;
  KestoSDK::Instance().InitSDK(device().platform() == Device::Platform::Ios ? StoreType::Apple : onAndroid);
  KestoSDK::Instance().SetProductionMode();
  InitLoginServerIpAndPort();
  Txt_Versions.show(GetTextByKey("Login_0311_05") + app.AppVerson);
  MainManager::Music().PlayBacksound(LoginSound::logininterface_bgm_login);
  delay(1, [] { MainManager::Music().Play(LoginSound::logininterface_ui_login); });
  Tran_ui_r.setActive(isPlatformBuild());
  MessageDispatcher::SendMessage(DispatcherName::UI_ShowTheLoginRole);

  listen<L2C_Login_Connect>([this] { ReceiveLoginServerConnectSuccessMsg(); });
  listen([this](const L2C_Login_UserLogin& answer) { ReceiveLoginSuccessMsg(answer); });
  listen(DispatcherName::UI_L2C_Login_SDKLogin,
         [this](const Payload& data) { ReceiveSDKLoginMsg(data.get<L2C_Login_SdkLogin>()); });
  listen([this](const L2C_Login_NoticeSystem& notice) { Notice_System(notice); });
  listen(DispatcherName::UI_NeedG2C_Login_PlayerCreate, [this] { ReceiveNeedCreatePlayerMsg(); });
  // Refusals of other requests, such as the check of a lord's name, are not handled by this page.
  listen([this](const Refused& refused) {
    if (refused.of<L2C_Login_Connect, L2C_Login_UserLogin, L2C_Login_SdkLogin, G2C_Login_PlayerLogin>())
      ReceiveLoginFailedMsg(refused);
  });

  constexpr auto loginSound = LoginSound::logininterface_ui_login;
  setOnClick([this] { BeginLogin(); }, Btn_BeginGame);
  setOnClick([this] { OnSwitchAccountBtnClick(); }, Btn_ChooseRegional);
  setOnClick([this] { OnStartGameBtnCLick_GameServer(); }, Btn_StartGame_LoginGame, loginSound);
  setOnClick([this] { OnStartGameBtnClick_LoginServer(); }, Btn_StartGame_LoginServer, loginSound);
  onEnter(*this, Ipt_Account, [this] { Ipt_Password->focus(); });
  onEnter(*this, Ipt_Password, [this] { OnStartGameBtnClick_LoginServer(); });
  setOnClick([this] { Tran_ServerListWindow->LoadServerWindowInfo(); }, Btn_ChangeServer);
  setOnClick([this] { ShowSystemNotice(); }, Btn_announcement);
  // Logging in with another account would end a guest's login, so this button asks the same
  // question as the switch of accounts.
  setOnClick([this] { leaveAccountOfGuest([this] { DoPassportLogin(LoginPassportMode::Passport); }); },
             Btn_StartGame_LonginGame_Ko, loginSound);
  setOnClick([this] { OnLogin_Guest(); }, Btn_VisitorsLogin, loginSound);
  Tran_Protocol->accepted = [this] { show(&Btn_BeginGame); };
  Tran_ServerListWindow->chosen = [this](const CLS_ServerInfo& server) { Txt_RegionalName.say(server.ServerName); };

  // No panel is visible until the login server has answered; ReceiveLoginServerConnectSuccessMsg
  // then chooses the first one.
  show(nullptr);
  // When the automatic login is to be skipped, the page starts without assuming a lord, so
  // leaveAccountOfGuest doesn't ask. ReceiveSDKLoginMsg replaces the value with what the list of
  // servers says.
  mayHaveLord = !UIDataManager::mIsIgnoreAutoLogin;
  // With the value 1 the terms panel isn't shown later, so its texts needn't be fetched. Otherwise
  // the connection waits for them, because its success opens that panel. A failed fetch connects
  // too, so that it can't block the login.
  if (MemoryHelper::GetValue<int>(MemoryHelper::KEY_FIRST_GAME) == 1) return ConnectLoginServer();
  KestoSDK::Instance().GetTermData(whileOpen([this](const std::string& privacy, const std::string& policy) {
                                     Tran_Protocol->SetPtotocol(privacy, policy);
                                     ConnectLoginServer();
                                   }),
                                   whileOpen([this](KestoErrorType type, int code, const std::string& message) {
                                     UTLog::Log("GetTermData: {} {} {}", nameOf(type), code, message);
                                     ConnectLoginServer();
                                   }));
}

// The panels exclude each other: each one is active only if its address equals `panel`, so null
// hides them all. ReceiveLoginFailedMsg and OnSwitchAccountBtnClick read `shown` to learn whether
// the player has a panel to go on with.
void Page_LoginNew::show(const ControlBase* panel) {
  shown = panel;
  for (const ControlBase* each : std::initializer_list<const ControlBase*>{
           &Btn_BeginGame, &Tran_Protocol, &Tran_LoginLoginServerKo, &Tran_LoginLoginServer, &Tran_LoginGameServer})
    each->setActive(each == panel);
  // Every change of panel enables the buttons again. A caller that wants them disabled must do
  // that after show().
  setButtonsEnabled(true);
  if (panel == &Tran_LoginLoginServer && !device().hasScreenKeyboard()) Ipt_Account->focus();
}

void Page_LoginNew::setButtonsEnabled(bool enabled) {
  for (const auto* button : {&Btn_StartGame_LoginGame, &Btn_ChangeServer, &Btn_ChooseRegional, &Btn_announcement})
    UIDataManager::setButtonEnable(**button, enabled);
}

// --- login server -------------------------------------------------------------------------------------------------------

void Page_LoginNew::InitLoginServerIpAndPort() {
  const auto& app = AppMain::Instance();
  // The loop below has no row for CDN, so it doesn't overwrite these two values.
  if (app.DefaultNet == Netconnect::CDN) {
    _loginServerIp = app.mCDN_IP;
    _loginServerPort = app.mCDN_Port;
  }
  for (const auto& server : loginServers) {
    if (server.net != app.DefaultNet) continue;
    // The address is looked up by its key, while the port is used as it stands: WaiWang_Test gets
    // the address for "LoginServer_WaiWang_Test" and port 12101.
    _loginServerIp = device().call(server.address);
    _loginServerPort = server.port;
  }
}

void Page_LoginNew::ConnectLoginServer() { MainManager::Net().ConnectLoginServer(_loginServerIp, _loginServerPort, {}); }

void Page_LoginNew::ReceiveLoginServerConnectSuccessMsg() {
  if (MemoryHelper::GetValue<int>(MemoryHelper::KEY_FIRST_GAME) == 1) return show(&Btn_BeginGame);
  KestoSDK::Instance().abandonLogin();  // the player must accept the terms first
  show(&Tran_Protocol);
}

// Tries the ways to log in from the most specific condition to the general one; KestoLogin is what
// remains for a platform build without a stored Apple login.
void Page_LoginNew::BeginLogin() {
  // Removes the start button, so that a second tap can't send a second login. If the login is
  // refused, the empty `shown` makes an account build open its account panel.
  show(nullptr);
  if (!isPlatformBuild()) return PCLogin();
  // Reading the flag also clears it, so the automatic login is skipped once and the next start
  // tries it again.
  if (std::exchange(UIDataManager::mIsIgnoreAutoLogin, false)) return showPlatforms();
  if (MemoryHelper::GetLoginTypet() != ELoginType::Apple) return KestoLogin();
  const auto apple = MemoryHelper::GetAppleUidAndToken();
  LoginAppleCallBack(apple[0], apple[1]);
}

// Lets the player try again after a failed login. A prompt has already told him the reason.
void Page_LoginNew::ReceiveLoginFailedMsg(const Refused& refused) {
  const auto result = refused.result;
  UTLog::Warn("login failed: {}", int(result));
  using enum EProtocolResult;
  const bool byGameServer = refused.of<G2C_Login_PlayerLogin>();
  // This result asks for a new lord and is no failure; ReceiveNeedCreatePlayerMsg deals with the
  // creation.
  if (result == 无玩家数据请创建角色) return;
  if (result == 账号不存在) MemoryHelper::DeleteKey(MemoryHelper::KEY_ACCOUNT);
  // These results, and any refusal by the game server, restart the whole login. After other
  // results an account build opens the account panel, but only if none is open, so a panel in use
  // stays as it is.
  if (result == 平台账号不存在 || result == 账号不存在 || result == 验证错误请重新登陆 || byGameServer)
    MainManager::Net().ReToLogin();
  else if (!shown && !isPlatformBuild()) show(&Tran_LoginLoginServer);
}

// --- login by account ---------------------------------------------------------------------------------------------------

void Page_LoginNew::PCLogin() {
  // A stored account logs in without a panel. hasTypedAccount stays false on this way, so the list
  // of servers doesn't open by itself afterwards.
  const auto account = MemoryHelper::GetAccount();
  if (account.empty()) show(&Tran_LoginLoginServer);
  else LoginLoginServer(account, MemoryHelper::GetPassword());
}

void Page_LoginNew::OnStartGameBtnClick_LoginServer() {
  // Only the account is checked here; an empty password is sent and left to the server.
  if (utf8::isBlank(Ipt_Account->text())) return prompt("请输入帐号");
  // Kept until the answer arrives, because only then is it known that the typed account works and
  // may be stored.
  hasTypedAccount = true;
  LoginLoginServer(Ipt_Account->text(), Ipt_Password->text());
}

// Shared by the stored and the typed account. Both values go into the user data before the
// request, because ReceiveLoginSuccessMsg takes them from there and not from the input fields.
void Page_LoginNew::LoginLoginServer(const std::string& account, const std::string& password) {
  TVCharacterDataPro::Instance().LoginServerIp = _loginServerIp;
  TVCharacterDataPro::Instance().LoginServerPort = _loginServerPort;
  UserDataManagerServer::SetUserAccounts(account);
  UserDataManagerServer::SetUserPassword(password);
  LoginMsgHanler::sendUserLogin(account, password);
}

void Page_LoginNew::ReceiveLoginSuccessMsg(const L2C_Login_UserLogin& answer) {
  // Must come before LoadServerWindowInfo(), which builds its rows from the groups made here.
  Tran_ServerListWindow->LoadServerListData(answer.DictServer);
  show(&Tran_LoginGameServer);
  // A stored account ends here: it needs no saving, and the proposed server is already set. The
  // exchange resets the flag for the next login.
  if (!std::exchange(hasTypedAccount, false)) return;
  MemoryHelper::SetAccount(UserDataManagerClient::GetUserAccounts());
  MemoryHelper::SetPassword(UserDataManagerClient::GetUserPassword());
  Tran_ServerListWindow->LoadServerWindowInfo();
}

// --- login by platform --------------------------------------------------------------------------------------------------

void Page_LoginNew::showPlatforms() { show(&Tran_LoginLoginServerKo); }

void Page_LoginNew::KestoLogin() {
  // The three callbacks stand for a successful login, for no automatic login, where the player
  // chooses a platform himself, and for an error, where he may try again.
  KestoSDK::Instance().TryToPassportAutoLogin(whileOpen([this](bool isGuest, const std::string& id, const std::string& token) {
                                                mIsAtuoLogin = true;
                                                KestoGameLogin(isGuest, id, token);
                                              }),
                                              whileOpen([this] { showPlatforms(); }), offerRetry([this] { KestoLogin(); }));
}

void Page_LoginNew::OnLogin_Guest() {
  // The guest login starts only after OK. Cancel has no handler here, so the panel with the
  // platforms stays.
  MainManager::UI().ShowPopUpShop({.Text = "Function_NewAgree_19",
                                   .TextTitle = "Function_NewAgree_18",
                                   .PopType = ePopUpType::TypeCancelOK,
                                   .OKButtonClick = whileOpen([this] { DoPassportLogin(LoginPassportMode::Guest); })});
}

void Page_LoginNew::DoPassportLogin(LoginPassportMode mode) {
  KestoSDK::Instance().LoginToPassport(
      mode, whileOpen([this](bool isGuest, const std::string& id, const std::string& token) {
        mIsAtuoLogin = false;
        KestoGameLogin(isGuest, id, token);
        // The event names the store and says whether it was used: a guest in a OneStore build
        // sends guest_login "yes" and OneStore_login "no", a player with a Google account sends
        // "no" and google_login "yes".
        const auto store = AppMain::Instance().PayType == EKoreaPayType::OneStore ? "OneStore_login" : "google_login";
        MainManager::Attribution().TrackRichEvent("af_complete_registration",
                                                  {{"guest_login", isGuest ? "yes" : "no"}, {store, isGuest ? "no" : "yes"}});
      }),
      offerRetry([this, mode] { DoPassportLogin(mode); }));
}

// Makes the error handler for both platform logins; `retry` repeats the one that failed and is
// copied, because the handler runs after this method has returned. A cancelled dialog leads back
// to the platforms without a message. For a deleted guest account, the logout comes first and
// `retry` follows; a failed logout gets a handler of the same kind.
KestoSDK::OnFail Page_LoginNew::offerRetry(std::function<void()> retry) {
  return whileOpen([this, retry](KestoErrorType type, int code, const std::string& message) {
    if (type == KestoErrorType::PassportUserCancel) return showPlatforms();
    // A guest can't restore his deleted account, so he begins with a new one.
    if (type == KestoErrorType::UnregisteringUser && isGuestAccount())
      return KestoSDK::Instance().PassportLogOut(whileOpen(retry), offerRetry(retry));
    // Also reached when the deleted account isn't a guest's. OK repeats the login, Cancel returns
    // to the platforms.
    MainManager::UI().ShowPopUp(
        fmt::format("KestoSDK error  errorType = {}  errorCode = {}  errorMessage = {} and click try again", nameOf(type), code,
                    message),
        ePopUpType::TypeCancelOK, whileOpen(retry), whileOpen([this] { showPlatforms(); }));
  });
}

void Page_LoginNew::KestoGameLogin(bool isGuest, const std::string& id, const std::string& token) {
  UIDataManager::mIsGuest = isGuest;
  UIDataManager::mIsAppleLogin = false;
  LoginMsgHanler::SendSDKLoginMsg(EPlatform::Passport, {id, token, KestoSDK::Instance().GetUID()});
}

void Page_LoginNew::LoginAppleCallBack(const std::string& uid, const std::string& idToken) {
  // Both flags are written on each platform login, because an earlier login as a guest may have
  // left the other values.
  UIDataManager::mIsGuest = false;
  UIDataManager::mIsAppleLogin = true;
  LoginMsgHanler::SendSDKLoginMsg(EPlatform::Apple, {uid, idToken});
}

void Page_LoginNew::ReceiveSDKLoginMsg(const L2C_Login_SdkLogin* answer) {
  // Null stands for a login without a usable answer, so the player chooses a platform again.
  if (!answer) return showPlatforms();
  // One named lord on any server is enough, and an empty list gives false. leaveAccountOfGuest
  // uses the result to decide whether a guest has something to lose.
  mayHaveLord = std::ranges::any_of(answer->DictServer, [](const auto& each) { return !each.second.PlayerName.empty(); });
  Tran_ServerListWindow->LoadServerListData(answer->DictServer);
  show(&Tran_LoginGameServer);
  // After an automatic login the proposed server is kept and the window stays closed; after a
  // dialog the player sees the list at once.
  if (!mIsAtuoLogin) Tran_ServerListWindow->LoadServerWindowInfo();
}

// --- entering the game --------------------------------------------------------------------------------------------------

void Page_LoginNew::OnStartGameBtnCLick_GameServer() {
  // Empty only if the player has picked no server, the one he entered last isn't in the list, and
  // none is recommended.
  const auto server = Tran_ServerListWindow->GetLoginServer();
  if (!server) return prompt("Ins_20190829_027");
  // The state is the one from the list received at login, not a fresh query.
  if (server->ServerState == EServerState::关闭) return prompt("Ins_20190829_028");
  // Prevents a second start and a change of server or account while the connection is made; the
  // next show() enables the buttons again.
  setButtonsEnabled(false);
  KestoSDK::Instance().abandonLogin();  // payments must belong to the account that enters the game
  auto& data = TVCharacterDataPro::Instance();
  // ConnectGameServer() gets no arguments, so the chosen server must be stored here first.
  data.GameServerIp = server->ServerIp;
  data.GameServerPort = server->ServerPort;
  data.GameServerConfigId = server->ConfigId;
  // LoadServerListData reads this id at the next login and proposes the same server again.
  MemoryHelper::SetLastLoginServerConfigId(server->ConfigId);
  MainManager::Net().ConnectGameServer();
  MainManager::Attribution().TrackRichEvent("Start_button_Click", {{"Start_button_Click", "1"}});
}

void Page_LoginNew::ReceiveNeedCreatePlayerMsg() {
  MemoryHelper::DeleteLoginedServer(TVCharacterDataPro::Instance().GameServerConfigId);
  // The record above is deleted in any scene, but the animation and the creation of a lord belong
  // to the login scene.
  if (!MainManager::Scene().IsLogin()) return;
  show(nullptr);
  // Has to follow show(nullptr), which has just enabled these buttons.
  setButtonsEnabled(false);
  MessageDispatcher::SendMessage(DispatcherName::LoginScene::UI_StartAnimation);
  MessageDispatcher::SendMessage(DispatcherName::UI_PlayTheLoginAnimation);
  // The callback captures nothing of the page, so it doesn't depend on the page being open after
  // the 5 seconds.
  delay(animationLength, [] {
    MessageDispatcher::SendMessage(DispatcherName::UI_HideTheLoginRole);
    MainManager::UI().open("Page_character");
  });
}

// --- other buttons ------------------------------------------------------------------------------------------------------

void Page_LoginNew::OnSwitchAccountBtnClick() {
  const auto next = whileOpen([this] {
    for (const auto* field : {&Ipt_Account, &Ipt_Password}) (*field)->setText("");
    // The stored data is deleted before `next` runs, so PCLogin() shows the emptied fields instead
    // of logging in with the old account.
    isPlatformBuild() ? showPlatforms() : PCLogin();
  });
  // Everything that deletes data is inside this callback, so nothing is lost before a guest has
  // decided.
  leaveAccountOfGuest([this, next] {
    // Doesn't wait for the callback below: it never runs if the logout fails, or if the next player logs in first.
    if (isPlatformBuild() && (!shown || shown == &Btn_BeginGame)) {
      MemoryHelper::DeleteAll();
      showPlatforms();
    }
    SDKManager::Instance().Logout({}, [next](const LogoutCallbackInfo*) {
      // Runs even if the page has been closed meanwhile; `next` tests the page itself.
      MemoryHelper::DeleteAll();
      next();
    });
  });
}

// Calls `leave`, which ends the login of the platform's account. A guest would lose his lord, so he is asked first. He can also
// connect his account with the platform and log in with it.
void Page_LoginNew::leaveAccountOfGuest(std::function<void()> leave) {
  // No question is needed in an account build, without a lord, or for an account that isn't a
  // guest's. mayHaveLord is normally true until the list of servers arrives, so a guest is asked
  // in doubt.
  if (!isPlatformBuild() || !mayHaveLord || !isGuestAccount()) return leave();
  MainManager::UI().ShowPopUp({.Text = "Login_GuestLeaves",
                               .PopType = ePopUpType::TypeCancelOK,
                               .OKButtonClick = whileOpen([this] {
                                 // Each step is wrapped again, because the page may close while
                                 // the dialog is open or while the account is being connected.
                                 // After success, the automatic login continues with the connected
                                 // account.
                                 connectGuestAccount(whileOpen([this] {
                                   show(nullptr);
                                   KestoLogin();
                                 }));
                               }),
                               .GoButtonClick = whileOpen(std::move(leave)),
                               .GoString = "Login_GuestGivesUp",
                               .ButtonOk = "Info_ConnectAccount"});
}

void Page_LoginNew::ShowSystemNotice() {
  // The flag is set with the request and not with the answer, so quick taps don't ask for the
  // notice twice. It lives in TVCharacterDataPro and so outlasts this page.
  if (!std::exchange(TVCharacterDataPro::Instance().HavePopupSystemNotice, true)) LoginMsgHanler::GetNotice_System();
}

void Page_LoginNew::Notice_System(const L2C_Login_NoticeSystem& notice) {
  // Stored before the page opens, because Page_Notice reads the text while it loads.
  UserDataManagerServer::SetNotice(notice.Text);
  MainManager::UI().open("Page_Notice");
}
