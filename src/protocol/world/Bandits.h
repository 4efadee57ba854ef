#pragma once
// Bandits on the world map. The player sends generals to fight them.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_BanditsWarrior {
  std::int32_t index{};
  std::int64_t Uid{};
};

struct CLS_BanditsArmyInfo {
  std::int32_t Uid{};
  std::int32_t ConfigId{};
  bool IsAlive{};
  std::int64_t TicksDeath{};  // time when the bandits were defeated, in ticks of 100 ns
  bool bWin{};
  std::int32_t BattleConfigId{};
  bool IsFight{};
  DateTime TimeOver;  // end of the current fight
  OrderedMap<std::int32_t, CLS_BanditsWarrior> DictArmy;
  std::vector<CLS_AwardItem> Award;
};

struct CLS_BanditsInfo {
  std::int32_t BanditsBuyTimes{};                             // how often the player has bought extra fights today
  std::int32_t BanditsCount{};                                // number of fights that the player has left today
  OrderedMap<std::int32_t, CLS_BanditsArmyInfo> DictBandits;  // keyed by CLS_BanditsArmyInfo::Uid
};

struct C2G_Bandits_Info : EmptyMessage<8700> {};

struct G2C_Bandits_Info {
  static constexpr EProtocolId ProtocolId{8701};
  CLS_BanditsInfo BanditsInfo;
};

struct C2G_Bandits_Battle {
  static constexpr EProtocolId ProtocolId{8702};
  std::int32_t Uid{};
};

struct G2C_Bandits_Battle {
  static constexpr EProtocolId ProtocolId{8703};
  std::int32_t Uid{};
  std::int32_t BanditsCount{};
  CLS_BanditsInfo BanditsInfo;
};

struct C2G_Bandits_Buy : EmptyMessage<8704> {};

struct G2C_Bandits_Buy {
  static constexpr EProtocolId ProtocolId{8705};
  std::int32_t BanditsBuyTimes{};
  std::int32_t BanditsCount{};
};

struct C2G_Bandits_Reset : EmptyMessage<8706> {};

struct G2C_Bandits_Reset {
  static constexpr EProtocolId ProtocolId{8707};
  CLS_BanditsInfo BanditsInfo;
};
