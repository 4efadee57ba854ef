#pragma once
// The player has risen in nobility: what that brings. Rewards that came with it were held back until this is closed.
#include "ui/Rows.h"

class Page_Title_Promotion : public UIBase {
public:
  bool back() override { return ClickBgCloseUi(), true; }

protected:
  void OnLoadedUIObj() override;

private:
  class SolBonus : public UIBase {
  public:
    void show(const char* name, double before, double now);

  private:
    Text Txt_name{this, "Txt_name"}, Txt_old{this, "Txt_old"}, Txt_Add{this, "Txt_Add"};
  };

  Image Img_Mask_bg{this, "Img_Mask_bg"};
  Image Img_OldTitle{this, "Img_Mask_bg/Tran_TitleUp/Img_OldTitle"}, Img_NewTitle{this, "Img_Mask_bg/Tran_TitleUp/Img_NewTitle"};
  Text Txt_OldTitleName{this, "Img_Mask_bg/Tran_TitleUp/Img_OldTitle/Txt_OldTitleName"};
  Text Txt_NewTitleName{this, "Img_Mask_bg/Tran_TitleUp/Img_NewTitle/Txt_NewTitleName"};
  RowTemplate<SolBonus> Sol_bonus{this, "Img_Mask_bg/Tran_TitleUp/Tran_Bonuses/Sol_bonus"};
  Rows<SolBonus> bonuses_{Sol_bonus};

  void SetTitleInfo(int title);
  void ClickBgCloseUi();
};
