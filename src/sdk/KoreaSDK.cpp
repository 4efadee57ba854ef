/*
 * Connects the account platform to the SDKManager: starts it, logs the player in or out, and
 * reports the results through the manager's callback methods. updatePlayer() copies the platform's
 * player into `callback`, which Login() sends as JSON. A failed start or login shows a pop-up
 * whose action tries again.
 */
#include "sdk/KoreaSDK.h"

#include "app/AppMain.h"
#include "sdk/SDKManager.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"
#include "ui/UIManager.h"

static constexpr int platformNumber = 11;

void KoreaSDK::OnStart(const InitInfo& initInfo) {
  followLifeCycle();
  platform().accounts->start([this, initInfo](int code, bool authorised) {
    if (code != AccountPlatform::Success)
      return MainManager::UI().ShowPopUp("Start Fail", ePopUpType::TypeCancelOK, [this, initInfo] { OnStart(initInfo); });
    autoLogined = authorised;
    // Must come before InitCallback_Kroea(), because it sets the mIdpCodeEnum that is passed
    // there.
    if (authorised) updatePlayer();
    auto& manager = SDKManager::Instance();
    manager.InitCallback_Kroea(false, platformNumber, autoLogined, authorised ? manager.mIdpCodeEnum : IDPCode::Guest);
  });
}

void KoreaSDK::followLifeCycle() {
  // OnStart() can run again after a failure. Without this, each pause and resume would then be
  // reported twice.
  lifeCycle_.end();
  AppMain::Instance().onApplicationPause.add(lifeCycle_, [](bool paused) {
    if (paused) platform().accounts->pause();
  });
  AppMain::Instance().onApplicationFocus.add(lifeCycle_, [](bool focused) {
    if (focused) platform().accounts->resume();
  });
}

void KoreaSDK::updatePlayer() {
  const auto player = platform().accounts->player();
  callback.Uid = player.playerId;
  callback.Token = platform().accounts->accessToken();
  const bool passport = player.provider().find(AccountPlatform::passportProvider) != std::string::npos;
  SDKManager::Instance().mIdpCodeEnum = passport ? IDPCode::Passport : IDPCode::Guest;
}

void KoreaSDK::Login(const LoginInfo& loginInfo) {
  const auto wanted = loginInfo.SDKType == 1 ? IDPCode::Passport : IDPCode::Guest;
  const auto answer = [this] { SDKManager::Instance().LoginCallback(recordJson::write(callback)); };
  // The automatic login is reused only if it is of the wanted kind; a guest who asks for Passport
  // goes through the platform's login.
  if (autoLogined && SDKManager::Instance().mIdpCodeEnum == wanted) return answer();
  platform().accounts->login(wanted, [=, this](int code) {
    if (code != AccountPlatform::Success)
      return MainManager::UI().ShowPopUp("Login Fail", ePopUpType::TypeCancelOK, [this, loginInfo] { Login(loginInfo); });
    callback.outcome.Code = 1;
    updatePlayer();
    answer();
  });
}

void KoreaSDK::Logout(const LogoutInfo&) {
  // Otherwise the next Login() could answer with the data of the player who has left.
  autoLogined = false;
  callback = {};
  KestoSDK::Instance().PassportLogOut(
      [] { SDKManager::Instance().LogoutCallback(recordJson::write(LogoutCallbackInfo{.Code = 1})); });
}
