#pragma once
// The smithy, where the player makes items and equipment from materials.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

struct CLS_SmithSimple {
  std::int32_t Id{};
  std::vector<CLS_ItemNeedInfo> ListItemNeedInfo;  // materials for one product; the Id 0 means silver
  bool Lock{};                                     // true if the recipe is unlocked, despite the name
  std::int32_t num{};                              // how many of this product the player owns, in his bag or worn by generals
};

struct C2G_Smith_Start : EmptyMessage<2311> {};

struct G2C_Smith_Start {
  static constexpr EProtocolId ProtocolId{2312};
  OrderedMap<std::int32_t, CLS_SmithSimple> DicSmithInfo;
};

struct C2G_Smith_Do {
  static constexpr EProtocolId ProtocolId{2313};
  std::int32_t ID{};  // recipe (ConfigSmith::Id)
  std::int32_t Count{};
};

struct G2C_Smith_Do {
  static constexpr EProtocolId ProtocolId{2314};
  std::vector<CLS_AwardItem> Items;
  std::vector<CLS_EquipInfo> EquipInfo;  // equipment that the player has just made
};
