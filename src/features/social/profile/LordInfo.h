#pragma once
// First tab of the profile: the player's data and motto, and buttons for his name and account.
#include "features/social/profile/LordButtons.h"
#include "layouts/Page_PersonInformation.h"
#include "ui/LordHead.h"

class LordInfo : public layout::LordInfo<> {
protected:
  void OnLoadedUIObj() override;

private:
  std::string PersonSign;  // the player's motto, as stored on the server

  void show();
  void showLevel();
  void ClickVip();
  void Btn_JueWeiClick();

  void Txt_SignClick();
  void saveSignature();
};
