#pragma once
// The settings of this device, and the account.
#include "ui/UIBase.h"

class Settings : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Slider Sld_music{this, "Tran_GameSetUp/Sld_music"}, Sld_effect{this, "Tran_GameSetUp/Sld_effect"};
  Toggle Tog_PhysicalStrength{this, "Tran_PushSetUp/Tog_PhysicalStrength"};  // notifications
  Text Txt_playerId{this, "Tran_Account/Txt_playerId"};
  Button Btn_CopyId{this, "Tran_Account/Btn_CopyId"};
  Button Btn_ArrivalAccount{this, "Tran_Account/Btn_ArrivalAccount"};

  void ClickBtnCopyId();
  void DeleteAccount();
  void RefreshDeleteAccount();
};
