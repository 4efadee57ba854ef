#pragma once
// Shop that sells goods for merit. Each item needs an office and has a daily limit.
#include "features/country/CountryConfirm.h"
#include "layouts/Page_Country.h"
#include "ui/ScrollList.h"
#include "ui/SolAwordItem.h"

struct ConfigCountryShop;

class SolCountryStoreItem : public layout::SolCountryStoreItem<CountryPanel> {
public:
  void InitData(const ConfigCountryShop& shopitem);

protected:
  void OnLoadedUIObj() override;

private:
  const ConfigCountryShop* goods_ = nullptr;

  void BuyCountryStoreItem();
};

class CountryStore : public layout::CountryStore<> {
public:
  void RefreshCountryStore();

private:
  ScrollList<SolCountryStoreItem> list_{*this,
                                        Tran_StoreItemList,
                                        Sol_CountryStoreItem,
                                        {.cellsize = glm::vec2(610, 180), .ConstraintCount = 2, .childOnTouch = true}};
};
