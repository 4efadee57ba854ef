/*
 * Groups a flat list of cities by the State of their config row; lookups by region then read that
 * map until the next SortCity call rebuilds it.
 */
#include "features/unopened/clan/ClanManager.h"

#include "data/tables/countries.h"

void ClanManager::SortCity(const std::vector<CLS_CityInfo4Guild>& city_list) {
  Dic_NowCity.clear();
  for (const auto& city : city_list)
    if (const auto* row = ConfigUtil::mConfigCityData[city.Uid]; row && ConfigUtil::mConfigStateData.ContainsKey(row->State))
      Dic_NowCity[row->State][city.Uid] = city;
}

// A known region without cities gives an empty map, which callers can tell from an unknown id.
std::optional<ClanManager::Cities> ClanManager::GetStateDic(std::int32_t _state_id) const {
  if (const auto held = Dic_NowCity.find(_state_id); held != Dic_NowCity.end()) return held->second;
  return ConfigUtil::mConfigStateData.ContainsKey(_state_id) ? std::optional(Cities()) : std::nullopt;
}
