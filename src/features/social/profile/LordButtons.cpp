/*
 * Handles the buttons for notice, forum, account and power saving. The handlers change or request
 * something, and showAccount() and refreshPower() then derive the visible buttons and images from
 * the stored state, both at loading and after a change.
 */
#include "features/social/profile/LordButtons.h"

#include "app/AppMain.h"
#include "app/Util.h"
#include "data/login_state.h"
#include "engine/device.h"
#include "features/login/guest_account.h"
#include "handlers/Notice.h"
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
  const bool unbound = UIDataManager::mIsGuest && isGuestAccount();
  Btn_ChangeAccount.setActive(!unbound);
  Btn_ConnectAccount.setActive(unbound);
}

void LordButtons::FeedbackClick() {
  // Does nothing if the device returns no address for the forum.
  if (const auto forum = device().call("Forum"); !forum.empty()) device().openUrl(forum);
}

void LordButtons::ChangeAccountClick() { MainManager::UI().LogoutUI(true, true); }

void LordButtons::ConnectAccountClick() {
  // Holds a Ref and checks it, because the profile may be closed before the account is connected.
  connectGuestAccount([buttons = Ref(this)] {
    if (buttons) buttons->showAccount();
  });
}

void LordButtons::PowerClick() {
  Util::SetBool(UserDefaultKeys::PowerSwitch, !Util::GetBool(UserDefaultKeys::PowerSwitch));
  refreshPower();
}

void LordButtons::refreshPower() {
  // True means that power saving is on, and then Img_powerClose is shown. Img_powerOpen stands for
  // the normal state.
  const bool saves = Util::GetBool(UserDefaultKeys::PowerSwitch);
  Img_powerOpen.setActive(!saves);
  Img_powerClose.setActive(saves);
}
