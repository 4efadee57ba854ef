#pragma once
// Screen of the shop. It shows the shop's pages, the goods on the selected page, and the price of the selected goods.
#include "features/market/Solitem.h"
#include "features/market/SolshopPageListItem.h"
#include "layouts/Page_Shop.h"
#include "protocol/economy/Shop.h"
#include "ui/Com_PropIcon.h"
#include "ui/Countdown.h"
#include "ui/NumberPicker.h"
#include "ui/ScrollList.h"

class Page_Shop : public layout::Page_Shop<UIRefreshed<G2C_Shop_List>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const G2C_Shop_List& list) override { showPages(list.DictPage); }

private:
  using Pages = OrderedMap<std::int32_t, CLS_ShopPageInfo>;

  Countdown time{this, "Tran_ui_r/Txt_saletime/Txt_time"};  // time until the purchase limits of the selected page are reset

  Widget<Com_PropIcon> currentPropIcon{this, "Tran_ui_r/Tran_itemInfo/Img_itemInfoIcon/Com_PropIcon"};

  ScrollList<SolshopPageListItem> tabs_{
      *this, RImg_shopPageList, Sol_shopPageListItem, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};
  ScrollList<Solitem> goods_{*this, RImg_ItemList, Sol_item, {.ConstraintCount = 2}};
  NumberPicker amount_{*this, Btn_Num, Txt_buyNum, Btn_sub, Btn_add};

  Pages dictPage;
  double listedAt_ = 0;
  std::size_t currentPageIndex = 0;  // index of the initial page, which opens if no page is selected
  std::int32_t currentPageType = -1, currentID = -1;

  void showPages(const Pages& pages);
  void buyGoodsRet(const Pages& pages) { showPages(pages); }  // called when the player has bought something
  void refreshGoodsRet(const G2C_Refresh_Diamond_Store& store) {  // called when the player has paid for new purchase limits
    currentID = -1;
    showPages(store.DictPage);
  }
  void storePages(Pages pages);
  void openPage(std::int32_t page);
  void showPage(bool fromStart);
  std::int32_t presetPage() const;
  void showTime();
  void select(std::int32_t goods);
  void showLimit();
  void refreshCost();
  void buyClick();
};
