#pragma once
// Recipes of one kind after the other, and what has just been made.
#include "data/UserDataManager.h"
#include "features/smithy/SolScrollItem.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class SolListItem : public UIBase {
public:
  void SetData(const CLS_AwardItem& item);
  void SetData(const CLS_EquipInfo& piece);

private:
  Control<Com_PropIcon> mIcon{this, "Img_ListIcon/Com_PropIcon"};
  Text Txt_ListName{this, "Txt_ListName"}, Txt_ListNum{this, "Txt_ListNum"};

  void name(EAwardType kind, std::int32_t id);
};

class ForgePanel : public UIBase {
public:
  struct Kind {
    int goods;          // enWorkShopGoods
    const char* title;  // a text key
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

  Tran Tran_EquipTitle{this, "Tran_EquipTitle"};
  RowTemplate<SolKind> Img_BtnTag{this, "Tran_EquipTitle/Img_BtnTag"};
  Rows<SolKind> mTitleTagList{Img_BtnTag};
  Tran Tran_ScrollView{this, "Tran_ScrollView"};
  RowTemplate<SolScrollItem> Sol_ScrollItem{this, "Sol_ScrollItem"};
  ScrollList<SolScrollItem> mScrollList{*this, Tran_ScrollView, Sol_ScrollItem};
  Text Txt_NoRecipe{this, "Txt_NoRecipe"};

  Tran Tran_GoodsList{this, "Tran_GoodsList"};  // what has been made
  Image Img_EvenPointClose{this, "Tran_GoodsList/Img_EvenPointClose"};
  RowTemplate<SolListItem> Sol_ListItem{this, "Tran_GoodsList/Tran_ListParent/Sol_ListItem"};
  Rows<SolListItem> mListItemList{Sol_ListItem};

  Recipes told_;
  std::vector<Kind> kinds_;
  std::size_t chosen_ = 0;

  void TitleTagOnClickCallBack(std::size_t kind);
  void showRecipes(bool fromStart);
  void showMade(const G2C_Smith_Do& made);
};
