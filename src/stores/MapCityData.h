#pragma once
// A city of the world map: its position, its connected cities, and the clan that holds it.
#include <cstdint>
#include <glm/vec3.hpp>
#include <string>
#include <vector>

#include "protocol/core/MapRecords.h"

enum class ECityType { 皇城 = 1, 王城 = 2, 郡城 = 3, 县城 = 4, 小县城 = 5 };
std::string cityTypeName(std::int32_t type);  // translated name of the type
inline bool isTown(std::int32_t type) { return type == int(ECityType::县城) || type == int(ECityType::小县城); }

struct MapCityData {
  std::int32_t cityID = 0;
  std::string cityName;  // text key
  glm::vec3 cPostion{0};
  std::vector<std::int32_t> neighbors;

  // --- latest data from the server
  std::int64_t allianceID = 0;  // clan that holds the city; 0: none
  std::string _allianceName;
  std::int32_t CountryId = 1;
  EOwnership ownership = EOwnership::其他;
  TimeSpan TsCooldownProtected;
  DateTime protectedUntil{0};
};
