#pragma once
// The store edition's SDK: sessions of the account platform.
#include "engine/scope.h"
#include "sdk/SDKITR.h"

class KoreaSDK : public SDKITR {
public:
  void OnStart(const InitInfo& initInfo) override;
  void Login(const LoginInfo& loginInfo) override;
  void Logout(const LogoutInfo& logoutInfo) override;

private:
  bool autoLogined = false;    // the start has found a session
  LoginCallbackInfo callback;  // who is logged in
  Scope lifeCycle_;

  void followLifeCycle();
  void notePlayer();
};
