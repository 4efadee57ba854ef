#pragma once
// The offers screen: the list of its tabs, and the tab that gives free stamina at meal times.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

enum class EPreferenceId {
  体力领取 = 1001,          // free stamina
  每日礼包 = 1002,          // daily gift bag
  等级礼包 = 1003,          // level gift bag
  每月礼包 = 1004,          // monthly gift bag
  首冲礼包 = 1005,          // award for the first purchase with real money
  会员卡 = 1006,            // membership cards
  累计购买礼包 = 1007,      // offers that must be bought one after another
  累计充值礼包 = 1008,      // awards for the total amount of real money spent
  基金 = 2001,              // growth fund
  限时累计充值礼包 = 2002,  // awards for the real money spent in a limited time
  袁绍来袭 = 2003,          // a gift bag for each day on which the player spends enough real money
  必买礼包 = 2004,          // special offers
};

struct CLS_PreferenceInfo {
  std::int32_t Id{};    // the tab (EPreferenceId)
  std::int32_t Oder{};  // position of the tab
  bool IsOpen{};
  DateTime TimeOpen;
  DateTime TimeEnd;
  bool IsShow{};  // false hides the tab
};

struct C2G_Preference_Info : EmptyMessage<7400> {};

struct G2C_Preference_Info {
  static constexpr EProtocolId ProtocolId{7401};
  OrderedMap<std::int32_t, CLS_PreferenceInfo> ListInfo;  // keyed by EPreferenceId
};

struct C2G_Preference_SpiritInfo : EmptyMessage<7402> {};

struct G2C_Preference_SpiritInfo {
  static constexpr EProtocolId ProtocolId{7403};
  // State of the stamina for each meal time (ConfigGetEnergy::Id). 1: too early, 2: free, 3: missed (costs ingots), 4: claimed.
  OrderedMap<std::int32_t, std::int32_t> DictInfo;
};

struct C2G_Preference_SpiritGet {
  static constexpr EProtocolId ProtocolId{7404};
  std::int32_t Id{};
};

struct G2C_Preference_SpiritGet {
  static constexpr EProtocolId ProtocolId{7405};
  std::int32_t Id{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Preference_SpiritGetadd {
  static constexpr EProtocolId ProtocolId{7406};
  std::int32_t Id{};
};

struct G2C_Preference_SpiritGetadd {
  static constexpr EProtocolId ProtocolId{7407};
  std::int32_t Id{};
  std::vector<CLS_AwardItem> ListAward;
};
