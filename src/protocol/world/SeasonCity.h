#pragma once
// The seasonal contest for cities: players get tokens for the cities of their clan, and exchange these tokens for awards.
#include "protocol/core/GuildRecords.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_SeasonCity_Info : EmptyMessage<7102> {};

struct G2C_SeasonCity_Info {
  static constexpr EProtocolId ProtocolId{7103};
  CLS_GuildInfoDetails GuildInfoDetails;
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // how often the player got each award, keyed by ConfigSeasonAttackCity::Id
  DateTime RefreshTime;
};

struct C2G_SeasonCity_GetAward {
  static constexpr EProtocolId ProtocolId{7104};
  std::int32_t Id{};
};

struct G2C_SeasonCity_GetAward {
  static constexpr EProtocolId ProtocolId{7105};
  std::vector<CLS_AwardItem> ListAward;
};
