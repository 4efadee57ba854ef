#pragma once
// Activities: their list, rebates, the seven-day tasks and logins, the wounded-soldier event.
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
  std::int64_t WoundedDaily{};             // wounded today
  std::int64_t WoundedTotal{};             // in the whole event
  std::vector<std::int32_t> ListDailyGet;  // rewards claimed
  std::vector<std::int32_t> ListTotalGet;
};

struct C2G_Acitvity_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_LIST;
  std::int32_t Entrance{};  // the asking screen: 1 activities, 2 special activities
};

struct G2C_Acitvity_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_LIST;
  std::int32_t Entrance{};
  OrderedMap<std::int32_t, CLS_AcitvityInfo> ListInfo;  // by Id
};

struct C2G_Acitvity_RebateInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_REBATEINFO;
};

struct G2C_Acitvity_RebateInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_REBATEINFO;
  std::int64_t Rebate{};
  std::int64_t RebateTotal{};
};

struct C2G_Acitvity_WoundedInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_WOUNDEDINFO;
};

struct G2C_Acitvity_WoundedInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_WOUNDEDINFO;
  CLS_AcitvityWoundedInfo WoundedInfo;
};

struct C2G_Acitvity_WoundedDailyGet {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_WOUNDEDDAILYGET;
  std::int32_t ConfigId{};
};

struct G2C_Acitvity_WoundedDailyGet {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_WOUNDEDDAILYGET;
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_AcitvityWoundedInfo WoundedInfo;
};

struct C2G_Acitvity_WoundedTotalGet {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_WOUNDEDTOTALGET;
  std::int32_t ConfigId{};
};

struct G2C_Acitvity_WoundedTotalGet {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_WOUNDEDTOTALGET;
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_AcitvityWoundedInfo WoundedInfo;
};

struct C2G_Acitvity_7Day {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_7DAY;
};

struct G2C_Acitvity_7Day {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_7DAY;
  std::vector<CLS_TaskInfo> ListTask;
};

struct C2G_Acitvity_7DayGet {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_7DAYGET;
  std::int32_t confID{};  // a task, or the day's purchase
};

struct G2C_Acitvity_7DayGet {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_7DAYGET;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Acitvity_7DayLoginInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_7DAYLOGININFO;
};

struct G2C_Acitvity_7DayLoginInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_7DAYLOGININFO;
  OrderedMap<std::int32_t, std::uint8_t> DictData;  // state by login day
};

struct C2G_Acitvity_7DayLoginGet {
  static constexpr auto ProtocolId = EProtocolId::C2G_ACITVITY_7DAYLOGINGET;
  std::int32_t Day{};
};

struct G2C_Acitvity_7DayLoginGet {
  static constexpr auto ProtocolId = EProtocolId::G2C_ACITVITY_7DAYLOGINGET;
  std::vector<CLS_AwardItem> ListAward;
};
