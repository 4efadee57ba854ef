#pragma once
// Texts that aren't looked up by a text key.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigBadwords {
  std::int32_t Id{};
  std::string Lang;
};

// What to tell the player of an answer's result code.
struct ConfigProtocolResult {
  std::int32_t ProtocolResult{};
  std::string Lang;  // {0} is the answer's Shuttle text
};

// The rules of a feature, as text keys. Ids that continue another by 01, 02 ... are its entries.
struct ConfigHelp {
  std::int32_t Id{};
  std::string Title, Desc;
};

struct ConfigTips {
  std::int32_t Id{};
  std::string Desc;  // text key: shown while a scene loads
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigBadwords> mConfigBadwordsData;
inline constinit const DataConfigDictionary<ConfigProtocolResult> mConfigProtocolResultData;
inline constinit const DataConfigDictionary<ConfigHelp> mConfigHelpData;
inline constinit const DataConfigDictionary<ConfigTips> mConfigTipsData;

}  // namespace ConfigUtil
