#pragma once
// The world map: three countries, their states and the cities in the states. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A country.
struct ConfigCountry {
  std::int32_t CountryId{};
  std::string CountryType;
  std::string Name;
  std::string Icon, Icon2, Icon3;
  std::string State;
  std::int32_t Capital{};
};

// A state, which is a region of the world map with five cities.
struct ConfigState {
  std::int32_t Id{};
  std::string Name;
  std::string Resource, Icon;
  std::int32_t Country{};
  std::string City;
  std::int32_t NeutralCity{};
  std::string Coordinate;
  std::string DistancesTime;
};

// A city on the world map. Each state has five cities.
struct ConfigCity {
  std::int32_t Id{};
  std::string Name;
  std::int32_t State{};
  std::int32_t Num{};
  std::int32_t CityType{};
  std::int32_t Neutral{};
  std::int32_t Activity{};
  std::string Neigbhors, Distances;
  std::int32_t ReviveTime{};
  std::string Commander;
  std::string CityBuffId;
  std::int32_t BuildLimit{};
  std::string FirstAward;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigCountry> mConfigCountryData;
inline constinit const DataConfigDictionary<ConfigState> mConfigStateData;
inline constinit const DataConfigDictionary<ConfigCity> mConfigCityData;

}  // namespace ConfigUtil
