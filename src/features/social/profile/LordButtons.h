#pragma once
// The buttons below the lord's profile: the notice, the forum, saving power, and under which account he plays.
#include "layouts/Page_PersonInformation.h"

class LordButtons : public layout::LordButtons<> {
public:
  static void ChangeAccountClick();
  static void FeedbackClick();  // the players' forum

protected:
  void OnLoadedUIObj() override;

private:
  void showAccount();  // a guest can bind his account, others can change it
  void ConnectAccountClick();
  void PowerClick();
  void refreshPower();
};
