#pragma once
// Panel of the smithy that lists the recipes of the selected kind. Also shows the products that the player has just made.
#include "features/smithy/ProductDescription.h"
#include "features/smithy/SolListItem.h"
#include "features/smithy/SolScrollItem.h"
#include "layouts/Page_WorkShop.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class ForgePanel : public layout::ForgePanel<> {
public:
  struct Kind {
    int goods;          // enWorkShopGoods
    const char* title;  // text key
  };
  void show(std::vector<Kind> kinds, std::size_t chosen);

protected:
  void OnLoadedUIObj() override;

private:
  class SolKind : public UIBase {
  public:
    Toggle Tog_kind{this, "Tog_kind"};
    Text Txt_kind{this, "Tog_kind/Txt_kind"};
  };

  RowTemplate<SolKind> Img_BtnTag{this, "Tran_EquipTitle/Img_BtnTag"};
  Rows<SolKind> mTitleTagList{Img_BtnTag};
  ScrollList<SolScrollItem> mScrollList{*this, Tran_ScrollView, Sol_ScrollItem};

  Rows<SolListItem> mListItemList{Sol_ListItem};

  std::optional<Recipes> recipes_;
  std::vector<Kind> kinds_;
  std::size_t chosen_ = 0;
  int mNowNum = 0;  // how many of the product the player owned before he made a new one

  void TitleTagOnClickCallBack(std::size_t kind);
  void showRecipes();
  void showMade(const G2C_Smith_Do& made);
  void SureBtnOnClick();
};
