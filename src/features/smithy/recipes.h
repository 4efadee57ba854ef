#pragma once
// What the smithy can make: the server tells what is open and what it takes, the design data what comes of it.
#include <vector>

#include "protocol/economy/Smith.h"

struct ConfigSmith;

enum enWorkShopGoods {  // ConfigSmith's column EquipType; of equipment the other three kinds follow
  W_Arms = 11,
  WG_Arms = 81,
  Compoundmater = 101,
  Rareitems = 102,
};

inline constexpr const char* mWarriorTagName[]{"public_equip_type_11", "public_equip_type_12", "public_equip_type_13",
                                               "public_equip_type_14"};

struct MakeInfo {
  const ConfigSmith* row;
  CLS_SmithSimple told;

  bool makesEquip() const;
  std::int32_t product() const;
};

using Recipes = OrderedMap<std::int32_t, CLS_SmithSimple>;

// Those of one kind up to the smithy's next level, in their order.
std::vector<MakeInfo> GetMakeGoodsListByGoodsType(const Recipes& told, int goods, int smithyLevel);
