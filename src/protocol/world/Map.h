#pragma once
// The cities on the world map, and the clans that own them.
#include "protocol/message.h"

struct CLS_MapCityInfo {
  std::int32_t Uid{};
  std::uint8_t Ownership{};  // 1: city of the player's clan, 2: city of an allied clan, 0: any other city (EOwnership)
  std::string GuildName;
  std::string LeaderName;
  std::int64_t Prosperity{};
  std::int32_t Level{};
  std::int32_t CountryId{};  // 0: no clan owns the city
};

struct C2G_Map_ListCity : EmptyMessage<1900> {};

struct G2C_Map_ListCity {
  static constexpr EProtocolId ProtocolId{1901};
  OrderedMap<std::int32_t, CLS_MapCityInfo> DictCity;
  std::vector<std::int64_t> ListAlliance;  // ids of allied clans
  std::vector<std::int32_t> ListGuildCityMy;
  std::vector<std::int32_t> ListGuildCityAlliance;
};
