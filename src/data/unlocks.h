#pragma once
// Checks which features, buildings and navigation links are open to the player.
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/building_types.h"

enum class ENameSyOpen;
struct ConfigInterfaceFunction;
struct ConfigVipPrivilege;

namespace UIDataManager {

struct Closed {
  int level = 0;     // level that the lord needs
  std::string text;  // message for the player; can be empty
};

// These functions return the reason why something is closed, or nothing if it is open.
// `link`: a ConfigInterfaceFunction::Id. An unknown id counts as open, and the log warns about it.
std::optional<Closed> whyClosed(std::string_view link);
std::optional<Closed> whyClosed(EBuildingType building);
// Checks the lord's level and, for some features, another condition, for example whether an event is open.
std::optional<Closed> whyClosed(ENameSyOpen feature);
std::optional<Closed> whyClosed(int level, const std::string& nameKey = {});

bool isOpen(const std::optional<Closed>& why, bool isShowTips);  // `isShowTips`: shows the reason in a prompt

bool IsUnlock(std::string_view name, bool isShowTips);
bool IsUnlock(EBuildingType buildingType, bool isShowTips);
bool IsUnlock(int unLockLevel, bool isShowTips);

std::optional<int> requiredLevel(std::string_view name);  // level at which the link `name` opens; empty if it is already open

bool IsFunctionLock(std::string_view id);  // despite its name, returns true if the navigation link `id` exists and is open

// Returns all navigation links of the group that `id` belongs to, sorted by SortId. "Function_friend_main" and
// "Function_friend_recommend" are in the same group.
std::vector<const ConfigInterfaceFunction*> GetFunctionById(std::string_view id);

const ConfigVipPrivilege* GetVipPrivilege();  // advantages that the player gets from his VIP level

}  // namespace UIDataManager
