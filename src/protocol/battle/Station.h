#pragma once
// Messages for the story mode. A station is a level, and a section is a chapter with several levels. A raid (Rush) gives the
// player the awards of a station again, without a battle.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/core/StationRecords.h"
#include "protocol/message.h"

struct C2G_Station_Section : EmptyMessage<8100> {};

struct G2C_Station_Section {
  static constexpr EProtocolId ProtocolId{8101};
  std::int32_t SectionId{};  // furthest chapter of normal difficulty that the player has reached (ConfigSection::Id)
  std::int32_t SectionIdHard{};
  CLS_Station_SpiritInfo SpiritInfo;
  OrderedMap<std::int32_t, bool> DictSectionBox;  // true if the chapter has a chest to claim; keyed by ConfigSection::Id
};

struct C2G_Station_Info {
  static constexpr EProtocolId ProtocolId{8102};
  std::int32_t SectionId{};
};

struct G2C_Station_Info {
  static constexpr EProtocolId ProtocolId{8103};
  OrderedMap<std::int32_t, CLS_Station_InfoExt> DicStation;
  std::int64_t BoxState{};  // claimed chests, one bit for each chest
  CLS_Station_SpiritInfo SpiritInfo;
};

struct C2G_Station_Battle {
  static constexpr EProtocolId ProtocolId{8104};
  std::int32_t StationId{};
};

struct G2C_Station_Battle {
  static constexpr EProtocolId ProtocolId{8105};
  std::int32_t StageId{};
};

struct C2G_Station_Balance {
  static constexpr EProtocolId ProtocolId{8106};
  std::int64_t BattleKey{};     // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int64_t StationState{};  // stars won, one bit for each star
  std::int32_t State{};         // 0: defeat, 1: victory (EBattleResult)
};

struct G2C_Station_Balance {
  static constexpr EProtocolId ProtocolId{8107};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Station_Rush {
  static constexpr EProtocolId ProtocolId{8108};
  std::int32_t StationId{};
  std::int32_t BattleTimes{};  // number of raids (awards without a battle)
};

struct G2C_Station_Rush {
  static constexpr EProtocolId ProtocolId{8109};
  std::vector<CLS_ListAwardItem> ListListAward;  // one list for each raid
};

struct C2G_Station_Reward {
  static constexpr EProtocolId ProtocolId{8110};
  std::int32_t SectionId{};
  EFlag Flag{};  // chest to claim: Flag1, Flag2 or Flag3
};

struct G2C_Station_Reward {
  static constexpr EProtocolId ProtocolId{8111};
  std::vector<CLS_AwardItem> ListAward;
  std::int64_t BoxState{};  // claimed chests, one bit for each chest
};

struct C2G_Station_BuySpirit : EmptyMessage<8112> {};

struct G2C_Station_BuySpirit {
  static constexpr EProtocolId ProtocolId{8113};
  CLS_Station_SpiritInfo SpiritInfo;
};

struct C2G_Station_TimesReset {
  static constexpr EProtocolId ProtocolId{8114};
  std::int32_t StationId{};
};

struct G2C_Station_TimesReset : EmptyMessage<8115> {};

struct C2G_Station_BuyRush {
  static constexpr EProtocolId ProtocolId{8116};
  std::int32_t num{};
};

struct G2C_Station_BuyRush : EmptyMessage<8117> {};
