#pragma once
// Native SDK of a company that published an earlier edition of the game. No current build uses it.
#include "sdk/SDKITR.h"

class VexSDK : public SDKITR {
public:
  void OnStart(const InitInfo& initInfo) override;
  std::int32_t GetOSVer() override;
  void CreateRole() override;
  void SetRoleInfo() override;
  void DoPayment(int configId) override;
  void Login(const LoginInfo& loginInfo) override;
  void Logout(const LogoutInfo& logoutInfo) override;
  void Quit(const QuitGameInfo& quitGameInfo) override;
};
