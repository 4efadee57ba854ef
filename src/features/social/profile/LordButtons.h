#pragma once
// The buttons below the lord's profile: the notice, the forum, saving power, and under which account he plays.
#include "ui/UIBase.h"

class LordButtons : public UIBase {
public:
  static void ChangeAccountClick();
  static void FeedbackClick();  // the players' forum

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_notice{this, "Btn_notice"}, Btn_feedback{this, "Btn_feedback"};
  Button Btn_ChangeAccount{this, "Btn_ChangeAccount"}, Btn_ConnectAccount{this, "Btn_ConnectAccount"};
  Button Btn_power{this, "Btn_power"};
  Image Img_powerOpen{this, "Btn_power/Img_powerOpen"}, Img_powerClose{this, "Btn_power/Img_powerClose"};  // what a tap will do

  void ConnectAccountClick();
  void PowerClick();
  void refreshPower();
};
