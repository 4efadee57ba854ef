#include "sdk/KestoSDK.h"

#include "engine/log.h"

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

void KestoSDK::GetTermData(std::function<void(const std::string&, const std::string&)>, OnFail fail) {
  notBuilt("KestoSDK.GetTermData");
  fail(KestoErrorType::None, 0, "not built yet");
}

void KestoSDK::OnPausePassport() { notBuilt("KestoSDK.OnPausePassport"); }
void KestoSDK::OnResumePassport() { notBuilt("KestoSDK.OnResumePassport"); }
