#pragma once
// The drill hall: battles between two players, for practice or for points in a ranking (the ladder).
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
  std::int32_t TheaterCountWin{};               // number of victories today; they unlock chests
  std::vector<std::int32_t> ListTheaterBoxGet;  // ids of the chests that the player has claimed
};

struct CLS_TheaterTopNode {
  std::int32_t Rank{};  // 0: not ranked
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

struct C2G_Theater_Info : EmptyMessage<9300> {};

struct G2C_Theater_Info {
  static constexpr EProtocolId ProtocolId{9301};
  CLS_TheaterInfo TheaterInfo;
};

inline constexpr std::int32_t ranksPerPage = 100;  // maximum number of entries in a G2C_Theater_Top

struct C2G_Theater_Top {
  static constexpr EProtocolId ProtocolId{9303};
  std::int32_t Page{};  // number of the page, from 0
};

struct G2C_Theater_Top {
  static constexpr EProtocolId ProtocolId{9304};
  std::int32_t Page{};
  std::int32_t TotalCount{};
  std::vector<CLS_TheaterTopNode> ListScore;
};

struct C2G_Theater_Report : EmptyMessage<9306> {};

struct G2C_Theater_Report {
  static constexpr EProtocolId ProtocolId{9307};
  std::vector<CLS_TheaterReport> ListReport;
};

struct C2G_Theater_GetBox {
  static constexpr EProtocolId ProtocolId{9308};
  std::int32_t BoxId{};
};

struct G2C_Theater_GetBox {
  static constexpr EProtocolId ProtocolId{9309};
  std::int32_t BoxId{};
  std::vector<std::int32_t> ListTheaterBoxGet;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Theater_Matching {
  static constexpr EProtocolId ProtocolId{9310};
  ETheaterType TheaterType{};
};

struct G2C_Theater_Matching {
  static constexpr EProtocolId ProtocolId{9311};
  ETheaterType TheaterType{};
  DateTime DtMatchingStart;
  DateTime DtMatchingEnd;
};

struct C2G_Theater_MatchingCancel : EmptyMessage<9312> {};

struct G2C_Theater_MatchingCancel : EmptyMessage<9313> {};

struct G2C_Theater_NotifyMatchingEnd : EmptyMessage<9314> {};

struct G2C_Theater_NotifyMatchingPlayer {
  static constexpr EProtocolId ProtocolId{9315};
  CLS_BattleInfo BattleInfo;
};

struct C2G_Theater_AttackPlayerBalance {
  static constexpr EProtocolId ProtocolId{9316};
  std::int32_t BattleUid{};  // the battle's id (CLS_BattleInfo::BattleUid)
  bool BattleResult{};
};

struct G2C_Theater_AttackPlayerBalance {
  static constexpr EProtocolId ProtocolId{9317};
  std::int32_t BattleUid{};
  OrderedMap<std::int64_t, bool> DictBattleResult;         // keyed by player id; true for the winner
  OrderedMap<std::int64_t, std::int64_t> DictScoreModify;  // change of the score, keyed by player id
};
