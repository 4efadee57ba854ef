#pragma once
// Signing in once a day. Each time brings the next award of the period, whatever the date; missed days are made up for ingots.
#include "protocol/activity/Sign.h"
#include "ui/Countdown.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

struct ConfigSign;

class SolSignInItem : public UIBase {
public:
  void setData(const ConfigSign& day, const CLS_SignInfo& signs);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override {
    setOnClick([this] { tapped(); }, node());
  }

private:
  Text Txt_SignInItemIndex{this, "Image (1)/Txt_SignInItemIndex"}, Txt_SignInItemNumber{this, "Txt_SignInItemNumber"};
  Tran Tran_SignInItemIcon{this, "Tran_SignInItemIcon"}, eff_ui_qiandao{this, "eff_ui_qiandao"};
  Image Img_VipLive{this, "Img_VipLive"}, Img_Sign{this, "Img_Sign"}, Img_OnTheDay{this, "Img_OnTheDay"};
  Text Txt_VipLive{this, "Img_VipLive/Txt_VipLive"};

  Ref<class Com_PropIcon> solIconItem;
};

class Page_SignIn : public UIBase {
public:
  static double getSugre(double timesBefore);  // the ingots that making up for a day costs

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_SignIn{this, "Tran_SignIn"}, Tran_SignInTitel{this, "Tran_SignIn/Tran_SignInTitel"};
  Countdown Txt_Time{this, "Tran_SignIn/Txt_Time"};
  Text Txt_NumberOfTimes{this, "Tran_SignIn/Txt_NumberOfTimes"};
  Button Btn_Retroactive{this, "Tran_SignIn/Btn_Retroactive"};
  Button Btn_Help{this, "Tran_SignIn/Btn_Help"}, Btn_Close{this, "Tran_SignIn/Btn_Close"};
  Tran Tran_List{this, "Tran_SignIn/Tran_List"};
  RowTemplate<SolSignInItem> Sol_SignInItem{this, "Tran_SignIn/Tran_List/Sol_SignInItem"};
  ScrollList<SolSignInItem> mScroll{*this, Tran_List, Sol_SignInItem,
                                    {.cellsize = glm::vec2(140, 170), .ConstraintCount = 6, .childOnTouch = true}};

  CLS_SignInfo mdata;

  template <class Answer>
  void showWhenTold();
  void CreateData();
  void ItemOnClick(int day);
  void Btn_RetroactiveClick();
};
