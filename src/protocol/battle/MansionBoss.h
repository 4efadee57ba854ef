#pragma once
// The clan boss: opened by the clan's leader, fought by its members, who are ranked by damage. MansionId is the clan.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_MansionBoss_PlayerInfo {
  std::int64_t Id{};
  std::int32_t Headindex{};
  std::string Name;
  std::int64_t Hurt{};
  float HurtPer{};  // share of all damage, 0 to 1
};

struct C2G_MansionBoss_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_MANSIONBOSS_INFO;
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_INFO;
  bool IsOpen{};
  std::int32_t OpenCount{};
  std::int32_t ConfigID{};
  std::int64_t EndTs{};  // ticks left
  std::int32_t Count{};  // fights left
  std::int32_t CountMax{};
  std::int64_t HpCur{};
  std::int32_t Rank{};  // by damage; 0 or less without a place
};

struct C2G_MansionBoss_Open {
  static constexpr auto ProtocolId = EProtocolId::C2G_MANSIONBOSS_OPEN;
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Open {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_OPEN;
};

struct C2G_MansionBoss_Top {
  static constexpr auto ProtocolId = EProtocolId::C2G_MANSIONBOSS_TOP;
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Top {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_TOP;
  std::vector<CLS_MansionBoss_PlayerInfo> TopPlayers;
  CLS_MansionBoss_PlayerInfo player;
  std::int32_t Rank{};
};

struct C2G_MansionBoss_Battle {
  static constexpr auto ProtocolId = EProtocolId::C2G_MANSIONBOSS_BATTLE;
  std::int64_t MansionId{};
};

struct G2C_MansionBoss_Battle {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_BATTLE;
};

struct C2G_MansionBoss_Balance {
  static constexpr auto ProtocolId = EProtocolId::C2G_MANSIONBOSS_BALANCE;
  std::int64_t MansionId{};
  std::int64_t HurtHp{};     // taken off the boss in this fight
  std::int64_t BattleKey{};  // BattleCode of G2C_Pve_GoBattle
  std::int32_t State{};      // EBattleResult
};

struct G2C_MansionBoss_Balance {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_BALANCE;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_MansionBoss_TakeBalance {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_TAKEBALANCE;
};

struct C2G_MansionBoss_Buff {
  static constexpr auto ProtocolId = EProtocolId::C2G_MANSIONBOSS_BUFF;
  std::int64_t MansionId{};
  std::int32_t Config{};
};

struct G2C_MansionBoss_Buff {
  static constexpr auto ProtocolId = EProtocolId::G2C_MANSIONBOSS_BUFF;
  std::vector<std::int32_t> BuffIds;
  OrderedMap<std::int32_t, std::int64_t> CurBuff;
  std::int64_t FuYu{};
};
