#pragma once
// Welfare tasks and the collecting activity.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

enum class EWelfareState { 未完成条件 = 1, 已完成条件 = 2, 已领取奖励 = 3 };

struct CLS_WelfareTaskInfo {
  std::int32_t Id{};
  EWelfareState State{};
  std::int64_t Schedule{};
  std::int64_t ScheduleMax{};
};

struct CLS_WelfareInfo {
  std::int32_t Id{};
  bool IsOpen{};
  DateTime TimeOpen;
  DateTime TimeEnd;
  OrderedMap<std::int32_t, CLS_WelfareTaskInfo> ListTask;
};

struct CLS_Collect_Info {
  std::int32_t CollectId{};
  std::vector<std::int32_t> ListHased;  // collected so far
  EWelfareState State{};
};

struct CLS_CollectInfo {
  std::int32_t Id{};
  bool IsOpen{};
  DateTime TimeOpen;
  DateTime TimeEnd;
  OrderedMap<std::int32_t, CLS_Collect_Info> DictInfo;
};

struct C2G_Welfare_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_WELFARE_INFO;
};

struct G2C_Welfare_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_WELFARE_INFO;
  OrderedMap<std::int32_t, CLS_WelfareInfo> ListInfo;
  CLS_CollectInfo collectInfo;
};

struct C2G_Welfare_Award {
  static constexpr auto ProtocolId = EProtocolId::C2G_WELFARE_AWARD;
  std::int32_t Id{};
};

struct G2C_Welfare_Award {
  static constexpr auto ProtocolId = EProtocolId::G2C_WELFARE_AWARD;
  std::int32_t Id{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_CollectActivity_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_COLLECTACTIVITY_GETAWARD;
  std::int32_t Id{};
};

struct G2C_CollectActivity_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_COLLECTACTIVITY_GETAWARD;
  std::vector<CLS_AwardItem> ListAward;
};
