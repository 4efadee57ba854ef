#pragma once
// The shop: its pages, the goods of one, and the chosen of them with what it costs.
#include "features/market/Solitem.h"
#include "features/market/SolshopPageListItem.h"
#include "protocol/economy/Shop.h"
#include "ui/Com_PropIcon.h"
#include "ui/Countdown.h"
#include "ui/NumberPicker.h"
#include "ui/ScrollList.h"

class Page_Shop : public UIRefreshed<G2C_Shop_List> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const G2C_Shop_List& list) override;

private:
  using Pages = OrderedMap<std::int32_t, CLS_ShopPageInfo>;

  Tran Tran_TopBg{this, "Tran_TopBg"};
  Tran Tran_ui_l{this, "Tran_ui_l"}, Tran_ui_r{this, "Tran_ui_r"};
  Tran RImg_shopPageList{this, "Tran_ui_l/RImg_shopPageList"};
  RowTemplate<SolshopPageListItem> Sol_shopPageListItem{this, "Tran_ui_l/RImg_shopPageList/Sol_shopPageListItem"};
  Tran RImg_ItemList{this, "Tran_ui_l/RImg_ItemList"};
  RowTemplate<Solitem> Sol_item{this, "Tran_ui_l/RImg_ItemList/Sol_item"};
  Tran Txt_saletime{this, "Tran_ui_r/Txt_saletime"};
  Countdown time{this, "Tran_ui_r/Txt_saletime/Txt_time"};  // until the page has new goods

  Tran Tran_itemInfo{this, "Tran_ui_r/Tran_itemInfo"};
  Control<Com_PropIcon> currentPropIcon{this, "Tran_ui_r/Tran_itemInfo/Img_itemInfoIcon/Com_PropIcon"};
  Text Txt_infoName{this, "Tran_ui_r/Tran_itemInfo/Txt_infoName"}, Txt_infoDec{this, "Tran_ui_r/Tran_itemInfo/Txt_infoDec"};
  Text Txt_canBuyTxt{this, "Tran_ui_r/Tran_itemInfo/Txt_canBuyTxt"},
      Txt_canBuyNumer{this, "Tran_ui_r/Tran_itemInfo/Txt_canBuyNumer"};
  Tran Tran_sale{this, "Tran_ui_r/Tran_itemInfo/Tran_sale"};
  Image Img_oldMoneyType{this, "Tran_ui_r/Tran_itemInfo/Tran_sale/Txt_oldPrice11/Img_oldMoneyType"};
  Text Txt_oldPrice{this, "Tran_ui_r/Tran_itemInfo/Tran_sale/Txt_oldPrice11/Txt_oldPrice"};
  Image Img_nowMoneyType{this, "Tran_ui_r/Tran_itemInfo/Tran_sale/Txt_nowPrice22/Img_nowMoneyType"};
  Text Txt_nowPrice{this, "Tran_ui_r/Tran_itemInfo/Tran_sale/Txt_nowPrice22/Txt_nowPrice"};
  Button Btn_buy{this, "Tran_ui_r/Tran_itemInfo/Btn_buy"}, Btn_Num{this, "Tran_ui_r/Tran_itemInfo/Btn_Num"};
  Button Btn_add{this, "Tran_ui_r/Tran_itemInfo/Btn_add"}, Btn_sub{this, "Tran_ui_r/Tran_itemInfo/Btn_sub"};
  Text Txt_buyNum{this, "Tran_ui_r/Tran_itemInfo/Btn_Num/Txt_buyNum"};
  Image Img_costnowMoneyType{this, "Tran_ui_r/Tran_itemInfo/Img_costnowMoneyType"};
  Text Txt_totelCost{this, "Tran_ui_r/Tran_itemInfo/Txt_totelCost"};
  Tran Tran_own{this, "Tran_ui_r/Tran_itemInfo/Tran_own"};
  Image Img_OwnMoneyType{this, "Tran_ui_r/Tran_itemInfo/Tran_own/Img_OwnMoneyType"};
  Text Txt_OwnMoneyTypeNum{this, "Tran_ui_r/Tran_itemInfo/Tran_own/Txt_OwnMoneyTypeNum"};

  ScrollList<SolshopPageListItem> tabs_{
      *this, RImg_shopPageList, Sol_shopPageListItem, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};
  ScrollList<Solitem> goods_{*this, RImg_ItemList, Sol_item, {.ConstraintCount = 2}};
  NumberPicker amount_{*this, Btn_Num, Txt_buyNum, Btn_sub, Btn_add};

  Pages dictPage;
  double listedAt_ = 0;
  std::size_t currentPageIndex = 0;  // shown at first, and with new goods
  std::int32_t currentPageType = -1, currentID = -1;

  void buyGoodsRet(const Pages& pages);
  void take(Pages pages);
  void openPage(std::int32_t page);
  void showPage(bool fromStart);
  std::int32_t presetPage() const;
  void showTime();
  void select(std::int32_t goods);
  void showLimit();
  void refreshCost();
  void buyClick();
};
