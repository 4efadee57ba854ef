#pragma once
// What the lord's level has opened. `isShowTips`: where it hasn't yet, a prompt tells the player when it will.
#include <optional>
#include <string_view>
#include <vector>

#include "data/building_types.h"

struct ConfigInterfaceFunction;
struct ConfigVipPrivilege;

namespace UIDataManager {

bool IsUnlock(std::string_view name, bool isShowTips);  // a function; one that the design data doesn't name is open
bool IsUnlock(EBuildingType buildingType, bool isShowTips);
bool IsUnlock(int unLockLevel, bool isShowTips);

std::optional<int> levelMissing(std::string_view name);  // the one that a function still waits for

bool IsFunctionLock(std::string_view id);  // true: the function is there, and open

// The functions that are pages of one: "Function_friend_recommend" and its neighbours under "Function_friend", by SortId.
std::vector<const ConfigInterfaceFunction*> GetFunctionById(std::string_view id);

const ConfigVipPrivilege* GetVipPrivilege();  // of the player's VIP level

}  // namespace UIDataManager
