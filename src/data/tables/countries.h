#pragma once
// The world map: three countries, their states and the cities in the states. Names are text keys. Lists of ids are joined by "|".
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigCountry {
  std::int32_t CountryId{};
  std::string CountryType;
  std::string Name;
  std::string Icon, Icon2, Icon3;  // emblem; banner; flag that is shown beside city names on the world map
  std::string State;               // ids of the country's states
  std::int32_t Capital{};          // id of a city
};

struct ConfigState {
  std::int32_t Id{};
  std::string Name;
  std::string Resource, Icon;  // sprites of the state's map and name plate
  std::int32_t Country{};
  std::string City;
  std::int32_t NeutralCity{};
  std::string Coordinate;     // position of the building for map events, relative to the player's city: "x|z"
  std::string DistancesTime;  // marching seconds to states 1, 2, 3 and so on, joined by "|"
};

struct ConfigCity {
  std::int32_t Id{};
  std::string Name;
  std::int32_t State{};
  std::int32_t Num{};       // number of the city in the 3D scene of the world map (MapCity::num)
  std::int32_t CityType{};  // kind of city, such as a town (ECityType)
  std::int32_t Neutral{};   // 1: a neutral city; clans can attack it only during a contest
  std::int32_t Activity{};  // 1: the city has a contest, and can be attacked only while the contest is open
  std::string Neigbhors, Distances;
  std::int32_t ReviveTime{};
  std::string Commander;
  std::string CityBuffId;  // the city's bonuses at level 1 (ConfigCityBuff::Id)
  std::int32_t BuildLimit{};
  std::string FirstAward;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigCountry> mConfigCountryData;
inline constinit const DataConfigDictionary<ConfigState> mConfigStateData;
inline constinit const DataConfigDictionary<ConfigCity> mConfigCityData;

}  // namespace ConfigUtil
