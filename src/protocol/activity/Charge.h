#pragma once
// The growth fund, offers that cost ingots, and awards for purchases with real money.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_LvFund_Info : EmptyMessage<7421> {};

struct G2C_LvFund_Info {
  static constexpr EProtocolId ProtocolId{7422};
  bool bBuy{};                 // the player has bought the growth fund
  std::int64_t GlobalTotal{};  // number of players on this server who have bought the growth fund
  // State of each award for the lord's level, keyed by ConfigFund::Id. 1: not earned yet, 2: claimable, 3: claimed.
  OrderedMap<std::int32_t, std::int32_t> DictSelfInfo;
  // State of each award for the number of buyers, keyed by ConfigFundGift::Id. 1: not earned yet, 2: claimable, 3: claimed.
  OrderedMap<std::int32_t, std::int32_t> DictGlobalInfo;
};

struct C2G_LvFund_GetSelfAward {
  static constexpr EProtocolId ProtocolId{7423};
  std::int32_t Id{};
};

struct G2C_LvFund_GetSelfAward {
  static constexpr EProtocolId ProtocolId{7424};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_LvFund_GetGlobalAward {
  static constexpr EProtocolId ProtocolId{7425};
  std::int32_t Id{};
};

struct G2C_LvFund_GetGlobalAward {
  static constexpr EProtocolId ProtocolId{7426};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_CumulativeBuy_Info : EmptyMessage<7427> {};

struct G2C_CumulativeBuy_Info {
  static constexpr EProtocolId ProtocolId{7428};
  std::int32_t NextId{};  // ConfigTotalBuyGift::Id of the offer that the player can buy next; 0: he has bought all
};

struct C2G_CumulativeBuy_Buy : EmptyMessage<7429> {};

struct G2C_CumulativeBuy_Buy {
  static constexpr EProtocolId ProtocolId{7430};
  std::int32_t NextId{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_CumulativeCharge_Info : EmptyMessage<7431> {};

struct G2C_CumulativeCharge_Info {
  static constexpr EProtocolId ProtocolId{7432};
  std::int32_t NextId{};
  std::int32_t Schedule{};  // real money that the player has spent so far, in Korean won
};

struct C2G_CumulativeCharge_GetAward : EmptyMessage<7433> {};

struct G2C_CumulativeCharge_GetAward {
  static constexpr EProtocolId ProtocolId{7434};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_FirstCharge_GetAward : EmptyMessage<7435> {};

struct G2C_FirstCharge_GetAward {
  static constexpr EProtocolId ProtocolId{7436};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_TimedCharge_Info : EmptyMessage<7437> {};

struct G2C_TimedCharge_Info {
  static constexpr EProtocolId ProtocolId{7438};
  std::int32_t Schedule{};
  // State of each award, keyed by ConfigLimitRecharge::Id. 1: not earned yet, 2: claimable, 3: claimed.
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_TimedCharge_GetAward {
  static constexpr EProtocolId ProtocolId{7439};
  std::int32_t Id{};  // the award to claim (ConfigLimitRecharge::Id)
};

struct G2C_TimedCharge_GetAward {
  static constexpr EProtocolId ProtocolId{7440};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_Vip_PushAward {
  static constexpr EProtocolId ProtocolId{7445};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_MonthlyCard_PushAward {
  static constexpr EProtocolId ProtocolId{7446};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_LvFund_PushAward {
  static constexpr EProtocolId ProtocolId{7447};
  std::vector<CLS_AwardItem> ListAward;
};
