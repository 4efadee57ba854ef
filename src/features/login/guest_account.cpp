/*
 * Tells guests from other users by the provider of the platform user, and starts the switch to a
 * permanent account. The callback connected runs only on success; a failure opens a pop-up with
 * the error's type, code and message.
 */
#include "features/login/guest_account.h"

#include "app/prompt.h"
#include "sdk/KestoSDK.h"
#include "ui/UIManager.h"

bool isGuestAccount() { return KestoSDK::Instance().GetPassportUser().provider() == AccountPlatform::guestProvider; }

void connectGuestAccount(std::function<void()> connected) {
  const auto failed = [](KestoErrorType type, int code, const std::string& message) {
    MainManager::UI().ShowPopUp(
        fmt::format("KestoSDK SwitchGuestUserToPassport error  errorType = {}errorCode = {}errorMessage = {} and click try again",
                    nameOf(type), code, message));
  };
  KestoSDK::Instance().SwitchGuestUserToPassport(
      [connected] {
        prompt("ConnectPassport success");
        connected();
      },
      failed);
}
