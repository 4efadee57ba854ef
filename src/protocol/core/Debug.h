#pragma once
// Commands of the developer assistant.
#include "protocol/message.h"

struct C2G_Debug_Cmd {
  static constexpr auto ProtocolId = EProtocolId::C2G_DEBUG_CMD;
  std::int32_t Cmd{};
  std::vector<std::string> ListArgs;
};

struct G2C_Debug_Cmd {
  static constexpr auto ProtocolId = EProtocolId::G2C_DEBUG_CMD;
};
