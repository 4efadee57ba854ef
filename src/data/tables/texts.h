#pragma once
// Texts that aren't looked up by a text key.
#include <cstdint>
#include <string>

struct ConfigBadwords {
  std::int32_t Id{};
  std::string Lang;
};

// What to tell the player of an answer's result code.
struct ConfigProtocolResult {
  std::int32_t ProtocolResult{};
  std::string Lang;  // {0} is the answer's Shuttle text
};

struct ConfigTips {
  std::int32_t Id{};
  std::string Desc;  // text key: shown while a scene loads
};
