/*
 * Instantiates the table dictionary for the lord's levels, privileges, prices, titles and
 * invitations, and for game servers.
 */
#include "data/tables/lord.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigRoleLevel>;
template class DataConfigDictionary<ConfigHeadIcon>;
// columnWithZeros names the Id column here, since 0 is a real VIP level.
template class DataConfigDictionary<ConfigVipPrivilege>;
template class DataConfigDictionary<ConfigBuyCost>;
template class DataConfigDictionary<ConfigNobility>;
template class DataConfigDictionary<ConfigOutBuffChange>;
template class DataConfigDictionary<ConfigServerGame>;
template class DataConfigDictionary<ConfigFriendAward>;
