#pragma once
// How the bag is divided, and what its screen is about. The items themselves are the player's:
// UserDataManagerClient::GetBagInfo().
#include <optional>
#include <vector>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"

enum class UIBagLabel { 道具 = 0, 装备 = 1, 武将碎片 = 2, 材料 = 3 };  // tabs; their names are text keys

struct BagSystem {
  static BagSystem& Instance() { return account<BagSystem>(); }

  std::optional<CLS_ItemInfo> Now_Select_Item_Info;  // the chosen item
  bool IsUseTreasureBox = false;                     // the next item used is a chest on its wheel

  static UIBagLabel GetUIBagLabel(int bagLabel);  // of ConfigItem's column
  static std::vector<CLS_ItemInfo> items(UIBagLabel label);
  static bool isReady(const CLS_ItemInfo& item);  // a red dot says so: to be used, or enough souls for a general
  static bool hasDot(UIBagLabel label);
};
