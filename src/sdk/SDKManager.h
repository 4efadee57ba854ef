#pragma once
// The one front to the platform's SDK of this build.
#include <functional>
#include <string>

#include "app/Singleton.h"
#include "protocol/core/Login.h"

struct SDKInfo {  // the identity that the login server confirmed
  EPlatform Platform{};
  std::string Uid, Token;
};

class SDKManager : public Singleton<SDKManager> {
public:
  const SDKInfo& GetSdkInfo() const { return _sdkInfo; }
  void SetSdkInfo(SDKInfo info) { _sdkInfo = std::move(info); }

  void Logout(std::function<void()> callback);  // at once in builds without a platform
  void QuitGame();                              // the game is about to end
  void CreateRole();                            // tells the platform of a lord that was just made

private:
  friend Singleton;
  SDKManager() = default;

  SDKInfo _sdkInfo;
};
