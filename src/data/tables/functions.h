#pragma once
// What opens with the lord's level.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigInterfaceFunction {
  std::string Id;             // navigation links lead there by it, too
  std::int32_t SortId{};      // order within a group
  std::int32_t FunctionId{};  // of a building link: its place in the fief
  std::int32_t Level{};       // of the lord, or of the building where the function is one of its pages
  std::int32_t Member{};
  std::int32_t Type{};
  std::int32_t Location{};     // 1 or 2: no tab at the side of a page
  std::string Title;           // text key of the tab
  std::string SystemName;      // text key of its name
  std::int32_t BuildUnlock{};  // 1: needs a level of the building, too
  std::int32_t BuildUnlockLevel{};
  std::string Unlock;  // text key: opens at {0}
};

// The systems of the game, and the lord's level that opens each.
struct ConfigSyOpen {
  std::int32_t NameSyOpen{};  // ENameSyOpen
  std::int32_t OpenLevel{};
  std::int32_t Type{};  // 2: hidden until then
  std::string ShowName, Introduction;
  std::int32_t OpeningHints{};  // 0 unannounced, 2 announced without a way there
  std::string InterfaceJump;
  std::int32_t AutoTeach{}, SysTeacher{};  // a tour begins by itself
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigInterfaceFunction> mConfigInterfaceFunctionData;
inline constinit const DataConfigDictionary<ConfigSyOpen> mConfigSyOpenData;

}  // namespace ConfigUtil
