/*
 * Declares a store tab that is filled from one row of the event's dispatch table and shows its
 * goods in a scrolling list. The page calls LoadStoreInfo when the tab is selected and again after
 * it receives awards, so loading must work repeatedly.
 */
#pragma once
// Tab with the store of the Jingzhou event. The player pays with the event's own currency.
#include "layouts/Page_Jingzhou.h"
#include "ui/ScrollList.h"

struct ConfigActivityShop;
struct ConfigJingzhouDispatch;

class JingzhouStore : public layout::JingzhouStore<> {
public:
  void LoadStoreInfo(const ConfigJingzhouDispatch& tab);

protected:
  void OnLoadedUIObj() override;

private:
  class SolJingZhouStoreItem : public UIBase {
  public:
    void LoadInfo(const ConfigActivityShop& config);

  private:
    AwardIcons Tran_Item{this, "Tran_Item"};
    Text Txt_Name{this, "Name/Txt_Name"}, Txt_Price{this, "Price/Txt_Price"}, Txt_LeftNum{this, "LeftNum/Txt_LeftNum"};
    Button Btn_Buy{this, "Btn_Buy"};
    const ConfigActivityShop* Config = nullptr;

    void OnLoadedUIObj() override;
  };

  RowTemplate<SolJingZhouStoreItem> Sol_JingZhouStoreItem{this, "Sol_JingZhouStoreItem"};
  // This list is built from the row template above, so it must stay declared after it: members are
  // initialised in the order of their declaration.
  ScrollList<SolJingZhouStoreItem> storeScroll{*this, Tran_StoreItems, Sol_JingZhouStoreItem, {.ConstraintCount = 2}};

  static void OnStoreItemBuyBtnClick(const ConfigActivityShop& goods);
  void LoadCurrencyInfo();
};
