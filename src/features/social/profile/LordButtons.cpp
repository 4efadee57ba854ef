#include "features/social/profile/LordButtons.h"

#include "app/AppMain.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/login_state.h"
#include "engine/device.h"
#include "handlers/Notice.h"
#include "sdk/KestoSDK.h"
#include "ui/UIManager.h"

void LordButtons::OnLoadedUIObj() {
  setOnClick([] { GameMsgHandler::SendSystemNotice(); }, Btn_notice);
  setOnClick([] { FeedbackClick(); }, Btn_feedback);
  setOnClick([] { ChangeAccountClick(); }, Btn_ChangeAccount);
  setOnClick([this] { ConnectAccountClick(); }, Btn_ConnectAccount);
  setOnClick([this] { PowerClick(); }, Btn_power);
  showAccount();
  refreshPower();
}

// Checks the account's provider, too, because mIsGuest stays true after a guest has connected his account with the publisher's
// platform.
void LordButtons::showAccount() {
  const bool unbound =
      UIDataManager::mIsGuest && KestoSDK::Instance().GetPassportUser().provider() == AccountPlatform::guestProvider;
  Btn_ChangeAccount.setActive(!unbound);
  Btn_ConnectAccount.setActive(unbound);
}

void LordButtons::FeedbackClick() {
  if (const auto forum = device().call("Forum"); !forum.empty()) device().openUrl(forum);
}

void LordButtons::ChangeAccountClick() { MainManager::UI().LogoutUI(true, true); }

void LordButtons::ConnectAccountClick() {
  const auto failed = [](KestoErrorType type, int code, const std::string& message) {
    MainManager::UI().ShowPopUp(
        fmt::format("KestoSDK SwitchGuestUserToPassport error  errorType = {}errorCode = {}errorMessage = {} and click try again",
                    nameOf(type), code, message));
  };
  const auto bound = [buttons = Ref(this)] {
    prompt("ConnectPassport success");
    if (buttons) buttons->showAccount();
  };
  KestoSDK::Instance().SwitchGuestUserToPassport(bound, failed);
}

void LordButtons::PowerClick() {
  Util::SetBool(UserDefaultKeys::PowerSwitch, !Util::GetBool(UserDefaultKeys::PowerSwitch));
  refreshPower();
}

void LordButtons::refreshPower() {
  const bool saves = Util::GetBool(UserDefaultKeys::PowerSwitch);
  Img_powerOpen.setActive(!saves);
  Img_powerClose.setActive(saves);
}
