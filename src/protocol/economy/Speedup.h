#pragma once
// Items that speed up construction, recruiting and research in the fief.
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

// Work that can be sped up: construction, recruiting, research.
enum class ESpeedup { 建筑 = 0, 募兵 = 1, 兵法 = 2 };

struct C2G_Player_SpeedupInfo {
  static constexpr EProtocolId ProtocolId{2333};
  std::int32_t Id{};    // research: CLS_ScienceInfo::ScienceType; other work: id of the building (ConfigBuildingPlayer::Id)
  std::int32_t Type{};  // kind of work (ESpeedup)
};

struct G2C_Player_SpeedupInfo {
  static constexpr EProtocolId ProtocolId{2334};
  std::int64_t EndMs{};         // milliseconds until the work ends
  std::int64_t CompleteNeed{};  // price in gold to finish now
  std::vector<CLS_ShopGoodsInfo> ListItem;
};

struct C2G_Player_SpeedupBuy {
  static constexpr EProtocolId ProtocolId{2341};
  std::int32_t Id{};  // the item to buy (ConfigShopSpeedUp::Id)
  std::int32_t Amount{};
  std::int32_t Type{};
};

struct G2C_Player_SpeedupBuy {
  static constexpr EProtocolId ProtocolId{2342};
  std::vector<CLS_ShopGoodsInfo> ListItem;
};

struct C2G_Player_Speedup {
  static constexpr EProtocolId ProtocolId{2343};
  std::int32_t Id{};                     // research: CLS_ScienceInfo::ScienceType; other work: id of the building
  std::vector<CLS_ShopGoodsInfo> Items;  // ids and counts of the items to use
  std::int32_t Type{};
};

struct G2C_Player_Speedup {
  static constexpr EProtocolId ProtocolId{2344};
  std::int32_t Type{};
  CLS_BuildingPlayerInfo Building;
  CLS_RecruitInfo RecruitInfo;
  CLS_ScienceInfo ScienceInfo;
  std::vector<CLS_ShopGoodsInfo> ListItem;
  std::int64_t EndMs{};
  std::int64_t CompleteNeed{};
};
