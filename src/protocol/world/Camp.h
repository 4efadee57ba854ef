#pragma once
// The guard camps of a city and their defenders.
#include "protocol/message.h"

struct CLS_CampNpcInfo {
  std::int32_t Uid{};
  std::int32_t StageId{};
  bool IsAlive{};
  TimeSpan TsRevive;  // time left until a beaten defender is back
};

struct CLS_CampInfo {
  std::int32_t Uid{};
  OrderedMap<std::int32_t, CLS_CampNpcInfo> DictCampNpc;
};

struct CLS_CampNpcMonster {
  std::int32_t MonsterUid{};  // place in the formation, from 1; in the client's reports from 0
  std::int32_t MonsterId{};   // ConfigMonster row; in the client's reports MonsterUid + 1
  std::int64_t Hp{};
};

struct CLS_CampNpc {
  std::int32_t NpcUid{};
  std::int32_t StageId{};
  OrderedMap<std::int32_t, CLS_CampNpcMonster> DictMonster;
};

struct C2G_Camp_Info {
  static constexpr EProtocolId ProtocolId{5400};
  std::int32_t CityUid{};
};

struct G2C_Camp_Info {
  static constexpr EProtocolId ProtocolId{5401};
  std::int32_t CityUid{};
  OrderedMap<std::int32_t, CLS_CampInfo> DictCamp;  // by Uid, ascending
};
