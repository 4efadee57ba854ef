#pragma once
// Gift bags: by level, month and day, timed ones and must-buys. Their maps hold how often each bag was bought.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_LevelBag_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_LEVELBAG_INFO;
};

struct G2C_LevelBag_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_LEVELBAG_INFO;
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_LevelBag_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_LEVELBAG_GETAWARD;
  std::int32_t Id{};
};

struct G2C_LevelBag_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_LEVELBAG_GETAWARD;
};

struct C2G_MonthlyBag_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_MONTHLYBAG_INFO;
};

struct G2C_MonthlyBag_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_MONTHLYBAG_INFO;
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_DailyBag_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_DAILYBAG_INFO;
};

struct G2C_DailyBag_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_DAILYBAG_INFO;
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_DailyBag_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_DAILYBAG_GETAWARD;
  std::int32_t Id{};
};

struct C2G_TimedBag_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_TIMEDBAG_INFO;
};

struct G2C_TimedBag_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_TIMEDBAG_INFO;
  std::int32_t Schedule{};                          // recharged today
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // state by day: 0 to come, 1 today, 2 reward waits, 3 claimed
};

struct C2G_TimedBag_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_TIMEDBAG_GETAWARD;
  std::int32_t Id{};
};

struct G2C_TimedBag_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_TIMEDBAG_GETAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_MustBuy_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_MUSTBUY_INFO;
};

struct G2C_MustBuy_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_MUSTBUY_INFO;
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct G2C_MustBuy_PushAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_MUSTBUY_PUSHAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_MonthlyBag_PushAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_MONTHLYBAG_PUSHAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_DailyBag_PushAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_DAILYBAG_PUSHAWARD;
  std::vector<CLS_AwardItem> ListAward;
};
