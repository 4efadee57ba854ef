#include "app/leaving.h"

#include "app/AppMain.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "data/MemoryHelper.h"
#include "data/UserDataManagerClient.h"
#include "engine/preferences.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "net/ReconnetManager.h"
#include "sdk/IMManager.h"
#include "sdk/KestoSDK.h"
#include "ui/GameGotoManager.h"
#include "ui/UIManager.h"

void endSession() {
  BattleManager::ExitBattle();
  BattleServerManager::Instance().Dispose();
  MainManager::Im().Logout();
  UserDataManagerClient::Clear();
}

void leaveAccount() {
  endSession();
  for (const char* key : {"clintId", "openId", "token", "userId"}) preferences().remove(key);
  auto& screens = MainManager::UI();
  screens.closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  // These screens and the guides can stay open when the scene changes, but must close when the player leaves his account.
  for (const char* screen : {"Page_General_Award", "Page_popUp"})
    if (screens.GetTargetUI(screen, false)) screens.CloseUI(screen);
  GuideManager::Instance().forget();
  SystemGuideManager::Instance().EndGuide();
  MainManager::Goto().ResetGoto();  // clears a pending navigation link, so that the next account doesn't follow it
  MainManager::Reconnet().OnExitGame();
  AppMain::Instance().LoadLoginScene([] { AppMain::Instance().showLogin(); });
}

void logOut(bool ofPublisherToo) {
  if (AppMain::Instance().SDKType != ESDKType::None && ofPublisherToo) KestoSDK::Instance().PassportLogOut();
  MemoryHelper::DeleteAll();
  leaveAccount();
}
