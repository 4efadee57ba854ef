#pragma once
// The daily award of a nobility rank.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_Title_GetAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_TITLE_GETAWARD;
};

struct G2C_Title_GetAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_TITLE_GETAWARD;
  std::vector<CLS_AwardItem> listAward;
};
