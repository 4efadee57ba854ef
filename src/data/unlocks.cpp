/*
 * Decides whether something is open by comparing the lord's level with the level in a table row.
 * The lookups by link and by building end in the whyClosed() that takes a level, which also builds
 * the message. The other functions only interpret the result, where an empty optional means open.
 * A missing row has a different meaning for each lookup: an unknown link is open, an unknown
 * building is closed.
 */
#include "data/unlocks.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "data/tables/lord.h"
#include "engine/log.h"

namespace {

// Cuts off the last part of an id with at least two underscores, so "Function_friend_main" becomes
// "Function_friend". An id with fewer underscores stays whole and can itself be the name of a
// group.
std::string_view groupOf(std::string_view id) {
  const auto last = id.rfind('_');
  return std::ranges::count(id, '_') < 2 ? id : id.substr(0, last);
}

}  // namespace

std::optional<UIDataManager::Closed> UIDataManager::whyClosed(int level, const std::string& nameKey) {
  if (lord().Level >= level) return {};
  if (nameKey.empty()) return Closed{level, Util::StringFormat("LangIns_0222_43", level)};
  return Closed{level, Util::StringFormat("LangIns_0222_44", LanguageManager::GetTextByKey(nameKey), level)};
}
std::optional<UIDataManager::Closed> UIDataManager::whyClosed(std::string_view link) {
  if (const auto* function = ConfigUtil::mConfigInterfaceFunctionData.find(link))
    return whyClosed(function->Level, function->SystemName);
  // Links to the story's chapters, such as "FieldBuild_story_102", need no row, because a chapter has its own level.
  if (!link.empty() && !link.starts_with("FieldBuild_story_"))
    logs::once(logs::Kind::Warning, fmt::format("{} has no row in ConfigInterfaceFunction, so it is open at every level", link));
  return {};
}
std::optional<UIDataManager::Closed> UIDataManager::whyClosed(EBuildingType building) {
  // The building's number stands in the middle of the key: 5 gives "21500".
  const auto* row = ConfigUtil::mConfigBuildingData[fmt::format("21{}00", int(building))];
  // Without a row, the result has level 0 and no text, so isOpen() returns false but shows no
  // prompt.
  return row ? whyClosed(row->RoleLevel, row->Name) : Closed();
}

bool UIDataManager::isOpen(const std::optional<Closed>& why, bool isShowTips) {
  if (why && isShowTips && !why->text.empty()) prompt(why->text);
  return !why;
}

bool UIDataManager::IsUnlock(std::string_view name, bool isShowTips) { return isOpen(whyClosed(name), isShowTips); }
bool UIDataManager::IsUnlock(EBuildingType buildingType, bool isShowTips) { return isOpen(whyClosed(buildingType), isShowTips); }
bool UIDataManager::IsUnlock(int unLockLevel, bool isShowTips) { return isOpen(whyClosed(unLockLevel), isShowTips); }

std::optional<int> UIDataManager::requiredLevel(std::string_view name) {
  const auto why = whyClosed(name);
  return why ? std::optional(why->level) : std::nullopt;
}

bool UIDataManager::IsFunctionLock(std::string_view id) {
  // The row is looked up first, because whyClosed() also returns nothing for an unknown link.
  return ConfigUtil::mConfigInterfaceFunctionData.find(id) && !whyClosed(id);
}

std::vector<const ConfigInterfaceFunction*> UIDataManager::GetFunctionById(std::string_view id) {
  auto group =
      ConfigUtil::mConfigInterfaceFunctionData.rows([id](const auto& function) { return groupOf(function.Id) == groupOf(id); });
  // Links with the same SortId keep the order in which rows() returned them.
  std::ranges::stable_sort(group, {}, &ConfigInterfaceFunction::SortId);
  return group;
}

const ConfigVipPrivilege* UIDataManager::GetVipPrivilege() {
  return levelRow(ConfigUtil::mConfigVipPrivilegeData, lord().VipLevel);
}
