#pragma once
// The cities of the world map: who holds which, and where the player may fight.
#include <cstdint>
#include <optional>

#include "data/account.h"
#include "engine/ordered_map.h"
#include "protocol/world/Strategy.h"
#include "stores/MapCityData.h"

// What keeps the player from the fight for a city, in the order in which he is told.
enum class SiegeObstacle { NoClan, Protected, Neutral, OtherState, NotConnected, Allied };

class MapCities {
public:
  OrderedMap<std::int32_t, MapCityData> citysDic;           // as the map's scene places them
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;  // the server's records
  CLS_MetroPvpInfo mMetroPvpInfo;
  G2C_Strategy_CityInfo mCurCityInfo;  // asked for last
  void SetCityData(MapCityData cData);
  void InitWorldMapCityData();  // DictCity has changed

  static EOwnership GetCityOwnership(std::int32_t city);
  static bool IscCould(std::int32_t id);  // it is neutral
  bool WhetherTheAlliance(std::int32_t id) const;
  bool WhetherIsOurCity(std::int32_t id) const;  // also tells the siege whether the player attacks
  bool ConnectedCityIsOurOrAlliance(std::int32_t id) const;
  bool CityIsProtected(std::int32_t id) const;
  bool PlayerOwnershipHaveCity() const;
  std::optional<SiegeObstacle> siegeObstacle(std::int32_t id) const;
  bool isNextTarget(std::int32_t id) const;  // the clan's own troops could march on it now
  bool countyContestOpen(std::int32_t id) const;
  bool royalContestOpen(std::int32_t id) const;

private:
  EOwnership ownershipOf(std::int32_t id) const;
};

inline MapCities& mapCities() { return account<MapCities>(); }
