#pragma once
// Functions and features of the game, with the lord's levels at which they open. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A function of the game that a navigation link opens.
struct ConfigInterfaceFunction {
  std::string Id;
  std::int32_t SortId{};
  std::int32_t FunctionId{};
  std::int32_t Level{};
  std::int32_t Member{};
  std::int32_t Type{};
  std::int32_t Location{};
  std::string Title;
  std::string SystemName;
  std::int32_t BuildUnlock{};
  std::int32_t BuildUnlockLevel{};
  std::string Unlock;
};

// A feature of the game, and the lord's level that opens it.
struct ConfigSyOpen {
  std::int32_t NameSyOpen{};
  std::int32_t OpenLevel{};
  std::int32_t Type{};
  std::string ShowName, Introduction;
  std::int32_t OpeningHints{};
  std::string InterfaceJump = "0";
  std::int32_t AutoTeach{}, SysTeacher{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigInterfaceFunction> mConfigInterfaceFunctionData;
inline constinit const DataConfigDictionary<ConfigSyOpen> mConfigSyOpenData;

}  // namespace ConfigUtil
