#pragma once
// Forbidden words, messages for the server's result codes, help texts and tips.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigBadwords {
  std::int32_t Id{};
  std::string Lang;
};

// Messages that the player sees for the result codes of the server's answers.
struct ConfigProtocolResult {
  std::int32_t ProtocolResult{};
  std::string Lang;  // {0} stands for a value that the answer contains (MessageHeader::Shuttle)
};

// Help texts about the rules of a feature, as text keys. The id consists of the feature's number and a two-digit index:
// 90100502 is the second text about feature 901005.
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
