/*
 * Groups equipment by type and also keeps it as one flat list. Both are emptied first, so each
 * call replaces the previous result.
 */
#include "features/generals/WarriorData.h"

#include "data/ConfigUtil.h"
#include "data/tables/items.h"

void WarriorData::WarEquipDataClassify(const OrderedMap<std::int64_t, CLS_EquipInfo>& pieces) {
  warEquipList.clear();
  WarEquipData.clear();
  for (const auto& [id, piece] : pieces) {
    warEquipList.push_back(piece);
    // A piece without a config row has no known type and appears in the flat list alone.
    if (const auto* row = ConfigUtil::mConfigEquipData[piece.ConfigId]) WarEquipData[row->EquipType].push_back(piece);
  }
}
