#pragma once
// Checks which features, buildings and links are open to the lord.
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
std::optional<Closed> whyClosed(std::string_view link);  // `link`: a ConfigInterfaceFunction::Id; unknown ids count as open
std::optional<Closed> whyClosed(EBuildingType building);
std::optional<Closed> whyClosed(ENameSyOpen feature);  // also checks the conditions of events (features.cpp)
std::optional<Closed> whyClosed(int level, const std::string& nameKey = {});

bool isOpen(const std::optional<Closed>& why, bool isShowTips);  // `isShowTips`: shows the reason in a prompt

bool IsUnlock(std::string_view name, bool isShowTips);
bool IsUnlock(EBuildingType buildingType, bool isShowTips);
bool IsUnlock(int unLockLevel, bool isShowTips);

std::optional<int> requiredLevel(std::string_view name);  // level that the lord still has to reach; empty if the function is open

bool IsFunctionLock(std::string_view id);  // despite its name, true if the function exists and is open

// Returns the functions in the same group, sorted by SortId: "Function_friend" has "Function_friend_recommend" and others.
std::vector<const ConfigInterfaceFunction*> GetFunctionById(std::string_view id);

const ConfigVipPrivilege* GetVipPrivilege();  // rights at the player's VIP level

}  // namespace UIDataManager
