#pragma once
// The daily award for the lord's title of nobility.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_Title_GetAward : EmptyMessage<1126> {};

struct G2C_Title_GetAward {
  static constexpr EProtocolId ProtocolId{1127};
  std::vector<CLS_AwardItem> listAward;
};
