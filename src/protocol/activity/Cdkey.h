#pragma once
// Gift codes.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_Cdkey_Use {
  static constexpr auto ProtocolId = EProtocolId::C2G_CDKEY_USE;
  std::string Cdkey;
};

struct G2C_Cdkey_Use {
  static constexpr auto ProtocolId = EProtocolId::G2C_CDKEY_USE;
  std::string Cdkey;
  std::vector<CLS_AwardItem> ListAward;
};
