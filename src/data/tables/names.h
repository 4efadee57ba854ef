#pragma once
// Parts of the random names for new lords.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigSurname {
  std::int32_t Id{};
  std::string Lang;
};

struct ConfigMalename {
  std::int32_t Id{};
  std::string Lang;
};

struct ConfigFemalename {
  std::int32_t Id{};
  std::string Lang;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSurname> mConfigSurnameData;
inline constinit const DataConfigDictionary<ConfigMalename> mConfigMalenameData;
inline constinit const DataConfigDictionary<ConfigFemalename> mConfigFemalenameData;

}  // namespace ConfigUtil
