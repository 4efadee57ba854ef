#pragma once
// A platform's SDK. It answers through the SDKManager, which knows who asked; what an SDK doesn't do, it leaves as it is here.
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

class NullSDK : public SDKITR {};  // of builds without a platform
