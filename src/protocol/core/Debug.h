#pragma once
// Commands that developers send to the game server.
#include "protocol/message.h"

struct C2G_Debug_Cmd {
  static constexpr EProtocolId ProtocolId{900};
  std::int32_t Cmd{};
  std::vector<std::string> ListArgs;
};

struct G2C_Debug_Cmd : EmptyMessage<901> {};
