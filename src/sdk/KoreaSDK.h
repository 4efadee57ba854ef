#pragma once
// SDK of the builds for the app stores. Players log in through the account platform Passport.
#include "engine/scope.h"
#include "sdk/SDKITR.h"

class KoreaSDK : public SDKITR {
public:
  void OnStart(const InitInfo& initInfo) override;
  void Login(const LoginInfo& loginInfo) override;
  void Logout(const LogoutInfo& logoutInfo) override;

private:
  bool autoLogined = false;    // true if the player was logged in automatically at the start; false after a logout
  LoginCallbackInfo callback;  // data of the logged-in player
  Scope lifeCycle_;

  void followLifeCycle();
  void updatePlayer();
};
