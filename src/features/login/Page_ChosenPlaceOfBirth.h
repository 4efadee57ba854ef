#pragma once
// The making of a lord, second step: the country, picked on the map or drawn by the server.
#include "engine/tween.h"
#include "protocol/core/Login.h"
#include "ui/UIBase.h"

class Page_ChosenPlaceOfBirth : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  struct Country {
    Tran button;
    Image full, highlight, name;
    Tran banner;
  };
  Country countries[3]{{{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei/Image"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei/Img_Wei"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei/Img_Wei/Img_weizi"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei/Tran_WeiQi"}},
                       {{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su/Image"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su/Img_Su"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su/Img_Su/Img_Suzi"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su/Tran_SuQi"}},
                       {{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu/Image"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu/Img_Wu"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu/Img_Wu/Img_Wuzi"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu/Tran_WuQi"}}};
  Tran Tran_ChosenPlaceOfBirth{this, "Tran_ChosenPlaceOfBirth"};
  Button Btn_SureShosen{this, "Tran_ChosenPlaceOfBirth/mapBg/Btn_SureShosen"};
  Text Txt_CPOBqueding{this, "Tran_ChosenPlaceOfBirth/mapBg/Btn_SureShosen/Txt_CPOBqueding"};
  Button Btn_Casual{this, "Tran_ChosenPlaceOfBirth/mapBg/Btn_Casual"};
  Text Txt_casual{this, "Tran_ChosenPlaceOfBirth/mapBg/Btn_Casual/Txt_casual"};
  Text Txt_Zeng{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_SweetCasual/Txt_Zeng"};
  Text Txt_biCount{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_SweetCasual/Txt_Zeng/Txt_biCount"};
  Tran Tran_TopBg{this, "Tran_TopBg"};

  Tran Tran_Confirm{this, "Tran_Confirm"};
  Text Txt_Choosenotic{this, "Tran_Confirm/ImageBgD/Txt_Choosenotic"};
  Text Txt_Desc1{this, "Tran_Confirm/ImageBgD/Txt_Desc1"}, Txt_Desc2{this, "Tran_Confirm/ImageBgD/Txt_Desc1/Txt_Desc2"};
  Button Btn_Calcel{this, "Tran_Confirm/Tran_Choose/Btn_Calcel"}, Btn_OK{this, "Tran_Confirm/Tran_Choose/Btn_OK"};
  Text Txt_101{this, "Tran_Confirm/Tran_Choose/Btn_Calcel/Txt_101"}, Txt_100{this, "Tran_Confirm/Tran_Choose/Btn_OK/Txt_100"};

  std::function<void()> confirmed;  // what the dialog's OK does
  bool _isTween = false;            // the country is being drawn: there is no way back any more

  void ReciveLoginListState();
  void MapClick(int countryId);
  void highlight(int index);  // this country alone, or none
  void ask(const std::string& text, bool canCancel, std::function<void()> then);
  void Btn_OpenChosenPlaceOfBirthConfirm();
  void Btn_CasualClick();
  void create(int countryId);
  void RefreshPlayerCreat(const G2C_Login_PlayerCreate& answer);
  void TweenBanner(int countryId);
  void PlayerCreate();
  static std::string nameOf(int countryId);
  static void openPreface();
};
