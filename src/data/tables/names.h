#pragma once
// Parts of the random names for new lords. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A family name for the random names of new lords.
struct ConfigSurname {
  std::int32_t Id{};
  std::string Lang;
};

// A first name for the random names of new male lords.
struct ConfigMalename {
  std::int32_t Id{};
  std::string Lang;
};

// A first name for the random names of new female lords.
struct ConfigFemalename {
  std::int32_t Id{};
  std::string Lang;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSurname> mConfigSurnameData;
inline constinit const DataConfigDictionary<ConfigMalename> mConfigMalenameData;
inline constinit const DataConfigDictionary<ConfigFemalename> mConfigFemalenameData;

}  // namespace ConfigUtil
