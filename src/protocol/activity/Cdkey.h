#pragma once
// Gift codes, which players enter to get awards.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_Cdkey_Use {
  static constexpr EProtocolId ProtocolId{3400};
  std::string Cdkey;
};

struct G2C_Cdkey_Use {
  static constexpr EProtocolId ProtocolId{3401};
  std::string Cdkey;
  std::vector<CLS_AwardItem> ListAward;
};
