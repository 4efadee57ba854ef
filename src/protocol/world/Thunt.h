#pragma once
// The treasure hunt on the exile maps. Players send armies that fight for treasures and occupy them.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"
#include "protocol/world/WorldRecords.h"

struct CLS_ThuntPos {
  std::int32_t StateId{};
  std::int32_t MapIndex{};
  std::int32_t PosIndex{};  // number of the tile on this map, from 0; a map has three rows of three tiles
};

struct CLS_ThuntInfoTreasure {
  std::int64_t TreasureUid{};
  std::uint8_t Level{};
  CLS_ThuntPos Pos;
  std::int32_t SeizeCountryId{};  // country whose armies occupy the treasure; 0: none
  std::int32_t SeizeArmyCount{};
  std::vector<CLS_AwardItem> ListAward;
};

struct CLS_ThuntTreasureNotify {
  std::int64_t TreasureUid{};
  std::uint8_t Level{};
  CLS_ThuntPos Pos;
  std::int32_t SeizeCountryId{};
};

struct CLS_TreasureArmy {
  std::int64_t ArmyUid{};
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};
  std::string GuildName;
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;  // keyed by position in the line-up
};

struct CLS_ThuntTop {
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t CountryId{};
  std::int64_t TicksSpan{};  // how long the player has occupied treasures, in ticks of 100 ns
};

struct CLS_TreasureTop {
  std::int64_t Puid{};  // player id; 0: nobody has this rank
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t CountryId{};
  std::int64_t TicksSpan{};
  bool IsLimited{};
};

struct C2G_Thunt_Info : EmptyMessage<8350> {};

struct G2C_Thunt_Info {
  static constexpr EProtocolId ProtocolId{8351};
  CLS_ThuntInfoTime InfoTime;
  OrderedMap<std::int64_t, CLS_ThuntInfoTreasure> DictTreasure;  // keyed by TreasureUid
};

struct G2C_Thunt_InfoNotify {
  static constexpr EProtocolId ProtocolId{8352};
  CLS_ThuntInfoTime InfoTime;
};

struct C2G_Thunt_March {
  static constexpr EProtocolId ProtocolId{8353};
  OrderedMap<std::int32_t, std::int64_t> DictWarriorUid;  // general ids, keyed by position (6 and above: reserve generals)
  std::int64_t TreasureUid{};
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct G2C_Thunt_March {
  static constexpr EProtocolId ProtocolId{8354};
  std::int64_t TreasureUid{};
};

struct C2G_Thunt_Treasure {
  static constexpr EProtocolId ProtocolId{8356};
  std::int64_t TreasureUid{};
};

struct G2C_Thunt_Treasure {
  static constexpr EProtocolId ProtocolId{8357};
  std::int64_t TreasureUid{};
  std::vector<CLS_AwardItem> ListAward;
  std::vector<CLS_TreasureTop> ListTop;
};

struct C2G_Thunt_ListSeize {
  static constexpr EProtocolId ProtocolId{8359};
  std::int64_t TreasureUid{};
};

struct G2C_Thunt_ListSeize {
  static constexpr EProtocolId ProtocolId{8360};
  std::int64_t TreasureUid{};
  std::vector<CLS_TreasureArmy> ListArmy;
};

struct C2G_Thunt_ThuntTop : EmptyMessage<8362> {};

struct G2C_Thunt_ThuntTop {
  static constexpr EProtocolId ProtocolId{8363};
  std::vector<CLS_ThuntTop> ListTop;
};

struct G2C_Thunt_TreasureNotify {
  static constexpr EProtocolId ProtocolId{8365};
  CLS_ThuntTreasureNotify InfoTreasure;
};
