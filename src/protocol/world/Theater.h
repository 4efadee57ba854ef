#pragma once
// The drill hall: matched battles for practice or on the ladder.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"
#include "protocol/world/WorldRecords.h"

enum class ETheaterType { 练习 = 0, 天梯 = 1 };

enum class ELadderState { 未开放 = 0, 开放中 = 1 };

struct CLS_TheaterInfo {
  ELadderState LadderState{};
  std::int32_t LadderCountTotal{};
  std::int32_t LadderCountWin{};
  std::int64_t LadderScore{};
  std::int32_t LadderRank{};
  std::int32_t TheaterCountWin{};               // wins that count for the chests
  std::vector<std::int32_t> ListTheaterBoxGet;  // chests claimed
};

struct CLS_TheaterTopNode {
  std::int32_t Rank{};  // 0 without a place
  std::int64_t Puid{};
  std::string PlayerName;
  std::int32_t HeadIndex{};
  std::int64_t Score{};
};

struct CLS_TheaterReport {
  bool Win{};
  std::string OppName;
  std::string OppGuildName;
  std::int32_t OppHeadIndex{};
  ETheaterType TheaterType{};
  std::int64_t ScoreModify{};
  DateTime DtReport;
};

struct C2G_Theater_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_INFO;
};

struct G2C_Theater_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_INFO;
  CLS_TheaterInfo TheaterInfo;
};

struct C2G_Theater_Top {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_TOP;
  std::int32_t Page{};  // from 0, of 100 rows
};

struct G2C_Theater_Top {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_TOP;
  std::int32_t Page{};
  std::int32_t TotalCount{};
  std::vector<CLS_TheaterTopNode> ListScore;
};

struct C2G_Theater_Report {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_REPORT;
};

struct G2C_Theater_Report {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_REPORT;
  std::vector<CLS_TheaterReport> ListReport;
};

struct C2G_Theater_GetBox {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_GETBOX;
  std::int32_t BoxId{};
};

struct G2C_Theater_GetBox {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_GETBOX;
  std::int32_t BoxId{};
  std::vector<std::int32_t> ListTheaterBoxGet;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Theater_Matching {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_MATCHING;
  ETheaterType TheaterType{};
};

struct G2C_Theater_Matching {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_MATCHING;
  ETheaterType TheaterType{};
  DateTime DtMatchingStart;
  DateTime DtMatchingEnd;
};

struct C2G_Theater_MatchingCancel {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_MATCHINGCANCEL;
};

struct G2C_Theater_MatchingCancel {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_MATCHINGCANCEL;
};

struct G2C_Theater_NotifyMatchingEnd {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_NOTIFYMATCHINGEND;
};

struct G2C_Theater_NotifyMatchingPlayer {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_NOTIFYMATCHINGPLAYER;
  CLS_BattleInfo BattleInfo;
};

struct C2G_Theater_AttackPlayerBalance {
  static constexpr auto ProtocolId = EProtocolId::C2G_THEATER_ATTACKPLAYERBALANCE;
  std::int32_t BattleUid{};  // the low half of the battle's key
  bool BattleResult{};
};

struct G2C_Theater_AttackPlayerBalance {
  static constexpr auto ProtocolId = EProtocolId::G2C_THEATER_ATTACKPLAYERBALANCE;
  std::int32_t BattleUid{};
  OrderedMap<std::int64_t, bool> DictBattleResult;         // by player: has won
  OrderedMap<std::int64_t, std::int64_t> DictScoreModify;  // by player
};
