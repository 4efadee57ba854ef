#pragma once
// Structs for cities on the world map and for positions on the exile maps. Several protocol headers use them.
#include <cstdint>
#include <string>

#include "engine/date_time.h"

enum class EOwnership { 其他 = 0, 我方 = 1, 同盟 = 2 };

enum class EMetroCityStatus { 未开放 = 0, 开放中 = 1, 被占领 = 2 };

struct CLS_CountInfo {
  std::int64_t Value{};
  std::int64_t Limit{};
};

inline constexpr std::int32_t slotsPerExileMap = 40;  // number of places where players can have their bases

struct CLS_ExileIndex {
  std::int32_t StateId{};
  std::int32_t StateIndex{};  // slotsPerExileMap * number of the exile map + slot on that map, from 0
};

struct CLS_StrategyCityInfoBase {
  std::int64_t GuildUid{};  // clan that owns the city; 0: none
  std::string GuildName;
  std::int32_t CountryId{};
  std::int32_t CampLevel{};
  std::uint8_t Ownership{};  // EOwnership
  TimeSpan TsCooldownProtected;
  bool IsNpcAllAlive{};  // true if all guards of the city are alive
};

struct CLS_StrategyCityInfoMetro {
  EMetroCityStatus MetroCityStatus{};
  TimeSpan TsCooldownSeize;
};

struct CLS_StrategyCityInfo {
  std::int32_t Uid{};
  std::int64_t LeaderPuid{};  // player id of the governor
  std::string LeaderName;
  std::int64_t Prosperity{};
  std::int32_t Revenue{};  // this week's revenue
  std::int32_t RevenueCanRob{};
  std::int32_t Level{};
  CLS_StrategyCityInfoBase CityInfoBase;
  CLS_StrategyCityInfoMetro CityInfoMetro;  // only meaningful for county cities
};
