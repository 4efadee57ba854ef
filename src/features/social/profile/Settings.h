#pragma once
// The settings of this device, and the account.
#include "ui/UIBase.h"

class Settings : public UIBase {
public:
  static void ChangeAccountClick();
  static void FeedbackClick();  // the players' forum

protected:
  void OnLoadedUIObj() override;

private:
  Slider Sld_music{this, "Tran_GameSetUp/Sld_music"}, Sld_effect{this, "Tran_GameSetUp/Sld_effect"};
  Toggle Tog_PhysicalStrength{this, "Tran_PushSetUp/Tog_PhysicalStrength"};  // notifications
  Button Btn_notice{this, "Tran_Account/Btn_notice"}, Btn_feedback{this, "Tran_Account/Btn_feedback"};
  Button Btn_ChangeAccount{this, "Tran_Account/Btn_ChangeAccount"}, Btn_ConnectAccount{this, "Tran_Account/Btn_ConnectAccount"};
  Button Btn_ArrivalAccount{this, "Tran_Account/Btn_ArrivalAccount"};

  void ConnectAccountClick();
  void DeleteAccount();
  void RefreshDeleteAccount();
};
