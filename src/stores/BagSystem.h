#pragma once
// Tabs of the bag and state of its screen. The player's items are in UserDataManagerClient::GetBagInfo().
#include <optional>
#include <vector>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"

// Tabs of the bag: items; equipment; pieces from which the player creates generals; materials.
enum class UIBagLabel { 道具 = 0, 装备 = 1, 武将碎片 = 2, 材料 = 3 };

struct BagSystem {
  static BagSystem& Instance() { return account<BagSystem>(); }

  std::optional<CLS_ItemInfo> Now_Select_Item_Info;
  bool IsUseTreasureBox = false;  // true: the player is opening a treasure box, so Page_TreasureBox shows the awards

  static UIBagLabel GetUIBagLabel(int bagLabel);  // returns the tab for a value of ConfigItem::BagLabel
  static std::vector<CLS_ItemInfo> items(UIBagLabel label);
  // Returns true if the item needs a red dot, for example if the player has enough pieces ("souls") to create a general.
  static bool isReady(const CLS_ItemInfo& item);
  static bool hasDot(UIBagLabel label);
};
