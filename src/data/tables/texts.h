#pragma once
// Bad words, messages of the server, help texts and tips.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigBadwords {
  std::int32_t Id{};
  std::string Lang;
};

// Messages for the result codes of answers.
struct ConfigProtocolResult {
  std::int32_t ProtocolResult{};
  std::string Lang;  // {0} stands for the field Shuttle of the answer
};

// Help texts that explain the rules of a feature, as text keys. The ids of a feature's texts are the feature's number followed by
// 01, 02 and so on.
struct ConfigHelp {
  std::int32_t Id{};
  std::string Title, Desc;
};

struct ConfigTips {
  std::int32_t Id{};
  std::string Desc;  // text key of a tip that is shown while a scene loads
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigBadwords> mConfigBadwordsData;
inline constinit const DataConfigDictionary<ConfigProtocolResult> mConfigProtocolResultData;
inline constinit const DataConfigDictionary<ConfigHelp> mConfigHelpData;
inline constinit const DataConfigDictionary<ConfigTips> mConfigTipsData;

}  // namespace ConfigUtil
