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
  bool autoLogined = false;    // true if the last session was still valid when the game started
  LoginCallbackInfo callback;  // data of the logged-in player
  Scope lifeCycle_;

  void followLifeCycle();
  void updatePlayer();
};
