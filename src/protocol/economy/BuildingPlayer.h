/*
 * Defines requests to list, harvest, build and speed up buildings, with replies that bring back
 * the changed building records. A reply has the id of its request plus one. PushInfoSimple and
 * NotifyBuilt have no request, so a receiver must accept them at any time.
 */
#pragma once
// Buildings in the player's fief: constructing them, and harvesting the resources that they produce.
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct C2G_BuildingPlayer_List : EmptyMessage<2300> {};

struct G2C_BuildingPlayer_List {
  static constexpr EProtocolId ProtocolId{2301};
  OrderedMap<std::int32_t, CLS_BuildingPlayerInfo> DictBuilding;
};

// Carries only id and stock, so a receiver has to merge it into the full records from
// G2C_BuildingPlayer_List and not replace them.
struct G2C_BuildingPlayer_PushInfoSimple {
  static constexpr EProtocolId ProtocolId{2302};
  OrderedMap<std::int32_t, CLS_BuildingPlayerInfoSimple> DictBuilding;
};

struct C2G_BuildingPlayer_Harvest {
  static constexpr EProtocolId ProtocolId{2303};
  std::int32_t Id{};
};

struct G2C_BuildingPlayer_Harvest {
  static constexpr EProtocolId ProtocolId{2304};
  std::int32_t CountHarvest{};  // harvested amount
  CLS_BuildingPlayerInfo Building;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_BuildingPlayer_HarvestAll : EmptyMessage<2305> {};

struct G2C_BuildingPlayer_HarvestAll {
  static constexpr EProtocolId ProtocolId{2306};
  std::int32_t CountHarvest{};
  OrderedMap<std::int32_t, CLS_BuildingPlayerInfo> DictBuilding;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_BuildingPlayer_Build {
  static constexpr EProtocolId ProtocolId{2307};
  std::int32_t Id{};
};

struct G2C_BuildingPlayer_Build {
  static constexpr EProtocolId ProtocolId{2308};
  CLS_BuildingPlayerInfo Building;
};

struct G2C_BuildingPlayer_NotifyBuilt {
  static constexpr EProtocolId ProtocolId{2309};
  CLS_BuildingPlayerInfo Building;
};

struct C2G_BuildingPlayer_SpeedupComplete {
  static constexpr EProtocolId ProtocolId{2335};
  std::int32_t Id{};
  // Declared as the enum itself, not as an integer like other enum values in these messages. The
  // default is 0, 快速完成.
  ESpeedupType SpeedupType{};
};

struct G2C_BuildingPlayer_SpeedupComplete {
  static constexpr EProtocolId ProtocolId{2336};
  CLS_BuildingPlayerInfo Building;
};
