#pragma once
// Interface to a platform's SDK. Answers are passed to the SDKManager, which calls the callbacks. An SDK only overrides the
// operations that it supports.
#include "sdk/sdk_records.h"

class SDKITR {
public:
  virtual ~SDKITR() = default;

  virtual void OnStart(const InitInfo&) {}
  virtual std::int32_t GetOSVer() { return 10000; }  // Android's API level
  virtual void CreateRole() {}
  virtual void SetRoleInfo() {}
  virtual void SetRoleInfoOnSelectServer() {}
  virtual void SetRoleInfoOnEnter() {}
  virtual void SetRoleInfoOnQuite() {}
  virtual void DoPayment(int /*configId*/) {}
  virtual void Login(const LoginInfo&) {}
  virtual void Logout(const LogoutInfo&) {}
  virtual void Quit(const QuitGameInfo&) {}

protected:
  SDKITR() = default;
};

class NullSDK : public SDKITR {};  // for builds without a platform
