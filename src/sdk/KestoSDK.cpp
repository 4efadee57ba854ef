#include "sdk/KestoSDK.h"

#include "engine/log.h"
#include "engine/preferences.h"

static constexpr char showPush[] = "isShowPushMessage";

std::string_view nameOf(KestoErrorType type) {
  return type == KestoErrorType::PassportUserCancel ? "PassportUserCancel" : "None";
}

void KestoSDK::InitSDK(StoreType) { notBuilt("KestoSDK.InitSDK"); }
void KestoSDK::SetProductionMode() { notBuilt("KestoSDK.SetProductionMode"); }
std::string KestoSDK::GetUID() const { return notBuilt("KestoSDK.GetUID", std::string()); }

void KestoSDK::TryToPassportAutoLogin(OnLoginSuccess, std::function<void()> needToLogin, OnFail) {
  notBuilt("KestoSDK.TryToPassportAutoLogin");
  needToLogin();
}

void KestoSDK::LoginToPassport(LoginPassportMode, OnLoginSuccess, OnFail fail) {
  notBuilt("KestoSDK.LoginToPassport");
  fail(KestoErrorType::None, 0, "not built yet");
}

void KestoSDK::PassportLogOut() { notBuilt("KestoSDK.PassportLogOut"); }

void KestoSDK::SwitchGuestUserToPassport(std::function<void()>, OnFail fail) {
  notBuilt("KestoSDK.SwitchGuestUserToPassport");
  if (fail) fail(KestoErrorType::None, 0, "not built yet");
}

void KestoSDK::UnRegister(std::function<void()>, OnFail fail) {
  notBuilt("KestoSDK.UnRegister");
  if (fail) fail(KestoErrorType::None, 0, "not built yet");
}

bool KestoSDK::IsEnablePushService() const { return !preferences().has(showPush) || preferences().getInt(showPush) == 1; }
void KestoSDK::EnablePushService() { preferences().setInt(showPush, 1); }
void KestoSDK::DisablePushService() { preferences().setInt(showPush, 0); }

void KestoSDK::GetTermData(std::function<void(const std::string&, const std::string&)>, OnFail fail) {
  notBuilt("KestoSDK.GetTermData");
  fail(KestoErrorType::None, 0, "not built yet");
}

void KestoSDK::OnPausePassport() { notBuilt("KestoSDK.OnPausePassport"); }
void KestoSDK::OnResumePassport() { notBuilt("KestoSDK.OnResumePassport"); }
