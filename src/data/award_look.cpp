/*
 * Finds the table row of an award by its type and copies what a small icon needs. Generals and
 * equipment have their own tables; all other types go through itemLook. existingAwards and
 * isRemoved use the same lookup just to see whether a row exists.
 */
#include "data/award_look.h"

#include "data/awards.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"

namespace {

// Kinds of items (ConfigItem::GoodsType). Players collect souls and exchange them for a general.
constexpr std::int32_t soulOfGeneral = 301, chest = 1001;

std::optional<AwardLook> itemLook(EAwardType type, std::int32_t id) {
  // For a type such as silver, the id of the item that represents it replaces the given id, which
  // is usually 0.
  if (const auto standing = UIDataManager::GetItemIdByAwardType(type)) id = standing;
  const auto* row = ConfigUtil::mConfigItemData[id];
  if (!row) return {};
  const bool fragment = row->GoodsType == soulOfGeneral || row->GoodsType == chest;
  return AwardLook{id, row->Name, row->Icon, row->Quality, fragment ? row->Icon2 : "", row->CanTrade >= 1};
}

}  // namespace

std::optional<AwardLook> awardLook(EAwardType type, std::int32_t id) {
  switch (type) {
    case EAwardType::武将:
    case EAwardType::绑定武将:
      // CanTrade keeps its default, true, for generals.
      if (const auto* row = ConfigUtil::mConfigWarriorData[id]) return AwardLook{id, row->Name, row->SmallIcon, row->Quality};
      return {};
    case EAwardType::装备:
      if (const auto* row = ConfigUtil::mConfigEquipData[id])
        return AwardLook{.Id = id, .Name = row->Name, .Icon = row->Icon, .Quality = row->Quality, .CanTrade = row->CanTrade >= 1};
      return {};
    default: return itemLook(type, id);
  }
}

std::vector<CLS_AwardItem> existingAwards(std::vector<CLS_AwardItem> awards) {
  std::erase_if(awards, [](const CLS_AwardItem& award) { return !awardLook(award.Type, award.ConfigId); });
  return awards;
}

bool isRemoved(std::string_view award) {
  const auto awards = parseAwards(award);
  // Looks at the first award only. Text that yields no award counts as not removed.
  return !awards.empty() && !awardLook(awards.front().Type, awards.front().ConfigId);
}
