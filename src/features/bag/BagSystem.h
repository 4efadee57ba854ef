#pragma once
// What the bag screen is about. The items themselves are the player's: UserDataManagerClient::GetBagInfo().
#include <optional>

#include "data/account.h"
#include "protocol/core/ItemRecords.h"

struct BagSystem {
  static BagSystem& Instance() { return account<BagSystem>(); }

  std::optional<CLS_ItemInfo> Now_Select_Item_Info;  // the chosen item
  bool IsUseTreasureBox = false;                     // the next item used is a chest on its wheel
};
