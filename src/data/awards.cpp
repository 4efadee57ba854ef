/*
 * Turns award texts into records and looks up the table rows behind them. parseAwards handles
 * whole lists, while GetName and GetPrice take one award and share withRow to choose the table by
 * type. The UIDataManager functions map a type without an id of its own to its item or icon.
 */
#include "data/awards.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/split.h"

namespace {

std::optional<CLS_AwardItem> parseAward(std::string_view text, std::size_t fewestFields) {
  const auto fields = split(text, '_');
  if (fields.size() < fewestFields) return {};
  // A field that is absent counts as 0, but one that isn't a number makes the whole award invalid.
  // So "21_1001_5" gets level 0, and "21_x_5" is rejected.
  const auto number = [&](std::size_t i) -> std::optional<std::int64_t> { return i < fields.size() ? parseLong(fields[i]) : 0; };
  const auto type = number(0), id = number(1), count = number(2), level = number(3);
  if (!type || !id || !count || !level) return {};
  return CLS_AwardItem{EAwardType(*type), std::int32_t(*id), *count, std::int32_t(*level)};
}

// Calls `visit` with the award's table row (a general, a piece of equipment or an item) and returns its result. Returns an empty
// value if there is no such row.
template <class Visit>
auto withRow(std::string_view text, Visit visit) -> decltype(visit(ConfigItem{})) {
  // Two fields are enough because the count doesn't matter here: "21_1001" works, though
  // parseAwards would reject it.
  const auto award = parseAward(text, 2);
  // Without a row, the result is a default value: an empty string for a name, 0 for a price.
  const auto found = [&](const auto* row) { return row ? visit(*row) : decltype(visit(*row)){}; };
  if (!award) return {};
  switch (award->Type) {
    case EAwardType::武将:
    case EAwardType::绑定武将: return found(ConfigUtil::mConfigWarriorData[award->ConfigId]);
    case EAwardType::装备: return found(ConfigUtil::mConfigEquipData[award->ConfigId]);
    default: return found(ConfigUtil::mConfigItemData[award->ConfigId]);
  }
}

}  // namespace

std::vector<CLS_AwardItem> parseAwards(std::string_view text) {
  std::vector<CLS_AwardItem> awards;
  for (const auto part : split(text, '|')) {
    // Skipped before parsing, so that these usual ways to write "no award" don't fill the log with
    // errors.
    if (part.empty() || part == "0") continue;
    if (const auto award = parseAward(part, 3)) awards.push_back(*award);
    else logs::error(" 奖励数据表有错，错误的字符{}", part);
  }
  return awards;
}

std::string ItemConfigHelper::GetName(std::string_view award) {
  return LanguageManager::GetTextByKey(withRow(award, [](const auto& row) { return row.Name; }));
}

std::int32_t ItemConfigHelper::GetPrice(std::string_view award) {
  return withRow(award, [](const auto& row) {
    // `visit` is compiled for each kind of row, and they don't share a price column. Rows with
    // GoldPrice use it; the others use SellPrice.
    if constexpr (requires { row.GoldPrice; }) return row.GoldPrice;
    else return row.SellPrice;
  });
}

std::int32_t UIDataManager::GetItemIdByAwardType(EAwardType type) {
  const auto* resource = ConfigUtil::mResourceItemConfigData.find(type);
  return resource ? resource->ItemId : 0;
}

const ConfigItem* UIDataManager::GetItemConfigByAwardType(EAwardType type) {
  const auto* resource = ConfigUtil::mResourceItemConfigData.find(type);
  return resource ? ConfigUtil::mConfigItemData[resource->ItemId] : nullptr;
}

std::string UIDataManager::GetIconNameByAwardType(EAwardType type) {
  const auto* resource = ConfigUtil::mResourceItemConfigData.find(type);
  return resource ? resource->Resource : std::to_string(int(type));
}

std::vector<CLS_AwardItem> UIDataManager::CheckSeasonScore(std::vector<CLS_AwardItem> awards) {
  constexpr int winter = 4;
  if (lordMisc().InfoSeason.SeasonPeriod == winter) return awards;
  // erase() must not get end(), hence the check. Later entries of the same type stay.
  if (const auto points = std::ranges::find(awards, EAwardType::积分冬季, &CLS_AwardItem::Type); points != awards.end())
    awards.erase(points);
  return awards;
}
