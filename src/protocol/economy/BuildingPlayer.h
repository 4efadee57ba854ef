#pragma once
// Building and harvesting in the player's own city.
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct C2G_BuildingPlayer_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUILDINGPLAYER_LIST;
};

struct G2C_BuildingPlayer_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_LIST;
  OrderedMap<std::int32_t, CLS_BuildingPlayerInfo> DictBuilding;
};

struct G2C_BuildingPlayer_PushInfoSimple {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_PUSHINFOSIMPLE;
  OrderedMap<std::int32_t, CLS_BuildingPlayerInfoSimple> DictBuilding;
};

struct C2G_BuildingPlayer_Harvest {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUILDINGPLAYER_HARVEST;
  std::int32_t Id{};
};

struct G2C_BuildingPlayer_Harvest {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_HARVEST;
  std::int32_t CountHarvest{};  // 0 with stock left: the storage is full
  CLS_BuildingPlayerInfo Building;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_BuildingPlayer_HarvestAll {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUILDINGPLAYER_HARVESTALL;
};

struct G2C_BuildingPlayer_HarvestAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_HARVESTALL;
  std::int32_t CountHarvest{};
  OrderedMap<std::int32_t, CLS_BuildingPlayerInfo> DictBuilding;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_BuildingPlayer_Build {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUILDINGPLAYER_BUILD;
  std::int32_t Id{};
};

struct G2C_BuildingPlayer_Build {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_BUILD;
  CLS_BuildingPlayerInfo Building;
};

struct G2C_BuildingPlayer_NotifyBuilt {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_NOTIFYBUILT;
  CLS_BuildingPlayerInfo Building;
};

struct C2G_BuildingPlayer_SpeedupComplete {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUILDINGPLAYER_SPEEDUPCOMPLETE;
  std::int32_t Id{};
  ESpeedupType SpeedupType{};
};

struct G2C_BuildingPlayer_SpeedupComplete {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUILDINGPLAYER_SPEEDUPCOMPLETE;
  CLS_BuildingPlayerInfo Building;
};
