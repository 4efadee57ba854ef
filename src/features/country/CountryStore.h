#pragma once
// Goods for merit. Each needs an office, and may be bought a few times a day.
#include "ui/Countdown.h"
#include "features/country/CountryConfirm.h"
#include "ui/ScrollList.h"
#include "ui/SolAwordItem.h"

struct ConfigCountryShop;

class SolCountryStoreItem : public CountryPanel {
public:
  void InitData(const ConfigCountryShop& shopitem);

protected:
  void OnLoadedUIObj() override;

private:
  Control<SolAwordItem> Img_Item{this, "Img_Item"};
  Text Txt_Name{this, "Txt_Name"}, Txt_Price{this, "Txt_Price"}, Txt_State{this, "Txt_State"};
  Button Btn_Buy{this, "Btn_Buy"};
  const ConfigCountryShop* goods_ = nullptr;

  void BuyCountryStoreItem();
};

class CountryStore : public UIBase {
public:
  void RefreshCountryStore();

private:
  Countdown Txt_StoreResetTime{this, "Txt_StoreResetTime"};
  Text Txt_OwnCurrency{this, "Txt_OwnCurrency"};
  Tran Tran_StoreItemList{this, "Tran_StoreItemList"};
  RowTemplate<SolCountryStoreItem> Sol_CountryStoreItem{this, "Sol_CountryStoreItem"};
  ScrollList<SolCountryStoreItem> list_{*this,
                                        Tran_StoreItemList,
                                        Sol_CountryStoreItem,
                                        {.cellsize = glm::vec2(610, 180), .ConstraintCount = 2, .childOnTouch = true}};
};
