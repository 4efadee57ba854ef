#pragma once
// The cities of the player's clan, grouped by region of the map (ConfigState). No screen uses this class yet.
#include <map>
#include <optional>
#include <vector>

#include "app/Singleton.h"
#include "protocol/social/Guild.h"

class ClanManager : public Singleton<ClanManager> {
public:
  using Cities = OrderedMap<std::int32_t, CLS_CityInfo4Guild>;  // keyed by ConfigCity::Id

  std::map<std::int32_t, Cities> Dic_NowCity;  // keyed by ConfigState::Id; only regions where the clan has cities

  void SortCity(const std::vector<CLS_CityInfo4Guild>& city_list);  // replaces the stored cities with this list
  std::optional<Cities> GetStateDic(std::int32_t _state_id) const;  // std::nullopt if ConfigState has no such row

private:
  friend Singleton;
  ClanManager() = default;
};
