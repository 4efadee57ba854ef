#pragma once
// Buttons below the player's profile: notice, forum, power saving, and account.
#include "layouts/Page_PersonInformation.h"

class LordButtons : public layout::LordButtons<> {
public:
  static void ChangeAccountClick();
  static void FeedbackClick();  // opens the players' forum

protected:
  void OnLoadedUIObj() override;

private:
  // Shows one of two buttons: guests can connect their account with the publisher's platform, other players can change the
  // account.
  void showAccount();
  void ConnectAccountClick();
  void PowerClick();
  void refreshPower();
};
