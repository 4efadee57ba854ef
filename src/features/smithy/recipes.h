#pragma once
// Recipes of the smithy. The server sends which recipes are unlocked and what they cost. ConfigSmith contains their products.
#include <vector>

#include "protocol/economy/Smith.h"

struct ConfigSmith;

// Values of ConfigSmith::EquipType. 11 to 14: weapons, helmets, armour, boots. 81 to 84: the same kinds in a better quality.
enum enWorkShopGoods {
  W_Arms = 11,
  WG_Arms = 81,
  Compoundmater = 101,
  Rareitems = 102,
};

inline constexpr const char* mWarriorTagName[]{"public_equip_type_11", "public_equip_type_12", "public_equip_type_13",
                                               "public_equip_type_14"};

struct MakeInfo {
  const ConfigSmith* row;
  CLS_SmithSimple state;  // sent by the server: materials, lock, and number of owned products

  bool makesEquip() const;
  std::int32_t product() const;
};

using Recipes = OrderedMap<std::int32_t, CLS_SmithSimple>;

// Returns the recipes for products of the kind `goods` (an enWorkShopGoods). Leaves out recipes that would still be locked at the
// smithy's next level.
std::vector<MakeInfo> GetMakeGoodsListByGoodsType(const Recipes& all, int goods, int smithyLevel);
