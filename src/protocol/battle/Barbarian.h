#pragma once
// Battles against barbarians, in a series of levels called stations. Victories at a station fill its progress bar. When the bar
// is full, the player can open the station's award box and fight at the next station.
#include "protocol/battle/Challenge.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_BarbarianInfo {
  OrderedMap<std::int32_t, std::int32_t> DictProgress;  // progress in each open level, keyed by ConfigBarbarianStation::Id
  std::vector<std::int32_t> ListBarbarian;              // ids of levels whose progress bar is full
  std::vector<std::int32_t> ListBarbarianBox;           // ids of levels whose award box the player has claimed
};

struct C2G_Barbarian_Info : EmptyMessage<4930> {};

struct G2C_Barbarian_Info {
  static constexpr EProtocolId ProtocolId{4931};
  CLS_BarbarianInfo Info;
};

struct C2G_Barbarian_Battle {
  static constexpr EProtocolId ProtocolId{4932};
  std::int32_t ConfigId{};
};

struct G2C_Barbarian_Battle {
  static constexpr EProtocolId ProtocolId{4933};
  std::int32_t ConfigId{};
  CLS_ChallengeInfo Info;
};

struct C2G_Barbarian_BattleEnd {
  static constexpr EProtocolId ProtocolId{4934};
  std::int32_t ConfigId{};
  std::int64_t BattleKey{};  // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int32_t State{};      // 0: defeat, 1: victory (EBattleResult)
};

struct G2C_Barbarian_BattleEnd {
  static constexpr EProtocolId ProtocolId{4935};
  std::int32_t ConfigId{};
  std::int32_t State{};  // 0: defeat, 1: victory (EBattleResult)
  std::int32_t Score{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_BarbarianInfo Info;
};

struct C2G_Barbarian_GetBox {
  static constexpr EProtocolId ProtocolId{4936};
  std::int32_t ConfigId{};
};

struct G2C_Barbarian_GetBox {
  static constexpr EProtocolId ProtocolId{4937};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
};
