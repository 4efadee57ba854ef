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
  void showAccount();  // shows the button to connect a guest's account with the publisher's platform, or to change the account
  void ConnectAccountClick();
  void PowerClick();
  void refreshPower();
};
