#pragma once
// The arena: fights for ranks, against the defence line-ups of other players or against computer opponents (ConfigArenaKeeper).
// The name of a computer opponent is empty.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct CLS_ArenaTopData {
  std::int32_t Rank{};
  std::int64_t Puid{};
  std::string Name;
  std::string GuildName;
  std::int32_t Score{};  // combat power
  std::int32_t HeadIndex{};
  std::int32_t Level{};
};

struct CLS_ArenaBattleReport {
  bool Victory{};
  bool IsAttack{};  // the player was the attacker
  std::string MatchPlayerName;
  std::int32_t MatchPlayerHeadIndex{};
  std::string GuildName;
  float Rank{};            // number of ranks gained by a victory, or lost by a defeat
  std::int32_t CurRank{};  // player's rank after the fight
};

struct C2G_Arena_Info : EmptyMessage<8300> {};

struct G2C_Arena_Info {
  static constexpr EProtocolId ProtocolId{8301};
  std::int32_t Rank{};
  std::int32_t HistoryRank{};
  float WinRate{};            // from 0 to 1
  std::int32_t MatchTicks{};  // number of tickets left, each for one fight
  std::int32_t MaxTicks{};
  std::int32_t BuyMatchTicks{};  // how often the player has bought tickets today
  std::vector<CLS_ArenaTopData> ArenaMatchPlayers;
  std::int64_t TsEnd{};  // time in ticks of 100 ns until the player can request new opponents
};

struct C2G_Arena_TOP : EmptyMessage<8302> {};

struct G2C_Arena_TOP {
  static constexpr EProtocolId ProtocolId{8303};
  std::vector<CLS_ArenaTopData> ListArenaTopData;
  CLS_ArenaTopData PlayerData;
};

struct C2G_ArenaMatch_Refresh : EmptyMessage<8304> {};

struct G2C_ArenaMatch_Refresh : EmptyMessage<8305> {};

struct C2G_ArenaMatch_Battle {
  static constexpr EProtocolId ProtocolId{8306};
  std::int32_t index{};  // index of the opponent in G2C_Arena_Info::ArenaMatchPlayers
};

struct G2C_ArenaMatch_Battle {
  static constexpr EProtocolId ProtocolId{8307};
  std::int32_t StageId{};
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarriorOther;  // the opponent's generals, keyed by position in his line-up
};

struct C2G_ArenaMatch_Balance {
  static constexpr EProtocolId ProtocolId{8308};
  std::int64_t BattleKey{};  // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int32_t State{};      // 0: defeat, 1: victory (EBattleResult)
};

struct G2C_ArenaMatch_Balance {
  static constexpr EProtocolId ProtocolId{8309};
  std::int32_t PlayerRank{};
  std::int32_t PlayerNewRank{};
  std::vector<CLS_AwardItem> AwardItem;
};

struct C2G_ArenaBattleReport : EmptyMessage<8311> {};

struct G2C_ArenaBattleReport {
  static constexpr EProtocolId ProtocolId{8312};
  std::vector<CLS_ArenaBattleReport> ArenaBattleReportList;
};

struct C2G_ArenaMatch_Buy : EmptyMessage<8313> {};

struct G2C_ArenaMatch_Buy {
  static constexpr EProtocolId ProtocolId{8314};
  std::int32_t MatchTicks{};  // how often the player has bought tickets today, not the number of tickets
};

struct C2G_Arena_Defense : EmptyMessage<8315> {};

struct G2C_Arena_Defense {
  static constexpr EProtocolId ProtocolId{8316};
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarriorInfo;  // the defending generals, keyed by position in the line-up
};
