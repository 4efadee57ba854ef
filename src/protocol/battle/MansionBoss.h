#pragma once
// The clan boss: an enemy that the clan's leader activates. The members fight the boss, and a ranking lists their damage.
// MansionId is the clan's id.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_MansionBoss_PlayerInfo {
  std::int64_t Id{};
  std::int32_t Headindex{};
  std::string Name;
  std::int64_t Hurt{};
  float HurtPer{};  // this player's share of all damage, from 0 to 1
};

struct C2G_MansionBoss_Info {
  static constexpr EProtocolId ProtocolId{6250};
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Info {
  static constexpr EProtocolId ProtocolId{6251};
  bool IsOpen{};
  std::int32_t OpenCount{};
  std::int32_t ConfigID{};
  std::int64_t EndTs{};  // remaining time for the fights, in ticks of 100 ns
  std::int32_t Count{};  // number of fights that the player has left
  std::int32_t CountMax{};
  std::int64_t HpCur{};
  std::int32_t Rank{};  // the player's rank by damage; 0 or less if not ranked
};

struct C2G_MansionBoss_Open {
  static constexpr EProtocolId ProtocolId{6252};
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Open : EmptyMessage<6253> {};

struct C2G_MansionBoss_Top {
  static constexpr EProtocolId ProtocolId{6255};
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Top {
  static constexpr EProtocolId ProtocolId{6256};
  std::vector<CLS_MansionBoss_PlayerInfo> TopPlayers;
  CLS_MansionBoss_PlayerInfo player;
  std::int32_t Rank{};
};

struct C2G_MansionBoss_Battle {
  static constexpr EProtocolId ProtocolId{6257};
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Battle : EmptyMessage<6258> {};

struct C2G_MansionBoss_Balance {
  static constexpr EProtocolId ProtocolId{6259};
  std::int64_t MansionId{};
  std::int64_t HurtHp{};     // damage to the boss in this fight
  std::int64_t BattleKey{};  // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int32_t State{};      // 0: defeat, 1: victory (EBattleResult)
};

struct G2C_MansionBoss_Balance {
  static constexpr EProtocolId ProtocolId{6260};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_MansionBoss_TakeBalance : EmptyMessage<6261> {};

struct C2G_MansionBoss_Buff {
  static constexpr EProtocolId ProtocolId{6262};
  std::int64_t MansionId{};
  std::int32_t Config{};
};

struct G2C_MansionBoss_Buff {
  static constexpr EProtocolId ProtocolId{6263};
  std::vector<std::int32_t> BuffIds;
  OrderedMap<std::int32_t, std::int64_t> CurBuff;
  std::int64_t FuYu{};
};
