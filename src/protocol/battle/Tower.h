#pragma once
// The tower: floors that the player wins one after another. Each fight costs tower tokens.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

enum class ETowerState { 未解锁 = 0, 已解锁 = 1, 已完成 = 2 };

struct CLS_TowerInfo {
  std::int32_t Id{};
  ETowerState TowerState{};
};

struct C2G_Tower_Info : EmptyMessage<8200> {};

struct G2C_Tower_Info {
  static constexpr EProtocolId ProtocolId{8201};
  std::int32_t TowerToken{};
  std::int32_t TowerTokenBuyTimes{};  // number of times that the player has bought tokens today
  std::vector<CLS_TowerInfo> ListTowerInfo;
};

struct C2G_Tower_Battle {
  static constexpr EProtocolId ProtocolId{8202};
  std::int32_t Id{};
};

struct G2C_Tower_Battle {
  static constexpr EProtocolId ProtocolId{8203};
  std::int32_t Id{};
};

struct C2G_Tower_BattleEnd {
  static constexpr EProtocolId ProtocolId{8204};
  std::int32_t Id{};
  std::int64_t BattleKey{};  // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int32_t State{};      // 0: defeat, 1: victory (EBattleResult)
  std::string BattleRecord;  // text that describes the battle; empty after a defeat, or if the battle wasn't recorded
};

struct G2C_Tower_BattleEnd {
  static constexpr EProtocolId ProtocolId{8205};
  std::int32_t Id{};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Tower_TokenBuy : EmptyMessage<8206> {};

struct G2C_Tower_TokenBuy {
  static constexpr EProtocolId ProtocolId{8207};
  std::int32_t TowerToken{};
  std::int32_t TowerTokenBuyTimes{};
};
