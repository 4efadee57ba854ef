/*
 * Connects to the login or game server through NetWrapper and reacts to the states that it
 * reports. A connection attempt resets the message handlers and ends in ConnectServer. Reported
 * changes only set a flag, which the next onUpdate turns into a call of connected() or
 * disconnected(). These two use the session of ReconnetManager to choose between continuing the
 * login, returning to the game server, trying again and going back to the login screen.
 */
#include "net/Network.h"

#include "app/GameSceneManager.h"
#include "app/UTLog.h"
#include "app/leaving.h"
#include "app/prompt.h"
#include "data/TVCharacterDataPro.h"
#include "data/server_clock.h"
#include "engine/format.h"
#include "features/guide/GuideManager.h"
#include "handlers/GameMsgHandler.h"
#include "handlers/LoginMsgHanler.h"
#include "net/ReconnetManager.h"
#include "net/ScreenRequests.h"
#include "ui/GameHelper.h"
#include "ui/Page_NetWait.h"
#include "ui/UIManager.h"

Network& MainManager::Net() { return managerComponent<Network>(); }

void Network::onCreate() {
  NetWrapper::conneteSateSet = [this](EConnectState state) { OnConnectCallBack(state); };
}

// The callbacks capture `this`, so they are removed before the socket is cleared and the state
// changes. Otherwise, NetWrapper could still call a destroyed object.
void Network::onDestroy() {
  NetWrapper::conneteSateSet = nullptr;
  NetWrapper::SetNetLockAction({}, {});
  NetWrapper::ClearNetSocket();
  NetWrapper::SetNetState(EConnectState::ConnectState_None);
}

void Network::onUpdate() {
  NetWrapper::OnDispatcher();
  // The flag is cleared before the handler runs, so a change that the handler itself causes sets
  // it again and is handled in the next frame.
  if (std::exchange(mNetStateChange, false)) OnConnectStateChanged();
  if (MainManager::Reconnet().session() == ReconnetManager::Session::InGame) ScreenRequests::Instance().watchDay();
}

// Several changes before the next check count as one, because OnConnectStateChanged reads the
// current state. For example, after StartConnect and GameStart in one frame, only connected()
// runs.
void Network::OnConnectCallBack(EConnectState state) {
  UTLog::Log("OnConnectCallBack = {}", nameOf(state));
  mNetStateChange = true;
}

// --- connecting ---------------------------------------------------------------------------------------------------------

void Network::ConnectLoginServer(const std::string& _Ip, const std::string& Port, std::function<void()> func) {
  UTLog::Log("ConnectLoginServer");
  // An empty address or port doesn't overwrite the stored one, because SetAndGetPlayerAccount then
  // only reads.
  MainManager::Reconnet().SetAndGetPlayerAccount(ReconnetManager::Logion_IP, _Ip);
  MainManager::Reconnet().SetAndGetPlayerAccount(ReconnetManager::Logion_Port, Port);
  AutoConnectLogin();
  // This is early enough, because connected() runs only from onUpdate. AutoConnectLogin alone
  // keeps the earlier callback, so a repeated attempt still calls it.
  OnConnetLoginOverEvent = std::move(func);
}

void Network::ConnectGameServer() {
  UTLog::Log("ConnectGameServer");
  const auto& chosen = TVCharacterDataPro::Instance();
  MainManager::Reconnet().SetAndGetPlayerAccount(ReconnetManager::Game_IP, chosen.GameServerIp);
  MainManager::Reconnet().SetAndGetPlayerAccount(ReconnetManager::Game_Port, std::to_string(chosen.GameServerPort));
  AutoConnetGame();
}

void Network::AutoConnectLogin() {
  UTLog::Log("Begin AutoConnectLogin");
  NetWrapper::KeepAliveHandlersClear();
  GameMsgHandler::Inited = LoginMsgHanler::Inited = false;
  LoginMsgHanler::Init();
  auto& saved = MainManager::Reconnet();
  ConnectServer(saved.SetAndGetPlayerAccount(ReconnetManager::Logion_IP),
                saved.SetAndGetPlayerAccount(ReconnetManager::Logion_Port), EConnectType::EConnectType_LoginServer);
}

void Network::AutoConnetGame() {
  UTLog::Log("Begin AutoConnetGame");
  GuideManager::Instance().mIsReConnet = true;
  NetWrapper::KeepAliveHandlersClear();
  GameMsgHandler::Inited = LoginMsgHanler::Inited = false;
  GameMsgHandler::Init();
  auto& saved = MainManager::Reconnet();
  ConnectServer(saved.SetAndGetPlayerAccount(ReconnetManager::Game_IP), saved.SetAndGetPlayerAccount(ReconnetManager::Game_Port),
                EConnectType::EConnectType_GameServer);
}

void Network::ConnectServer(const std::string& IP, const std::string& Port, EConnectType type) {
  const auto port = parseInt(Port);
  // Set before the check of the address, because disconnected() reads it.
  mConnectType = type;
  if (IP.empty() || !port) {
    UTLog::Error("There is no server to connect to: address '{}', port '{}'", IP, Port);
    // A missing game server address is handled like a lost connection, so the player returns to
    // the login screen or another attempt is planned.
    if (type == EConnectType::EConnectType_GameServer) return disconnected();
    return MainManager::UI().ShowPopUp({.Text = "Net_NoLoginServer", .OKButtonClick = GameHelper::QuitGame, .mCanBack = false},
                                       EUIOderType::NetUI);
  }

  OnLock();
  UIDataManager::ResetPing();
  NetWrapper::ClearNetSocket();
  NetWrapper::SetIP(IP);
  NetWrapper::SetCPort(*port);
  NetWrapper::SetNetLockAction([this] { OnLock(); }, [this] { UnLock(); });
  NetWrapper::SetNetState(EConnectState::ConnectState_TryConnect);
  NetWrapper::ConnectServer();
  UTLog::Log("开始连接{}服,IP = {},Port = {}", type == EConnectType::EConnectType_LoginServer ? "登录" : "游戏", IP, *port);
}

// --- changes of the connection ------------------------------------------------------------------------------------------

void Network::OnConnectStateChanged() {
  const auto state = NetWrapper::GetNetState();
  UTLog::Log("OnConnectStateChanged {}", nameOf(state));
  switch (state) {
    case EConnectState::ConnectState_None:
    case EConnectState::ConnectState_TryConnect: return;
    case EConnectState::ConnectState_StartConnect: return OnLock();
    case EConnectState::ConnectState_GameStart: return connected();
    case EConnectState::ConnectState_Disconnect: return disconnected();
  }
}

void Network::connected() {
  auto& reconnection = MainManager::Reconnet();
  switch (mConnectType) {
    case EConnectType::EConnectType_None: return;
    case EConnectType::EConnectType_GameServer:
      reconnection.OnConnected();
      // Calls a copy, so the callback may replace the member without destroying the function that
      // is running.
      if (const auto then = OnConnetGameOverEvent) then();
      return;
    case EConnectType::EConnectType_LoginServer:
      if (reconnection.session() != ReconnetManager::Session::Outside)
        return AutoConnetGame();  // the client is reconnecting, so it returns to the game server
      reconnection.OnLoginServerConnected();
      if (const auto then = OnConnetLoginOverEvent) then();
      return;
  }
}

// Returns to the login screen only if the game server was never reached and the player is still in
// the login scene. Once connected() has run for the game server, the session is no longer Outside,
// so a later loss leads to ReConnet().
void Network::disconnected() {
  auto& reconnection = MainManager::Reconnet();
  const bool neverIn = reconnection.session() == ReconnetManager::Session::Outside;
  if (!neverIn || mConnectType != EConnectType::EConnectType_GameServer || !inLoginScene()) return reconnection.ReConnet();
  prompt("Net_GameServerAway");
  ReToLogin();  // opens the login screen, where the player can choose another server
}

bool Network::inLoginScene() { return MainManager::Scene().IsLogin() || MainManager::Scene().IsLoadScene(GameSceneName::Login); }

void Network::ReToLogin() {
  UTLog::Log("ReToLogin");
  endSession();
  // Sets the session to Outside and the state to None, which OnConnectStateChanged ignores, so
  // closing the socket here starts no new attempt.
  MainManager::Reconnet().OnExitGame();
  const auto open = [] { MainManager::UI().open("Page_LoginNew"); };
  if (!MainManager::Scene().IsLoadScene(GameSceneName::Login)) {
    MainManager::Scene().LoadScene(GameSceneName::Login, GameSceneManager::SceneType::None, open);
  } else {
    // No scene load will run `open` here, so the page is closed and opened again directly.
    MainManager::UI().CloseUI("Page_LoginNew");
    open();
  }
}

// --- the waiting screen -------------------------------------------------------------------------------------------------

void Network::OnLock() {
  // From the fourth counted attempt on, the prompt takes the place of the waiting screen, while
  // the attempts continue behind it.
  if (!MainManager::Reconnet().isPrompting()) ShowLoadingUI();
}

void Network::UnLock() { HideLoadingUI(); }

void Network::ShowLoadingUI() {
  if (!MainManager::UI().checkTargetUIActive("Page_NetWait"))
    MainManager::UI().OpenDontDestroyUI("Page_NetWait", EUIOderType::NetUI);
  MainManager::UI().refreshUI<Page_NetWait>("show");
}

void Network::HideLoadingUI() {
  if (auto* screen = MainManager::UI().GetTargetUI<Page_NetWait>()) screen->StopRotate();
  else MainManager::UI().refreshUI<Page_NetWait>("hide");  // removes a queued "show" if the screen is still loading
}
