/*
 * Instantiates the table dictionary for the trading house, the shops and the draws of generals.
 */
#include "data/tables/market.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigAuction>;
template class DataConfigDictionary<ConfigShopPage>;
template class DataConfigDictionary<ConfigShopGoods>;
template class DataConfigDictionary<ConfigShopQuick>;
template class DataConfigDictionary<ConfigShopUnmatched>;
template class DataConfigDictionary<ConfigCityShop>;
// In a row that nothing has filled, TimeOpen is "0" but TimeEnd is empty.
template class DataConfigDictionary<ConfigDraw>;
template class DataConfigDictionary<ConfigDrawAward>;
