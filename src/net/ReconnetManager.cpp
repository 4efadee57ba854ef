#include "net/ReconnetManager.h"

#include "app/UTLog.h"
#include "app/random.h"
#include "battle/control/BattleServerManager.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/script/table.h"
#include "net/AwaitedRequests.h"
#include "net/Network.h"
#include "net/ScreenRequests.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

using enum ReconnetManager::Session;

constexpr char lostPrompt[] = "LangTips_02";

ReconnetManager& MainManager::Reconnet() { return managerComponent<ReconnetManager>(); }

std::string ReconnetManager::SetAndGetPlayerAccount(eAccountInfo rKey, std::string rValue) {
  auto& info = saveInfo.at(rKey);
  if (rValue.empty()) return info;
  info = std::move(rValue);
  return "";
}

// --- reconnecting -------------------------------------------------------------------------------------------------------

// Plans the next attempt to reconnect.
void ReconnetManager::ReConnet() {
  if (session_ == Outside && !Network::inLoginScene()) return;  // the player has left the game, so the client doesn't reconnect
  if (session_ != Outside) session_ = Lost;
  const bool hurries = BattleServerManager::Instance().inMatch();  // a running match waits only a few seconds for the player
  const double pause = hurries ? 1 : Util::retryPause(mRecontGameNum);
  due_ = engine().unscaledTime() + pause;
  UTLog::Log("ReConnet: attempt {} in {:.1f} seconds", mRecontGameNum + 1, pause);
  const bool asked = isPrompting();
  ++mRecontGameNum;
  auto& network = MainManager::Net();
  if (!isPrompting()) return network.OnLock();
  if (asked && MainManager::UI().GetTargetUI<Page_popUp>()) return;
  network.UnLock();
  MainManager::UI().ShowPopUp({.Text = lostPrompt, .OKButtonClick = [this] { StartReConnetLogin(); }, .mCanBack = false},
                              EUIOderType::NetUI);
}

void ReconnetManager::onUpdate() {
  if (engine().unscaledTime() < due_) return;
  due_ = never;
  if (session_ == Connected) {
    // An attempt that ends with a minute of silence counts twice, so that the player sees the prompt after two minutes.
    if (mRecontGameNum < mMaxRecontGameNum) ++mRecontGameNum;
    NetWrapper::Disconnect();
  } else if (session_ == Lost) {
    MainManager::Net().AutoConnetGame();
  } else if (session_ == Outside) {
    MainManager::Net().AutoConnectLogin();
  }
}

// Called when the player confirms the message that the connection is lost. In the login scene, opens the login screen again;
// otherwise reconnects.
void ReconnetManager::StartReConnetLogin() {
  if (!isPrompting()) return;  // the client has reconnected before the player pressed the button
  mRecontGameNum = 0;
  due_ = never;
  if (Network::inLoginScene()) MainManager::Net().ReToLogin();  // the player can then choose another game server
  else MainManager::Net().AutoConnectLogin();                   // once connected, the client continues to the game server
}

void ReconnetManager::CheckReConnet(bool UITimeOut) {
  const auto state = NetWrapper::GetNetState();
  logs::info("CheckReConnet: {}, waited too long: {}", nameOf(state), UITimeOut);
  if (UITimeOut && state != EConnectState::ConnectState_Disconnect) NetWrapper::timeOut();
}

// --- steps of a login ---------------------------------------------------------------------------------------------------

// Connects again if the login server doesn't send its greeting.
void ReconnetManager::OnLoginServerConnected() { due_ = engine().unscaledTime() + maxWaitNetTime; }

void ReconnetManager::OnConnected() {
  session_ = Connected;
  due_ = engine().unscaledTime() + maxWaitNetTime;
}

// The answer to the login can take as long as the greeting.
void ReconnetManager::OnGreeted() {
  if (session_ == Connected) due_ = engine().unscaledTime() + maxWaitNetTime;
}

void ReconnetManager::OnLoginAnswered() { due_ = never; }

void ReconnetManager::OnEnterGame() {
  session_ = InGame;
  isKickOff = false;
  due_ = never;
  AwaitedRequests::Instance().markLost();
}

void ReconnetManager::OnServerWorks() {
  due_ = never;
  if (isPrompting()) MainManager::UI().WithdrawPopUp(lostPrompt);
  mRecontGameNum = 0;
}

void ReconnetManager::OnExitGame() {
  session_ = Outside;
  due_ = never;
  mRecontGameNum = 0;
  AwaitedRequests::Instance().forget();
  ScreenRequests::Release();
  NetWrapper::ClearNetSocket();  // closes the connection without reconnecting
  NetWrapper::SetNetState(EConnectState::ConnectState_None);
}

// --- properties for scripts ---------------------------------------------------------------------------------------------

// Scripts can read reconnet.mIsInGame and reconnet.isReConnet.
static const bool exposed = [] {
  const auto expose = [](const char* name, bool (*read)(const ReconnetManager&)) {
    const auto get = [read](lua_State* state) {
      return lua_pushboolean(state, read(*script::read<ReconnetManager*>(state, 1))), 1;
    };
    const auto set = [name = std::string(name)](lua_State*) -> int {
      throw script::ScriptError(name + " is read-only: only OnEnterGame, OnExitGame and ReConnet change it");
    };
    const auto matches = [](Object* object) { return dynamic_cast<ReconnetManager*>(object) != nullptr; };
    script::expose("ReconnetManager", typeid(ReconnetManager), matches, {name, get, false, set});
  };
  expose("mIsInGame", [](const ReconnetManager& reconnet) { return reconnet.session() != Outside; });
  expose("isReConnet", [](const ReconnetManager& reconnet) { return reconnet.isReconnecting(); });
  return true;
}();
