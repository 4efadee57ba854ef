#pragma once
// The cities of the world map: their owners, and whether the player can attack or defend them.
#include <cstdint>
#include <optional>

#include "data/account.h"
#include "engine/ordered_map.h"
#include "protocol/world/Strategy.h"
#include "stores/MapCityData.h"

// Reasons why the player can't fight for a city. If several apply, only the first is reported.
enum class SiegeObstacle { NoClan, Protected, Neutral, OtherState, NotConnected, Allied };

class MapCities {
public:
  OrderedMap<std::int32_t, MapCityData> citysDic;           // cities in the scene of the world map, keyed by city id
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;  // latest data from the server, keyed by city id
  CLS_MetroPvpInfo mMetroPvpInfo;
  G2C_Strategy_CityInfo mCurCityInfo;  // most recent answer about a single city
  void SetCityData(MapCityData cData);
  void InitWorldMapCityData();  // updates citysDic from DictCity

  static EOwnership GetCityOwnership(std::int32_t city);
  static bool IscCould(std::int32_t id);  // the city is neutral
  static bool canEnter(std::int32_t id);
  bool WhetherTheAlliance(std::int32_t id) const;
  bool WhetherIsOurCity(std::int32_t id) const;  // also sets BigMapPvpDataPro::IsAttack
  bool ConnectedCityIsOurOrAlliance(std::int32_t id) const;
  bool CityIsProtected(std::int32_t id) const;
  bool PlayerOwnershipHaveCity() const;
  std::optional<SiegeObstacle> siegeObstacle(std::int32_t id) const;
  // Returns true if the clan can attack the city, and the city isn't neutral and borders one of the clan's cities. If the clan
  // has no city, returns true for any city that it can attack.
  bool isNextTarget(std::int32_t id) const;
  bool isCountyContestOpen(std::int32_t id) const;
  bool isRoyalContestOpen(std::int32_t id) const;

private:
  EOwnership ownershipOf(std::int32_t id) const;
};

inline MapCities& mapCities() { return account<MapCities>(); }
