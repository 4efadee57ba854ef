/*
 * Compiles the dictionary code for the fifteen row types of offers. Both includes must come before
 * the instantiations, which need the complete row types and the definitions of the template's
 * members.
 */
#include "data/tables/offers.h"

#include "data/read_table.h"

// The enum ERechargeType gets no dictionary, since it isn't a table row.
template class DataConfigDictionary<ConfigRecharge>;
template class DataConfigDictionary<ConfigPreference>;
template class DataConfigDictionary<ConfigFirstRecharge>;
template class DataConfigDictionary<ConfigRechargeGift>;
template class DataConfigDictionary<ConfigLimitRecharge>;
template class DataConfigDictionary<ConfigLimitRechargeDaily>;
template class DataConfigDictionary<ConfigTotalBuyGift>;
template class DataConfigDictionary<ConfigFund>;
template class DataConfigDictionary<ConfigFundGift>;
template class DataConfigDictionary<ConfigMemberCard>;
template class DataConfigDictionary<ConfigGetEnergy>;
template class DataConfigDictionary<ConfigGiftbagDaily>;
template class DataConfigDictionary<ConfigGiftbagLevel>;
template class DataConfigDictionary<ConfigGiftbagMonthly>;
template class DataConfigDictionary<ConfigGiftbagMustBuy>;
