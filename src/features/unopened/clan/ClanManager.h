#pragma once
// The clan's cities, filed by the state that they lie in: for a list by state, which no screen has yet.
#include <map>
#include <optional>
#include <vector>

#include "app/Singleton.h"
#include "protocol/social/Guild.h"

class ClanManager : public Singleton<ClanManager> {
public:
  using Cities = OrderedMap<std::int32_t, CLS_CityInfo4Guild>;  // by id

  std::map<std::int32_t, Cities> Dic_NowCity;  // the states in which it holds any

  void SortCity(const std::vector<CLS_CityInfo4Guild>& city_list);  // in place of those filed before
  std::optional<Cities> GetStateDic(std::int32_t _state_id) const;  // none where there is no such state

private:
  friend Singleton;
  ClanManager() = default;
};
