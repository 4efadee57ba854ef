#pragma once
// The smithy: forging by recipes.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct CLS_SmithSimple {
  std::int32_t Id{};
  std::vector<CLS_ItemNeedInfo> ListItemNeedInfo;  // of one forging; Id 0 stands for silver
  bool Lock{};                                     // true: open
  std::int32_t num{};                              // products that the player holds
};

struct C2G_Smith_Start : Bare<2311> {};

struct G2C_Smith_Start {
  static constexpr EProtocolId ProtocolId{2312};
  OrderedMap<std::int32_t, CLS_SmithSimple> DicSmithInfo;
};

struct C2G_Smith_Do {
  static constexpr EProtocolId ProtocolId{2313};
  std::int32_t ID{};  // recipe
  std::int32_t Count{};
};

struct G2C_Smith_Do {
  static constexpr EProtocolId ProtocolId{2314};
  std::vector<CLS_AwardItem> Items;
  std::vector<CLS_EquipInfo> EquipInfo;  // made in place of items
};
