#pragma once
// Announces a new title of nobility and its bonuses. Awards that arrive with the title are shown after this screen has closed.
#include "layouts/Page_Title_Promotion.h"
#include "ui/Rows.h"

class Page_Title_Promotion : public layout::Page_Title_Promotion<> {
protected:
  void OnLoadedUIObj() override;

private:
  class SolBonus : public UIBase {
  public:
    void show(const char* name, double before, double now);

  private:
    Text Txt_name{this, "Txt_name"}, Txt_old{this, "Txt_old"}, Txt_Add{this, "Txt_Add"};
  };

  RowTemplate<SolBonus> Sol_bonus{this, "Img_Mask_bg/Tran_TitleUp/Tran_Bonuses/Sol_bonus"};
  Rows<SolBonus> bonuses_{Sol_bonus};

  void SetTitleInfo(int title);
  void ClickBgCloseUi();
};
