#pragma once
// The camps of a city, and the computer's armies that defend them.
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

// An enemy general. The ids have other meanings in messages from the server than in messages from the client:
// - server: MonsterUid is the general's position in the formation, from 1. MonsterId is a ConfigMonster::Id.
// - client: MonsterUid is the general's index in the army, from 0. MonsterId is MonsterUid + 1.
struct CLS_CampNpcMonster {
  std::int32_t MonsterUid{};
  std::int32_t MonsterId{};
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
  OrderedMap<std::int32_t, CLS_CampInfo> DictCamp;  // keyed by ConfigGuard::Id
};
