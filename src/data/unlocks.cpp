#include "data/unlocks.h"

#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "data/tables/lord.h"
#include "ui/UIManager.h"

namespace {

using namespace UIDataManager;

bool reached(int level) { return UserDataManagerClient::GetUserLevel() >= level; }

bool reached(int level, const std::string& nameKey, bool isShowTips) {
  if (reached(level)) return true;
  if (isShowTips)
    MainManager::UI().setHurryPrompt(Util::StringFormat("LangIns_0222_44", LanguageManager::GetTextByKey(nameKey), level));
  return false;
}

std::string_view groupOf(std::string_view id) {
  const auto last = id.rfind('_');
  return std::ranges::count(id, '_') < 2 ? id : id.substr(0, last);
}

}  // namespace

bool UIDataManager::IsUnlock(std::string_view name, bool isShowTips) {
  const auto* function = ConfigUtil::mConfigInterfaceFunctionData.find(name);
  return !function || reached(function->Level, function->SystemName, isShowTips);
}

bool UIDataManager::IsUnlock(EBuildingType buildingType, bool isShowTips) {
  const auto* building = ConfigUtil::mConfigBuildingData[fmt::format("21{}00", int(buildingType))];
  return building && reached(building->RoleLevel, building->Name, isShowTips);
}

bool UIDataManager::IsUnlock(int unLockLevel, bool isShowTips) {
  if (reached(unLockLevel)) return true;
  if (isShowTips) MainManager::UI().setHurryPrompt(Util::StringFormat("LangIns_0222_43", unLockLevel));
  return false;
}

std::optional<int> UIDataManager::levelMissing(std::string_view name) {
  const auto* function = ConfigUtil::mConfigInterfaceFunctionData.find(name);
  return function && !reached(function->Level) ? std::optional(function->Level) : std::nullopt;
}

bool UIDataManager::IsFunctionLock(std::string_view id) {
  const auto* function = ConfigUtil::mConfigInterfaceFunctionData.find(id);
  return function && reached(function->Level);
}

std::vector<const ConfigInterfaceFunction*> UIDataManager::GetFunctionById(std::string_view id) {
  std::vector<const ConfigInterfaceFunction*> group;
  for (const auto& function : ConfigUtil::mConfigInterfaceFunctionData)
    if (groupOf(function.Id) == groupOf(id)) group.push_back(&function);
  std::ranges::stable_sort(group, {}, &ConfigInterfaceFunction::SortId);
  return group;
}

const ConfigVipPrivilege* UIDataManager::GetVipPrivilege() { return ConfigUtil::mConfigVipPrivilegeData[lord().VipLevel]; }
