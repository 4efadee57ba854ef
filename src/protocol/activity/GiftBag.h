#pragma once
// Gift bags that players buy or get for free.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_LevelBag_Info : EmptyMessage<7408> {};

struct G2C_LevelBag_Info {
  static constexpr EProtocolId ProtocolId{7409};
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // number of purchases, keyed by ConfigGiftbagLevel::Id
};

struct C2G_LevelBag_GetAward {
  static constexpr EProtocolId ProtocolId{7410};
  std::int32_t Id{};
};

struct G2C_LevelBag_GetAward : EmptyMessage<7411> {};

struct C2G_MonthlyBag_Info : EmptyMessage<7412> {};

struct G2C_MonthlyBag_Info {
  static constexpr EProtocolId ProtocolId{7413};
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // number of purchases, keyed by ConfigGiftbagMonthly::Id
};

struct C2G_DailyBag_Info : EmptyMessage<7414> {};

struct G2C_DailyBag_Info {
  static constexpr EProtocolId ProtocolId{7415};
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // how often the player got each bag today, keyed by ConfigGiftbagDaily::Id
};

struct C2G_DailyBag_GetAward {
  static constexpr EProtocolId ProtocolId{7416};
  std::int32_t Id{};
};

struct C2G_TimedBag_Info : EmptyMessage<7417> {};

struct G2C_TimedBag_Info {
  static constexpr EProtocolId ProtocolId{7418};
  std::int32_t Schedule{};  // real money that the player has spent today, in Korean won
  // State of each bag, keyed by ConfigLimitRechargeDaily::Id. 1: not earned yet, 2: claimable, 3: claimed.
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_TimedBag_GetAward {
  static constexpr EProtocolId ProtocolId{7419};
  std::int32_t Id{};
};

struct G2C_TimedBag_GetAward {
  static constexpr EProtocolId ProtocolId{7420};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_MustBuy_Info : EmptyMessage<7441> {};

struct G2C_MustBuy_Info {
  static constexpr EProtocolId ProtocolId{7442};
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // number of purchases, keyed by ConfigGiftbagMustBuy::Id
};

struct G2C_MustBuy_PushAward {
  static constexpr EProtocolId ProtocolId{7443};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_MonthlyBag_PushAward {
  static constexpr EProtocolId ProtocolId{7444};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_DailyBag_PushAward {
  static constexpr EProtocolId ProtocolId{7448};
  std::vector<CLS_AwardItem> ListAward;
};
