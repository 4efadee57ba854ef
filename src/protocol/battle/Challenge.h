#pragma once
// Challenges: battles that are grouped in sections. Each section has its own number of attempts per day.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_ChallengeInfo {
  std::vector<std::int32_t> ListDone;  // battles that the player has won (ConfigChallengeStation::Id)
  // Number of victories today, keyed by ConfigChallengeSection::Id. A defeat uses up no attempt.
  OrderedMap<std::int32_t, std::int32_t> DictCountFight;
  OrderedMap<std::int32_t, std::int32_t> DictCountBuy;  // number of attempts bought today, keyed by ConfigChallengeSection::Id
};

struct C2G_Challenge_Info : EmptyMessage<8250> {};

struct G2C_Challenge_Info {
  static constexpr EProtocolId ProtocolId{8251};
  CLS_ChallengeInfo Info;
};

struct C2G_Challenge_Battle {
  static constexpr EProtocolId ProtocolId{8252};
  std::int32_t ConfigId{};
};

struct G2C_Challenge_Battle {
  static constexpr EProtocolId ProtocolId{8253};
  std::int32_t ConfigId{};
  CLS_ChallengeInfo Info;
};

struct C2G_Challenge_BattleEnd {
  static constexpr EProtocolId ProtocolId{8254};
  std::int32_t ConfigId{};
  std::int64_t BattleKey{};   // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int32_t State{};       // 0: defeat, 1: victory (EBattleResult)
  std::int32_t BattleTime{};  // in seconds
  std::int32_t BattleDamage{};
};

struct G2C_Challenge_BattleEnd {
  static constexpr EProtocolId ProtocolId{8255};
  std::int32_t ConfigId{};
  std::int32_t State{};  // 0: defeat, 1: victory (EBattleResult)
  std::int32_t BattleTime{};
  std::int32_t BattleDamage{};
  CLS_ChallengeInfo Info;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Challenge_CountBuy {
  static constexpr EProtocolId ProtocolId{8256};
  std::int32_t SectionId{};
};

struct G2C_Challenge_CountBuy {
  static constexpr EProtocolId ProtocolId{8257};
  std::int32_t SectionId{};
  CLS_ChallengeInfo Info;
};
