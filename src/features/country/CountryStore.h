#pragma once
// The country's shop. The player pays with merit. Each item on sale requires an office (official rank) and has a daily limit.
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

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolCountryStoreItem> list_{*this,
                                        Tran_StoreItemList,
                                        Sol_CountryStoreItem,
                                        {.cellsize = glm::vec2(610, 180), .ConstraintCount = 2, .childOnTouch = true}};
};
