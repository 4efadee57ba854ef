#include "net/ReconnetManager.h"

#include "app/GameSceneManager.h"
#include "app/UTLog.h"
#include "battle/control/BattleManager.h"
#include "engine/log.h"
#include "engine/script/class.h"
#include "engine/script/hook.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "net/Network.h"
#include "ui/UIManager.h"

ReconnetManager& MainManager::Reconnet() { return managerComponent<ReconnetManager>(); }

std::string ReconnetManager::SetAndGetPlayerAccount(eAccountInfo rKey, std::string rValue) {
  HOTFIX(this, rKey, rValue);
  auto& info = saveInfo.at(rKey);
  if (rValue.empty()) return info;
  info = std::move(rValue);
  return "";
}

void ReconnetManager::ReConnet() {
  HOTFIX(this);
  UTLog::Log("ReConnet mIsInGame = {} mRecontGameNum = {} ", mIsInGame ? "True" : "False", mRecontGameNum);
  if (mIsInGame && mRecontGameNum < mMaxRecontGameNum) {
    logs::info("ReConnet-game");
    isReConnet = true;
    ++mRecontGameNum;
    return MainManager::Net().AutoConnetGame();
  }
  logs::info("ReConnet-login");
  MainManager::Net().UnLock();
  isReConnet = false;
  BattleManager::ExitBattle();
  MainManager::UI().ShowNetPopUp("LangTips_02", ePopUpType::TypeOK, [this] { StartReConnetLogin(); });
}

void ReconnetManager::StartReConnetLogin() {
  HOTFIX(this);
  isReConnet = false;
  MainManager::Net().AutoConnectLogin();
  if (!MainManager::Net().inLoginScene()) return;
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Close);
  MainManager::UI().OpenUI("Page_LoginNew", EUIOderType::StackUI);
}

void ReconnetManager::CheckReConnet(bool UITimeOut) {
  HOTFIX(this, UITimeOut);
  if (isReConnet) return UTLog::Log("CheckReConnet isReConnet =  true");
  if (isKickOff) return UTLog::Log("CheckReConnet isKickOff =  true");
  const auto state = NetWrapper::GetNetState();
  logs::info("CheckReConnet: {}, waited too long: {}", nameOf(state), UITimeOut);
  if (state == EConnectState::ConnectState_Disconnect || UITimeOut) ReConnet();
}

void ReconnetManager::OnEnterGame() {
  HOTFIX(this);
  GuideManager::Instance().CheckGuide();
  SystemGuideManager::Instance().OnReconnected();
  mRecontGameNum = 0;
  isReConnet = isKickOff = false;
  mIsInGame = true;
  BattleManager::ReturnToCity();
}

void ReconnetManager::OnExitGame() {
  HOTFIX(this);
  mIsInGame = false;
}

static const script::Class<void> reached{"MainManager", {{"Reconnet", +[] { return &MainManager::Reconnet(); }}}};
static const script::Class<ReconnetManager> exposed{"ReconnetManager",
                                                    {{"CheckReConnet", &ReconnetManager::CheckReConnet},
                                                     {"ReConnet", &ReconnetManager::ReConnet},
                                                     {"SetAndGetPlayerAccount", &ReconnetManager::SetAndGetPlayerAccount},
                                                     {"OnEnterGame", &ReconnetManager::OnEnterGame},
                                                     {"OnExitGame", &ReconnetManager::OnExitGame},
                                                     {"mIsInGame", &ReconnetManager::mIsInGame},
                                                     {"isReConnet", &ReconnetManager::isReConnet},
                                                     {"isKickOff", &ReconnetManager::isKickOff},
                                                     {"maxWaitNetTime", &ReconnetManager::maxWaitNetTime}}};
