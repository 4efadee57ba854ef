#pragma once
// First step of creating a lord (the player's character): the player chooses a man or a woman, and a name.
#include "layouts/Page_character.h"

class Page_character : public layout::Page_character<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct Choice {  // the controls for the man or for the woman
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

  void choose(int sex);  // 0: man, 1: woman. Proposes a new name if the choice has changed
  void SetCharacterClick(int sex);
  void Btn_rangenameClick();
  void Btn_CreateTheRoleClick();
  void ClosePageCharacter();
};
