#pragma once
// City walls on the world map, and their defences.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"

enum class EWallWorkType { 滚木 = 0, 拒马 = 1, 陷阱 = 2 };

struct CLS_CampWallInfo {
  std::int32_t Uid{};
  CLS_CountInfo WallHp;
  TimeSpan TsCooldownRepair;  // as long as this time is above zero, the wall burns and can't be repaired
  std::int32_t Bowls{};       // number of 滚木 (rolling logs)
  std::int32_t Frise{};       // number of 拒马 (spiked barriers)
  std::int32_t Trap{};        // number of 陷阱 (traps)
  OrderedMap<std::int32_t, CLS_ItemNeedInfo> DictNeedInfo;
};

struct CLS_WallInfo {
  std::int32_t Uid{};
  std::int32_t Level{};
  OrderedMap<std::int32_t, CLS_CampWallInfo> DictCampWall;  // keyed by camp id; 1: inner city, others: city walls
};

struct C2G_Wall_Info {
  static constexpr EProtocolId ProtocolId{5300};
  std::int32_t CityUid{};
};

struct G2C_Wall_Info {
  static constexpr EProtocolId ProtocolId{5301};
  std::int32_t CityUid{};
  CLS_WallInfo WallInfo;
};

struct C2G_Wall_Repair {
  static constexpr EProtocolId ProtocolId{5302};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
};

struct G2C_Wall_Repair {
  static constexpr EProtocolId ProtocolId{5303};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  CLS_WallInfo WallInfo;
};

struct C2G_Wall_MakeWork {
  static constexpr EProtocolId ProtocolId{5304};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  std::int32_t WallWorkType{};  // kind of defence to build, such as traps (EWallWorkType)
  std::int32_t MakeCount{};
};

struct G2C_Wall_MakeWork {
  static constexpr EProtocolId ProtocolId{5305};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  std::int32_t WallWorkType{};
  std::int32_t MakeCount{};
  CLS_WallInfo WallInfo;
};
