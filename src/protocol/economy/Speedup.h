#pragma once
// Speed-up items for whatever takes time in the own city.
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

// What is sped up, and with it what Id names: a place in the city for the first two, a ScienceType for the last.
enum class ESpeedup { 建筑 = 0, 募兵 = 1, 兵法 = 2 };

struct C2G_Player_SpeedupInfo {
  static constexpr EProtocolId ProtocolId{2333};
  std::int32_t Id{};
  std::int32_t Type{};  // ESpeedup
};

struct G2C_Player_SpeedupInfo {
  static constexpr EProtocolId ProtocolId{2334};
  std::int64_t EndMs{};         // what is left
  std::int64_t CompleteNeed{};  // gold, to end it at once
  std::vector<CLS_ShopGoodsInfo> ListItem;
};

struct C2G_Player_SpeedupBuy {
  static constexpr EProtocolId ProtocolId{2341};
  std::int32_t Id{};  // row of ConfigShopSpeedUp
  std::int32_t Amount{};
  std::int32_t Type{};
};

struct G2C_Player_SpeedupBuy {
  static constexpr EProtocolId ProtocolId{2342};
  std::vector<CLS_ShopGoodsInfo> ListItem;
};

struct C2G_Player_Speedup {
  static constexpr EProtocolId ProtocolId{2343};
  std::int32_t Id{};
  std::vector<CLS_ShopGoodsInfo> Items;  // Count is the number to use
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
