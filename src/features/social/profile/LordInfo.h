#pragma once
// The first page of the profile: who the lord is, his motto, and what is to be done about his name and account.
#include "features/social/profile/LordButtons.h"
#include "ui/LordHead.h"

class LordInfo : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Image Img_head{this, "Tran_Head/Img_head"}, Img_HeadFrame{this, "Tran_Head/Img_HeadFrame"}, Img_VIP{this, "Tran_Head/Img_VIP"};
  Image Img_country{this, "Tran_Head/Img_country"};
  Text Txt_Playergrade{this, "Tran_Head/Txt_Playergrade"}, Txt_playerIdName{this, "Tran_Head/Txt_playerIdName"};
  Button Btn_changeName{this, "Tran_Head/Btn_changeName"}, Btn_JW{this, "Tran_Head/Btn_JW"};
  Text Txt_JW{this, "Tran_Head/Btn_JW/Txt_JW"};
  Text Txt_UpLoadIcon{this, "Tran_Head/Txt_UpLoadIcon"};
  Tran Tran_MaleRole{this, "Tran_MaleRole"}, Tran_FemaleRole{this, "Tran_FemaleRole"};

  Text Txt_ZhouStateName{this, "Tran_Details/Txt_ZhouStateName"}, Txt_nationName{this, "Tran_Details/Txt_nationName"};
  Image Img_blueprogress{this, "Tran_Details/Img_blueprogress"};
  Text Txt_ExpPratal{this, "Tran_Details/Txt_ExpPratal"}, Txt_PowerNum{this, "Tran_Details/Txt_PowerNum"};
  Text Txt_VersionNumber{this, "Tran_Details/Txt_VersionNumber"};

  Text Txt_signature{this, "Tran_Motto/Txt_signature"};
  Input Ipt_signature{this, "Tran_Motto/Ipt_signature"};

  Control<LordButtons> Tran_Buttons{this, "Tran_Buttons"};

  std::string PersonSign;  // the motto that the server has

  void show();
  void showLevel();
  void ClickVip();
  void Btn_JueWeiClick();

  void showSignature(const std::string& signature);
  void Txt_SignClick();
  void saveSignature();
};
