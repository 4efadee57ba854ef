#pragma once
// Guard camps around a city, and the computer's armies that defend them.
#include "protocol/message.h"

struct CLS_CampNpcInfo {
  std::int32_t Uid{};
  std::int32_t StageId{};
  bool IsAlive{};
  TimeSpan TsRevive;  // time until a defeated army returns
};

struct CLS_CampInfo {
  std::int32_t Uid{};
  OrderedMap<std::int32_t, CLS_CampNpcInfo> DictCampNpc;
};

struct CLS_CampNpcMonster {
  std::int32_t MonsterUid{};  // position in the formation: from 1 in the server's messages, from 0 in the client's reports
  std::int32_t MonsterId{};   // row of ConfigMonster in the server's messages, MonsterUid + 1 in the client's reports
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
  OrderedMap<std::int32_t, CLS_CampInfo> DictCamp;  // keyed by the camp's Uid, ascending
};
