#pragma once
// Tab of the profile: sound volume and notifications on this device, and buttons to copy the player's id or delete his account.
#include "layouts/Page_PersonInformation.h"

class Settings : public layout::Settings<> {
protected:
  void OnLoadedUIObj() override;

private:
  void ClickBtnCopyId();
  void DeleteAccount();
  void RefreshDeleteAccount();
};
