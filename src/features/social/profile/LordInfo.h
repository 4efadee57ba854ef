#pragma once
// The first page of the profile: who the lord is, his motto, and what is to be done about his name and account.
#include "features/social/profile/LordButtons.h"
#include "layouts/Page_PersonInformation.h"
#include "ui/LordHead.h"

class LordInfo : public layout::LordInfo<> {
protected:
  void OnLoadedUIObj() override;

private:
  std::string PersonSign;  // the motto that the server has

  void show();
  void showLevel();
  void ClickVip();
  void Btn_JueWeiClick();

  void Txt_SignClick();
  void saveSignature();
};
