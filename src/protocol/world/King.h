#pragma once
// The contest for the royal city. Players fight the computer's armies in the preliminary stage and each other in the main stage.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"
#include "protocol/world/WorldRecords.h"

struct CLS_KingInfoTime {
  DateTime DtKingPvp1Start;  // start of the preliminary stage
  DateTime DtKingPvp1End;
  DateTime DtKingPvp2Start;  // start of the main stage
  DateTime DtKingPvp2End;
};

struct CLS_KingInfoCity {
  std::int32_t CityUid{};
  std::int64_t GuildUid{};
  std::string GuildName;
  std::int64_t LeaderPuid{};  // player id of the king
  std::string LeaderName;
  std::int32_t LeaderHeadIndex{};
};

struct CLS_KingTopScoreNode {
  std::int32_t Rank{};  // 0: not ranked
  std::int64_t GuildUid{};
  std::string GuildName;
  std::int64_t Score{};
};

struct CLS_KingInfo {
  CLS_KingInfoTime InfoTime;
  std::int32_t KingWinCount{};
  std::vector<std::int32_t> ListBoxGet;  // ids of the chests that the player has claimed
  std::vector<CLS_KingTopScoreNode> ListScore;
  bool CanMatching{};
};

struct C2G_King_InfoAcitvity : EmptyMessage<10200> {};

struct G2C_King_InfoAcitvity {
  static constexpr EProtocolId ProtocolId{10201};
  std::int32_t CountryId{};
  CLS_KingInfoTime InfoTime;
  CLS_KingInfoCity InfoCity;
};

struct C2G_King_Info : EmptyMessage<10202> {};

struct G2C_King_Info {
  static constexpr EProtocolId ProtocolId{10203};
  CLS_KingInfo KingInfo;
};

struct C2G_King_TopScore : EmptyMessage<10204> {};

struct G2C_King_TopScore {
  static constexpr EProtocolId ProtocolId{10205};
  std::int32_t KingWinCount{};
  CLS_KingTopScoreNode ScoreMy;
  std::vector<CLS_KingTopScoreNode> ListScore;
};

struct C2G_King_Prelim {
  static constexpr EProtocolId ProtocolId{10206};
  std::int32_t ConfigId{};
};

struct G2C_King_Prelim {
  static constexpr EProtocolId ProtocolId{10207};
  std::int32_t ConfigId{};
};

struct C2G_King_PrelimEnd {
  static constexpr EProtocolId ProtocolId{10208};
  std::int64_t BattleKey{};  // the battle's code, which the server sent in G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHp;  // number of soldiers lost, keyed by general id
};

struct G2C_King_PrelimEnd {
  static constexpr EProtocolId ProtocolId{10209};
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictScoreModify;  // points that a player has earned for his clan, keyed by player id
  std::int32_t KingWinCount{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_King_BoxGet {
  static constexpr EProtocolId ProtocolId{10210};
  std::int32_t ConfigId{};
};

struct G2C_King_BoxGet {
  static constexpr EProtocolId ProtocolId{10211};
  std::int32_t ConfigId{};
  std::vector<std::int32_t> ListBoxGet;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_King_MatchingJudge : EmptyMessage<10212> {};

struct G2C_King_MatchingJudge : EmptyMessage<10213> {};

struct C2G_King_Matching : EmptyMessage<10214> {};

struct G2C_King_Matching {
  static constexpr EProtocolId ProtocolId{10215};
  DateTime DtMatchingStart;
  DateTime DtMatchingEnd;
};

struct C2G_King_MatchingCancel : EmptyMessage<10216> {};

struct G2C_King_MatchingCancel : EmptyMessage<10217> {};

struct G2C_King_NotifyMatchingEnd : EmptyMessage<10218> {};

struct G2C_King_NotifyMatchingKing {
  static constexpr EProtocolId ProtocolId{10219};
  CLS_BattleInfo BattleInfo;
};

struct C2G_King_MatchingBalance {
  static constexpr EProtocolId ProtocolId{10220};
  std::int32_t BattleUid{};  // lower 32 bits of the battle's code, which the server sent in G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpAtt;  // number of soldiers lost, keyed by general id
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpDef;
};

struct G2C_King_MatchingBalance {
  static constexpr EProtocolId ProtocolId{10221};
  std::int32_t BattleUid{};
  OrderedMap<std::int64_t, bool> DictBattleResult;  // keyed by player id; true for the winner
  OrderedMap<std::int64_t, std::int32_t> DictScoreModify;
  std::vector<CLS_AwardItem> ListAward;
};
