#pragma once
// The treasure cabinet of a city: a shop that also sells the city's specialties.
#include "data/account.h"
#include "protocol/core/ItemRecords.h"

struct TreasureCabinetDataPro {
  static TreasureCabinetDataPro& Instance() { return account<TreasureCabinetDataPro>(); }

  std::vector<CLS_ShopGoodsInfo> GoodsInfo;                   // goods on sale; their Id is a ConfigCityShop::Id
  OrderedMap<std::int32_t, std::int32_t> SpecialtyGoodsInfo;  // item ids of the city's specialties, keyed by ConfigCityShop::Id
  std::int32_t Contribution = 0;                              // the player's contribution points
};
