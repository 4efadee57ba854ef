/*
 * Compiles the dictionary code for the row types of city battles, banks and countries. Each line
 * makes the compiler emit the template's members for one type, as far as their definitions are
 * visible here.
 */
#include "data/tables/wars.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigKingCityAward>;
template class DataConfigDictionary<ConfigKingCityKeeper>;
template class DataConfigDictionary<ConfigKingCityRankAward1>;
template class DataConfigDictionary<ConfigKingCityRankAward2>;
template class DataConfigDictionary<ConfigCityBattleAward>;
template class DataConfigDictionary<ConfigCityKeeper>;
template class DataConfigDictionary<ConfigBankMain>;
template class DataConfigDictionary<ConfigBankActive>;
template class DataConfigDictionary<ConfigBankNew>;
template class DataConfigDictionary<ConfigBankTotalDmg>;
// The three zone types are distinct to the compiler despite their similar names, so none of these
// lines can stand in for another.
template class DataConfigDictionary<ConfigBankZone>;
template class DataConfigDictionary<ConfigBankZoneFR>;
template class DataConfigDictionary<ConfigBankZonePR>;
template class DataConfigDictionary<ConfigBankCountryPR>;
template class DataConfigDictionary<ConfigCountryCorps>;
template class DataConfigDictionary<ConfigCountryOfficial>;
template class DataConfigDictionary<ConfigCountryPolicy>;
template class DataConfigDictionary<ConfigCountryShop>;
template class DataConfigDictionary<ConfigCountryTarget>;
