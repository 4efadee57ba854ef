#pragma once
// Lasting bonuses outside battle.
#include "protocol/message.h"

struct CLS_BuffInfo {
  std::int32_t Id{};         // row of ConfigOutsideBuff
  std::int64_t AliveTime{};  // seconds left, -1: for ever
};

struct C2G_Buff_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUFF_INFO;
};

struct G2C_Buff_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUFF_INFO;
  std::vector<CLS_BuffInfo> Info;
};

struct C2G_Buff_InfoAll {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUFF_INFOALL;
};

struct G2C_Buff_InfoAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUFF_INFOALL;
  OrderedMap<std::int32_t, float> DictBuff;  // total of each row of ConfigOutBuffChange
};
