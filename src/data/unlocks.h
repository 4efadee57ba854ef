#pragma once
// What is open to the lord. Buttons, dots and links all ask whyClosed(), most of them by a shorter name.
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
  int level = 0;     // of the lord, from which it is open
  std::string text;  // as the player is told; empty where there is nothing to tell
};

// None: it is open.
std::optional<Closed> whyClosed(std::string_view link);  // a function; one that the design data doesn't name is open
std::optional<Closed> whyClosed(EBuildingType building);
std::optional<Closed> whyClosed(ENameSyOpen feature);  // features.cpp knows the events among them
std::optional<Closed> whyClosed(int level, const std::string& nameKey = {});

bool isOpen(const std::optional<Closed>& why, bool isShowTips);  // `isShowTips`: a prompt tells the player why not

bool IsUnlock(std::string_view name, bool isShowTips);
bool IsUnlock(EBuildingType buildingType, bool isShowTips);
bool IsUnlock(int unLockLevel, bool isShowTips);

std::optional<int> levelMissing(std::string_view name);  // the one that a function still waits for

bool IsFunctionLock(std::string_view id);  // true: the function is there, and open

// The functions that are pages of one: "Function_friend_recommend" and its neighbours under "Function_friend", by SortId.
std::vector<const ConfigInterfaceFunction*> GetFunctionById(std::string_view id);

const ConfigVipPrivilege* GetVipPrivilege();  // of the player's VIP level

}  // namespace UIDataManager
