#pragma once
// Forbidden words, messages for the server's result codes, help texts and tips. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A forbidden word. Names can't contain it, and the chat shows "*" instead.
struct ConfigBadwords {
  std::int32_t Id{};
  std::string Lang;
};

// The message for a result code of the server.
struct ConfigProtocolResult {
  std::int32_t ProtocolResult{};
  std::string Lang;
};

// A help text about the rules of a feature.
struct ConfigHelp {
  std::int32_t Id{};
  std::string Title, Desc;
};

// A tip that is shown while a scene loads.
struct ConfigTips {
  std::int32_t Id{};
  std::string Desc;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigBadwords> mConfigBadwordsData;
inline constinit const DataConfigDictionary<ConfigProtocolResult> mConfigProtocolResultData;
inline constinit const DataConfigDictionary<ConfigHelp> mConfigHelpData;
inline constinit const DataConfigDictionary<ConfigTips> mConfigTipsData;

}  // namespace ConfigUtil
