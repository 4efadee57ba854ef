#pragma once
// The growth fund, and rewards for purchases and recharges. The states in their maps: 1 ahead, 2 reward waits, 3 claimed.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_LvFund_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_LVFUND_INFO;
};

struct G2C_LvFund_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_LVFUND_INFO;
  bool bBuy{};                 // the fund was bought
  std::int64_t GlobalTotal{};  // of the whole server
  OrderedMap<std::int32_t, std::int32_t> DictSelfInfo;
  OrderedMap<std::int32_t, std::int32_t> DictGlobalInfo;
};

struct C2G_LvFund_GetSelfAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_LVFUND_GETSELFAWARD;
  std::int32_t Id{};
};

struct G2C_LvFund_GetSelfAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_LVFUND_GETSELFAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_LvFund_GetGlobalAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_LVFUND_GETGLOBALAWARD;
  std::int32_t Id{};
};

struct G2C_LvFund_GetGlobalAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_LVFUND_GETGLOBALAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_CumulativeBuy_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_CUMULATIVEBUY_INFO;
};

struct G2C_CumulativeBuy_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_CUMULATIVEBUY_INFO;
  std::int32_t NextId{};  // 0 when none is left
};

struct C2G_CumulativeBuy_Buy {
  static constexpr auto ProtocolId = EProtocolId::C2G_CUMULATIVEBUY_BUY;
};

struct G2C_CumulativeBuy_Buy {
  static constexpr auto ProtocolId = EProtocolId::G2C_CUMULATIVEBUY_BUY;
  std::int32_t NextId{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_CumulativeCharge_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_CUMULATIVECHARGE_INFO;
};

struct G2C_CumulativeCharge_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_CUMULATIVECHARGE_INFO;
  std::int32_t NextId{};
  std::int32_t Schedule{};  // recharged so far
};

struct C2G_CumulativeCharge_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_CUMULATIVECHARGE_GETAWARD;
};

struct G2C_CumulativeCharge_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_CUMULATIVECHARGE_GETAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_FirstCharge_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_FIRSTCHARGE_GETAWARD;
};

struct G2C_FirstCharge_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_FIRSTCHARGE_GETAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_TimedCharge_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_TIMEDCHARGE_INFO;
};

struct G2C_TimedCharge_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_TIMEDCHARGE_INFO;
  std::int32_t Schedule{};
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_TimedCharge_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_TIMEDCHARGE_GETAWARD;
  std::int32_t Id{};  // the step, from 1 by ascending price
};

struct G2C_TimedCharge_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_TIMEDCHARGE_GETAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_Vip_PushAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_VIP_PUSHAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_MonthlyCard_PushAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_MONTHLYCARD_PUSHAWARD;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_LvFund_PushAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_LVFUND_PUSHAWARD;
  std::vector<CLS_AwardItem> ListAward;
};
