#pragma once
// Second step of creating a lord (the player's character). The player picks his country on a map, or lets the server choose one.
#include "engine/tween.h"
#include "layouts/Page_ChosenPlaceOfBirth.h"
#include "protocol/core/Login.h"

class Page_ChosenPlaceOfBirth : public layout::Page_ChosenPlaceOfBirth<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct Country {
    Tran button;      // its child "Image" is visible if the country accepts no more players
    Image highlight;  // contains the country's name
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

  std::function<void()> confirmed;  // called when the player taps OK in the dialog
  bool _isTween = false;            // true once the server has created the lord; the player can't go back then
  bool completed = false;           // true once the player has finished or skipped the opening story

  void ReciveLoginListState();
  void MapClick(int countryId);
  void highlight(int index);  // highlights only the country countries[index]; -1: none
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
