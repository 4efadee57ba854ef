/*
 * Sorts the player's items into the bag's tabs and decides which of them deserve a red dot. Both
 * answers are computed from the item table and the player's data on each call.
 */
#include "features/bag/BagSystem.h"

#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"

UIBagLabel BagSystem::GetUIBagLabel(int bagLabel) {
  switch (bagLabel) {
    case 3: return UIBagLabel::材料;
    case 4: return UIBagLabel::武将碎片;
    // Labels without a tab of their own end up among the general items.
    default: return UIBagLabel::道具;
  }
}

std::vector<CLS_ItemInfo> BagSystem::items(UIBagLabel label) {
  std::vector<CLS_ItemInfo> own;
  // Items that the table doesn't know are left out, so callers may use the row of each returned
  // item.
  for (const auto& item : UserDataManagerClient::GetBagInfo())
    if (const auto* row = ConfigUtil::mConfigItemData[item.Id]; row && GetUIBagLabel(row->BagLabel) == label) own.push_back(item);
  return own;
}

bool BagSystem::isReady(const CLS_ItemInfo& item) {
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  if (!row) return false;
  // These items are ready once there are enough to combine: with a CompoundNumber of 50, 49 are
  // not enough and 50 are.
  if (EGoodsType(row->GoodsType) == EGoodsType::武将将魂) return item.Count >= row->CompoundNumber;
  return row->CanUse == 1 && row->NeedRedPoint == 1 && UserDataManagerClient::GetUserLevel() >= row->Level;
}
