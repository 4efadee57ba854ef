#pragma once
// The contest for county cities. Players fight opponents that the server selects, and earn points for their clans.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"
#include "protocol/world/WorldRecords.h"

enum class EMetroPvpState { 未开放 = 0, 开放中 = 1 };

struct CLS_MetroPvpInfo {
  std::int32_t MetroPvpSettingType{};
  EMetroPvpState MetroPvpState{};
  DateTime DtMetroPvpStart;
  DateTime DtMetroPvpEnd;
  std::vector<std::int32_t> ListMetroCityUid;  // ids of the cities in the contest
};

struct CLS_MetroTopScoreNode {
  std::int32_t Rank{};  // 0: not ranked
  std::int64_t GuildUid{};
  std::string GuildName;
  std::int64_t Score{};
};

struct G2C_Metro_NotifyRefreshInfo {
  static constexpr EProtocolId ProtocolId{10100};
  CLS_MetroPvpInfo MetroPvpInfo;
};

struct C2G_Metro_Info : EmptyMessage<10101> {};

struct G2C_Metro_Info {
  static constexpr EProtocolId ProtocolId{10102};
  CLS_MetroPvpInfo MetroPvpInfo;
};

struct C2G_Metro_TopScore {
  static constexpr EProtocolId ProtocolId{10104};
  std::int32_t Uid{};  // city id
};

struct G2C_Metro_TopScore {
  static constexpr EProtocolId ProtocolId{10105};
  std::int32_t Uid{};
  CLS_MetroTopScoreNode ScoreMy;
  std::vector<CLS_MetroTopScoreNode> ListScore;
};

struct C2G_Metro_Matching {
  static constexpr EProtocolId ProtocolId{10106};
  std::int32_t CityUid{};
};

struct G2C_Metro_Matching {
  static constexpr EProtocolId ProtocolId{10107};
  DateTime DtMatchingStart;
  DateTime DtMatchingEnd;
};

struct C2G_Metro_MatchingCancel : EmptyMessage<10108> {};

struct G2C_Metro_MatchingCancel : EmptyMessage<10109> {};

struct G2C_Metro_NotifyMatchingEnd {
  static constexpr EProtocolId ProtocolId{10110};
  std::int32_t CityUid{};
};

struct G2C_Metro_NotifyMatchingMetro {
  static constexpr EProtocolId ProtocolId{10111};
  CLS_BattleInfo BattleInfo;
};

struct C2G_Metro_AttackPlayerBalance {
  static constexpr EProtocolId ProtocolId{10112};
  std::int32_t BattleUid{};  // lower 32 bits of the battle's code, which the server sent in G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpAtt;  // number of soldiers lost, keyed by general id
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpDef;
};

struct G2C_Metro_AttackPlayerBalance {
  static constexpr EProtocolId ProtocolId{10113};
  std::int32_t BattleUid{};
  OrderedMap<std::int64_t, bool> DictBattleResult;         // keyed by player id; true for the winner
  OrderedMap<std::int64_t, std::int32_t> DictScoreModify;  // points that a player has earned for his clan, keyed by player id
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_Metro_NotifyMatchingNpc {
  static constexpr EProtocolId ProtocolId{10114};
  std::int32_t MetroKeeperConfigId{};
};

struct C2G_Metro_AttackNpcBalance {
  static constexpr EProtocolId ProtocolId{10115};
  std::int64_t BattleKey{};  // the battle's code, which the server sent in G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHp;  // number of soldiers lost, keyed by general id
};

struct G2C_Metro_AttackNpcBalance {
  static constexpr EProtocolId ProtocolId{10116};
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictScoreModify;
  std::vector<CLS_AwardItem> ListAward;
};
