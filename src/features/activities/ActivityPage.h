#pragma once
// What the hub and the city's board have in common: a row of cards that gives way to the details of one, or to the gift code.
#include "features/activities/ActivityStatus.h"
#include "features/activities/SiegeRules.h"

class ActivityPage : public UIBase {
protected:
  static constexpr int siegeRules = 1001, metropolises = 1002, giftCode = 9999;

  struct Activity {
    std::int32_t id;
    std::string name, desc, desc2, picture;
  };

  void load(std::string_view title, std::string listTitle, std::string help);
  void showDetail(const Activity& activity);  // but for its status, and what only one of the two screens has
  virtual void showList();

  bool mJump = false;  // a link led right to a detail: back leaves the screen

  Tran Tran_ActiveDicScrollArea{this, "Tran_ActiveDic/Tran_ActiveDicScrollArea"};
  Text Txt_CommonDec{this, "Tran_Common/Txt_CommonDec"};
  ActivityStatus status_{this, "Tran_Common/Txt_Common3", "Tran_Common/Txt_Common4"};

private:
  Tran Tran_UIHead{this, "Tran_UIHead"}, Tran_ActiveDic{this, "Tran_ActiveDic"}, Tran_Common{this, "Tran_Common"};
  Image Img_CommonIcon{this, "Tran_Common/Img_CommonIcon"};
  Text Txt_Common1{this, "Tran_Common/Txt_Common1"}, Txt_Common2{this, "Tran_Common/Txt_Common2"};
  Control<SiegeRules> Tran_GongScrollArea{this, "Tran_Common/Tran_GongScrollArea"};

  Tran Tran_CDKEY{this, "Tran_CDKEY"};
  Text Txt_CdkDes{this, "Tran_CDKEY/Txt_CdkDes"};
  Input Tran_CDKEYInput{this, "Tran_CDKEY/Tran_CDKEYInput"};
  Button Btn_YesCDKEY{this, "Tran_CDKEY/Btn_YesCDKEY"};

  Ref<Com_UiTitle> title_;
  std::string listTitle_;

  void ChangeActivity(std::int32_t id);  // 0: the list
  void ClickClose();
  void ClickYesCdk();
};
