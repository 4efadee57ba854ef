#pragma once
// Rank races: events in which players or clans compete for ranks. A race between players also has a task and two gift bags.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_AcitvityRank_Info {
  std::int32_t ConfigId{};
  DateTime TimeEnd;
  DateTime TimeGetEnd;    // until this time, the player can claim awards
  std::int32_t MyRank{};  // 0 or less if not ranked
  std::int64_t TaskScale{};
  bool TaskGet{};  // the player has claimed the task's award
  std::int32_t BuyCount1{};
  std::int32_t BuyCount2{};
};

struct C2G_AcitvityRank_List : EmptyMessage<7600> {};

struct G2C_AcitvityRank_List {
  static constexpr EProtocolId ProtocolId{7601};
  OrderedMap<std::int32_t, CLS_AcitvityRank_Info> DictAcitvity;  // keyed by ConfigActivityRank::ActivityRankType
};

struct C2G_AcitvityRank_TaskAwardGet {
  static constexpr EProtocolId ProtocolId{7602};
  std::int32_t ConfigId{};
};

struct G2C_AcitvityRank_TaskAwardGet {
  static constexpr EProtocolId ProtocolId{7603};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_AcitvityRank_Buy {
  static constexpr EProtocolId ProtocolId{7604};
  std::int32_t ConfigId{};
  std::uint8_t GoodsId{};  // 1: first gift bag, 2: second gift bag
};

struct G2C_AcitvityRank_Buy {
  static constexpr EProtocolId ProtocolId{7605};
  std::int32_t ConfigId{};
  std::uint8_t GoodsId{};
  std::vector<CLS_AwardItem> ListAward;
};
