#include "sdk/SDKManager.h"

#include "app/AppMain.h"
#include "data/TVCharacterDataPro.h"
#include "engine/log.h"

void SDKManager::Logout(std::function<void()> callback) {
  if (AppMain::Instance().SDKType == ESDKType::Korea) notBuilt("KoreaSDK.Logout");
  else if (callback) callback();
}

void SDKManager::QuitGame() {
  if (AppMain::Instance().SDKType == ESDKType::Korea) notBuilt("KoreaSDK.Quit");
}

void SDKManager::CreateRole() {
  const bool fresh = std::exchange(TVCharacterDataPro::Instance().IsCreateRole, false);
  if (fresh && AppMain::Instance().SDKType == ESDKType::Korea) notBuilt("KoreaSDK.CreateRole");
}
