#pragma once
// The making of a lord, second step: the country, picked on the map or drawn by the server.
#include "engine/tween.h"
#include "layouts/Page_ChosenPlaceOfBirth.h"
#include "protocol/core/Login.h"

class Page_ChosenPlaceOfBirth : public layout::Page_ChosenPlaceOfBirth<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct Country {
    Tran button;      // its "Image" says that the country is full
    Image highlight;  // with the country's name in it
    Tran banner;
  };
  Country countries[3]{{{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei/Img_Wei"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wei/Tran_WeiQi"}},
                       {{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su/Img_Su"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Su/Tran_SuQi"}},
                       {{this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu/Img_Wu"},
                        {this, "Tran_ChosenPlaceOfBirth/mapBg/Tran_ChoosePanel/Tran_Wu/Tran_WuQi"}}};

  std::function<void()> confirmed;  // what the dialog's OK does
  bool _isTween = false;            // the lord is there: no way back any more
  bool completed = false;           // the story was left: the game begins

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
