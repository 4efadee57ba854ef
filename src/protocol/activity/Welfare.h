/*
 * One request, C2G_Welfare_Info, fetches the state of both kinds of event. Awards are then claimed
 * by Id through a separate message for each kind, and those replies carry awards but no updated
 * states.
 */
#pragma once
// Welfare events, which give awards for tasks, and an event in which the player collects items.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

// Values start at 1, so a value-initialized State{} holds 0, which matches no enumerator until a
// real state is set.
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
  // A map in spite of its name, so look tasks up by key, not by position.
  OrderedMap<std::int32_t, CLS_WelfareTaskInfo> ListTask;
};

struct CLS_Collect_Info {
  std::int32_t CollectId{};
  std::vector<std::int32_t> ListHased;  // ids of collected items
  EWelfareState State{};
};

struct CLS_CollectInfo {
  std::int32_t Id{};
  bool IsOpen{};
  DateTime TimeOpen;
  DateTime TimeEnd;
  OrderedMap<std::int32_t, CLS_Collect_Info> DictInfo;
};

struct C2G_Welfare_Info : EmptyMessage<7300> {};

struct G2C_Welfare_Info {
  static constexpr EProtocolId ProtocolId{7301};
  OrderedMap<std::int32_t, CLS_WelfareInfo> ListInfo;
  // A single record, whereas ListInfo can hold several welfare events.
  CLS_CollectInfo collectInfo;
};

struct C2G_Welfare_Award {
  static constexpr EProtocolId ProtocolId{7302};
  std::int32_t Id{};
};

struct G2C_Welfare_Award {
  static constexpr EProtocolId ProtocolId{7303};
  std::int32_t Id{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_CollectActivity_GetAward {
  static constexpr EProtocolId ProtocolId{7304};
  std::int32_t Id{};
};

struct G2C_CollectActivity_GetAward {
  static constexpr EProtocolId ProtocolId{7305};
  std::vector<CLS_AwardItem> ListAward;
};
