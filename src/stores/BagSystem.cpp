/*
 * Sorts the bag's items into tabs and decides which items and tabs get a red dot, by joining each
 * item with its row in the item table. Items without a row are skipped.
 */
#include "stores/BagSystem.h"

#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/tables/items.h"

namespace {

using GameHelper::hasRedDot;

bool isSoul(const ConfigItem& row) { return EGoodsType(row.GoodsType) == EGoodsType::武将将魂; }

// Counts one bag entry, not the sum of several. With a CompoundNumber of 30, 30 pieces are enough
// and 29 are not.
bool makesGeneral(const CLS_ItemInfo& item, const ConfigItem& row) { return isSoul(row) && item.Count >= row.CompoundNumber; }

}  // namespace

UIBagLabel BagSystem::GetUIBagLabel(int bagLabel) {
  switch (bagLabel) {
    // The table's numbers differ from the enum's: 4 means 武将碎片, which is 2 in the enum, so a cast
    // would give the wrong tab.
    case 3: return UIBagLabel::材料;
    case 4: return UIBagLabel::武将碎片;
    default: return UIBagLabel::道具;
  }
}

std::vector<CLS_ItemInfo> BagSystem::items(UIBagLabel label) {
  std::vector<CLS_ItemInfo> own;
  for (const auto& item : UserDataManagerClient::GetBagInfo())
    if (const auto* row = ConfigUtil::mConfigItemData[item.Id]; row && GetUIBagLabel(row->BagLabel) == label) own.push_back(item);
  return own;
}

bool BagSystem::isReady(const CLS_ItemInfo& item) {
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  // For souls, the number of pieces alone decides, and hasRedDot() isn't asked.
  return row && (isSoul(*row) ? makesGeneral(item, *row) : hasRedDot(*row));
}

// Returns true if a tab of the bag needs a red dot. The tab 道具 (items) also needs one for usable items on other tabs.
bool BagSystem::hasDot(UIBagLabel label) {
  return std::ranges::any_of(UserDataManagerClient::GetBagInfo(), [label](const CLS_ItemInfo& item) {
    const auto* row = ConfigUtil::mConfigItemData[item.Id];
    if (!row) return false;
    return label == UIBagLabel::道具 ? hasRedDot(*row) : label == UIBagLabel::武将碎片 && makesGeneral(item, *row);
  });
}
