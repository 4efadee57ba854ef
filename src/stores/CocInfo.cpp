/*
 * Gives the three kinds of goods in an offer one common interface. kind() and configId() read the
 * same variant, so traits() looks up the id in the table that fits it.
 */
#include "stores/CocInfo.h"

#include "data/tables/items.h"
#include "data/tables/warriors.h"

ECocGoodsType CocInfo::kind() const {
  // The order must match the types in mGoodsObj: index 1 is CLS_EquipInfo, hence Equip.
  static constexpr ECocGoodsType kinds[]{ECocGoodsType::Item, ECocGoodsType::Equip, ECocGoodsType::Warrior};
  return kinds[mGoodsObj.index()];
}

std::int32_t CocInfo::configId() const {
  if (const auto* item = std::get_if<CLS_ItemInfo>(&mGoodsObj)) return item->Id;
  if (const auto* piece = std::get_if<CLS_EquipInfo>(&mGoodsObj)) return piece->ConfigId;
  return std::get<CLS_WarriorInfo>(mGoodsObj).ConfigId;
}

std::int32_t CocInfo::count() const {
  const auto* item = std::get_if<CLS_ItemInfo>(&mGoodsObj);
  return item ? item->Count : 1;
}

CocInfo::Traits CocInfo::traits() const {
  const auto of = [id = configId()](const auto& table) -> Traits {
    const auto* row = table[id];
    // Goods without a row get default values: quality 0 and an empty name.
    return row ? Traits{EGoodsType(row->GoodsType), row->GoodsType2, row->Quality, row->Name} : Traits{};
  };
  switch (kind()) {
    case ECocGoodsType::Warrior: return of(ConfigUtil::mConfigWarriorData);
    case ECocGoodsType::Equip: return of(ConfigUtil::mConfigEquipData);
    default: return of(ConfigUtil::mConfigItemData);
  }
}
