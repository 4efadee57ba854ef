#pragma once
// Settings of this device, and actions for the account.
#include "layouts/Page_PersonInformation.h"

class Settings : public layout::Settings<> {
protected:
  void OnLoadedUIObj() override;

private:
  void ClickBtnCopyId();
  void DeleteAccount();
  void RefreshDeleteAccount();
};
