#pragma once
// Interface to a platform's SDK. Derived classes override the operations that the platform supports, and pass its answers to the
// SDKManager.
#include "sdk/sdk_records.h"

class SDKITR {
public:
  virtual ~SDKITR() = default;

  virtual void OnStart(const InitInfo&) {}
  virtual std::int32_t GetOSVer() { return 10000; }  // Android's API level; the default is higher than any required level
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

class NullSDK : public SDKITR {};  // for builds that don't use a platform's SDK
