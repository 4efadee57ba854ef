#pragma once
// The publisher's service: accounts of the platform, terms, purchases.
#include <functional>
#include <string>
#include <string_view>

#include "app/Singleton.h"

enum class StoreType { Google, OneStore };
enum class LoginPassportMode { Guest = 0, Passport = 1 };
enum class KestoErrorType { None = 0, PassportUserCancel = 13 };
std::string_view nameOf(KestoErrorType type);

class KestoSDK : public Singleton<KestoSDK> {
  friend Singleton;
  KestoSDK() = default;

public:
  using OnLoginSuccess = std::function<void(bool isGuest, const std::string& id, const std::string& token)>;
  using OnFail = std::function<void(KestoErrorType type, int code, const std::string& message)>;

  // A purchase that the store was paid for.
  struct PurchaseCompleteData {
    bool IsNeedToHandle = false;  // the game server must be told
    std::string PayLoad, ProductID;
    std::string UniqueID;  // the offer, a row of ConfigRecharge
    std::string PurchaseID, Receipt, StoreTypeText;
  };

  void InitSDK(StoreType store);
  void SetProductionMode();
  std::string GetUID() const;  // of the last login, "" before one

  void TryToPassportAutoLogin(OnLoginSuccess success, std::function<void()> needToLogin, OnFail fail);
  void LoginToPassport(LoginPassportMode mode, OnLoginSuccess success, OnFail fail);
  void PassportLogOut();
  void SwitchGuestUserToPassport(std::function<void()> success, OnFail fail);
  void UnRegister(std::function<void()> success, OnFail fail);  // the publisher's account; either may be left out

  // --- notifications: on unless the player says otherwise
  bool IsEnablePushService() const;
  void EnablePushService();
  void DisablePushService();

  void GetTermData(std::function<void(const std::string& privacy, const std::string& policy)> success, OnFail fail);

  void OnPausePassport();
  void OnResumePassport();
};
