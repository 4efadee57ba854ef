#pragma once
// Functions and features of the game, with the lord's levels at which they open.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigInterfaceFunction {
  std::string Id;             // navigation link to the function
  std::int32_t SortId{};      // order of the tabs on a building's page
  std::int32_t FunctionId{};  // for links to a building: ConfigBuildingPlayer::Id (fief) or ConfigBuildingCity::Id (clan's city)
  std::int32_t Level{};       // required level of the lord
  std::int32_t Member{};
  std::int32_t Type{};
  std::int32_t Location{};     // 1 or 2: the function isn't shown as a tab at the side of a page
  std::string Title;           // text key of the tab's title
  std::string SystemName;      // text key of the function's name
  std::int32_t BuildUnlock{};  // 1: the building must have reached BuildUnlockLevel
  std::int32_t BuildUnlockLevel{};
  std::string Unlock;  // text key of the message "opens at level {0}"
};

// A feature of the game, and the lord's level at which it opens.
struct ConfigSyOpen {
  std::int32_t NameSyOpen{};  // number of the feature (ENameSyOpen)
  std::int32_t OpenLevel{};
  std::int32_t Type{};  // 2: the feature's button is hidden until the feature opens
  std::string ShowName, Introduction;
  std::int32_t OpeningHints{};  // 0: the feature isn't announced; 2: the announcement has no button to open the feature
  std::string InterfaceJump;
  std::int32_t AutoTeach{}, SysTeacher{};  // AutoTeach 1: when the feature opens, the tour `SysTeacher` explains it
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigInterfaceFunction> mConfigInterfaceFunctionData;
inline constinit const DataConfigDictionary<ConfigSyOpen> mConfigSyOpenData;

}  // namespace ConfigUtil
