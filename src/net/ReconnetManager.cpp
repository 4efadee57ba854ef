#include "net/ReconnetManager.h"

#include "app/GameSceneManager.h"
#include "app/UTLog.h"
#include "battle/control/BattleManager.h"
#include "engine/log.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "net/Network.h"
#include "ui/UIManager.h"

ReconnetManager& MainManager::Reconnet() { return managerComponent<ReconnetManager>(); }

std::string ReconnetManager::SetAndGetPlayerAccount(eAccountInfo rKey, std::string rValue) {
  auto& info = saveInfo.at(rKey);
  if (rValue.empty()) return info;
  info = std::move(rValue);
  return "";
}

void ReconnetManager::ReConnet() {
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
  isReConnet = false;
  MainManager::Net().AutoConnectLogin();
  if (!MainManager::Net().inLoginScene()) return;
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Close);
  MainManager::UI().OpenUI("Page_LoginNew", EUIOderType::StackUI);
}

void ReconnetManager::CheckReConnet(bool UITimeOut) {
  if (isReConnet) return UTLog::Log("CheckReConnet isReConnet =  true");
  if (isKickOff) return UTLog::Log("CheckReConnet isKickOff =  true");
  const auto state = NetWrapper::GetNetState();
  logs::info("CheckReConnet: {}, waited too long: {}", nameOf(state), UITimeOut);
  if (state == EConnectState::ConnectState_Disconnect || UITimeOut) ReConnet();
}

void ReconnetManager::OnEnterGame() {
  GuideManager::Instance().CheckGuide();
  SystemGuideManager::Instance().OnReconnected();
  mRecontGameNum = 0;
  isReConnet = isKickOff = false;
  mIsInGame = true;
  BattleManager::ReturnToCity();
}

void ReconnetManager::OnExitGame() {
  mIsInGame = false;
}

