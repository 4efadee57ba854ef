#pragma once
// Creating a lord, first step: sex and name.
#include "layouts/Page_character.h"

class Page_character : public layout::Page_character<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct Choice {  // controls for one sex
    Image frame, selectedFrame, word;
    Tran figure;
  };
  Choice male{{this, "character/right/Tran_man/Img_manrenwuxianzedi"},
              {this, "character/right/Tran_man/Img_manrenwuxuanzhong"},
              {this, "character/Tran_LeftBg/Img_MaleWord"},
              {this, "character/Tran_LeftBg/Tran_Spine_Male"}};
  Choice female{{this, "character/right/Tran_woman/Img_womanrenwuxianzedi"},
                {this, "character/right/Tran_woman/Img_womanrenwuxuanzhong"},
                {this, "character/Tran_LeftBg/Img_FemaleWord"},
                {this, "character/Tran_LeftBg/Tran_Spine_Female"}};

  void choose(int sex);  // selects a sex; if it has changed, proposes a new name
  void SetCharacterClick(int sex);
  void Btn_rangenameClick();
  void Btn_CreateTheRoleClick();
  void ClosePageCharacter();
};
