#pragma once
// Gives access to this build's platform SDK and to the app store.
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "app/Singleton.h"
#include "protocol/core/Login.h"
#include "sdk/KestoSDK.h"
#include "sdk/SDKITR.h"

struct SDKInfo {  // the player's account, as confirmed by the login server
  EPlatform Platform{};
  std::string Uid, Token;
};

class SDKManager : public Singleton<SDKManager> {
public:
  const SDKInfo& GetSdkInfo() const { return _sdkInfo; }
  void SetSdkInfo(SDKInfo info) { _sdkInfo = std::move(info); }

  // Init, Login, Logout and QuitGame each store only their latest callback. In builds that don't use a platform's SDK, Init
  // and Logout immediately call the callback with null.
  template <class Info>
  using Callback = std::function<void(const Info*)>;
  void Init(Callback<InitCallbackInfo> callback);
  void Login(const LoginInfo& loginInfo, Callback<LoginCallbackInfo> callback);
  void Logout(const LogoutInfo& logoutInfo, Callback<LogoutCallbackInfo> callback);
  void QuitGame(const QuitGameInfo& quitGameInfo = {}, Callback<QuitGameCallbackInfo> callback = {});

  void CreateRole();  // if the player has just created his character, reports it to the platform
  void SetRole() { sdk->SetRoleInfo(); }
  void SetRoleInfoOnEnter() { sdk->SetRoleInfoOnEnter(); }
  void SetRoleInfoOnQuit() { sdk->SetRoleInfoOnQuite(); }
  void SetRoleInfoOnSelectServer() { sdk->SetRoleInfoOnSelectServer(); }
  std::int32_t AndroidVersion() { return sdk->GetOSVer(); }

  // --- the store
  std::vector<KestoSDK::PurchaseProductData> mPurchaseProductData;
  void LoadProducts(std::function<void()> loaded = {}, std::function<void()> failed = {});
  const KestoSDK::PurchaseProductData* productOf(int configId) const;  // the store's product for the offer `configId`, or null
  void Pay(int configId);

  // --- called by the SDKs with their answers, mostly as JSON
  void InitCallback(const std::string& attachJson);
  void InitCallback_Kroea(bool isSelfLogin, std::int32_t sdkPlatform, bool isAutoLogin, IDPCode idpCodeEnum);
  void LoginCallback(const std::string& attachJson);
  void PayCallback(const std::string&) {}  // not used, because KestoSDK handles payments
  void LogoutCallback(const std::string& attachJson);
  void QuitGameCallback(const std::string& attachJson);

  bool IsSelfLogin = false;  // true if players log in without a platform
  std::int32_t SdkPlatform = 0;
  IDPCode mIdpCodeEnum = IDPCode::Guest;  // how the player is logged in to the platform: as a guest or with a Passport account

private:
  friend Singleton;
  SDKManager();

  SDKInfo _sdkInfo;
  Callback<InitCallbackInfo> _handleInitCallback;
  Callback<LoginCallbackInfo> _handleLoginCallback;
  Callback<LogoutCallbackInfo> _handleLogoutCallback;
  Callback<QuitGameCallbackInfo> _handleQuitGameCallback;
  std::unique_ptr<SDKITR> sdk;
};
