#pragma once
// The settings of this device, and the account.
#include "layouts/Page_PersonInformation.h"

class Settings : public layout::Settings<> {
protected:
  void OnLoadedUIObj() override;

private:
  void ClickBtnCopyId();
  void DeleteAccount();
  void RefreshDeleteAccount();
};
