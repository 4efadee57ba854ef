#pragma once
// The player's bonuses, for example on building time. Some have a time limit.
#include "protocol/message.h"

struct CLS_BuffInfo {
  std::int32_t Id{};         // kind of bonus (ConfigOutsideBuff::Id)
  std::int64_t AliveTime{};  // seconds left; -1: no limit
};

struct C2G_Buff_Info : EmptyMessage<4400> {};

struct G2C_Buff_Info {
  static constexpr EProtocolId ProtocolId{4401};
  std::vector<CLS_BuffInfo> Info;
};

struct C2G_Buff_InfoAll : EmptyMessage<4402> {};

struct G2C_Buff_InfoAll {
  static constexpr EProtocolId ProtocolId{4403};
  OrderedMap<std::int32_t, float> DictBuff;  // sum of the bonuses of each kind, keyed by ConfigOutBuffChange::Id
};
