#pragma once
// The list of events, and the messages of four events: rebates, seven-day tasks, seven-day logins, and compensation for wounded
// soldiers.
#include "protocol/activity/Task.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

enum class EAcitvityState { 永久开启 = 1, 关闭 = 2, 开启 = 3 };

struct CLS_AcitvityInfo {
  std::int32_t Id{};
  EAcitvityState AcitvityState{};
  DateTime TimeOpen;
  DateTime TimeEnd;
};

struct CLS_AcitvityWoundedInfo {
  std::int64_t WoundedDaily{};             // soldiers wounded today
  std::int64_t WoundedTotal{};             // soldiers wounded this week
  std::vector<std::int32_t> ListDailyGet;  // ids of the daily awards that the player has claimed
  std::vector<std::int32_t> ListTotalGet;
};

struct C2G_Acitvity_List {
  static constexpr EProtocolId ProtocolId{7000};
  std::int32_t Entrance{};  // list to request; 1: normal events, 2: special events
};

struct G2C_Acitvity_List {
  static constexpr EProtocolId ProtocolId{7001};
  std::int32_t Entrance{};
  OrderedMap<std::int32_t, CLS_AcitvityInfo> ListInfo;  // keyed by ConfigActivity::ActivityId
};

struct C2G_Acitvity_RebateInfo : EmptyMessage<7100> {};

struct G2C_Acitvity_RebateInfo {
  static constexpr EProtocolId ProtocolId{7101};
  std::int64_t Rebate{};
  std::int64_t RebateTotal{};
};

struct C2G_Acitvity_WoundedInfo : EmptyMessage<7107> {};

struct G2C_Acitvity_WoundedInfo {
  static constexpr EProtocolId ProtocolId{7108};
  CLS_AcitvityWoundedInfo WoundedInfo;
};

struct C2G_Acitvity_WoundedDailyGet {
  static constexpr EProtocolId ProtocolId{7109};
  std::int32_t ConfigId{};
};

struct G2C_Acitvity_WoundedDailyGet {
  static constexpr EProtocolId ProtocolId{7110};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_AcitvityWoundedInfo WoundedInfo;
};

struct C2G_Acitvity_WoundedTotalGet {
  static constexpr EProtocolId ProtocolId{7111};
  std::int32_t ConfigId{};
};

struct G2C_Acitvity_WoundedTotalGet {
  static constexpr EProtocolId ProtocolId{7112};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_AcitvityWoundedInfo WoundedInfo;
};

struct C2G_Acitvity_7Day : EmptyMessage<7200> {};

struct G2C_Acitvity_7Day {
  static constexpr EProtocolId ProtocolId{7201};
  std::vector<CLS_TaskInfo> ListTask;
};

struct C2G_Acitvity_7DayGet {
  static constexpr EProtocolId ProtocolId{7202};
  std::int32_t confID{};  // ConfigActivity7Day::Id of a task or an offer
};

struct G2C_Acitvity_7DayGet {
  static constexpr EProtocolId ProtocolId{7203};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Acitvity_7DayLoginInfo : EmptyMessage<7204> {};

struct G2C_Acitvity_7DayLoginInfo {
  static constexpr EProtocolId ProtocolId{7205};
  OrderedMap<std::int32_t, std::uint8_t> DictData;  // state of each day's award, keyed by day
};

struct C2G_Acitvity_7DayLoginGet {
  static constexpr EProtocolId ProtocolId{7206};
  std::int32_t Day{};
};

struct G2C_Acitvity_7DayLoginGet {
  static constexpr EProtocolId ProtocolId{7207};
  std::vector<CLS_AwardItem> ListAward;
};
