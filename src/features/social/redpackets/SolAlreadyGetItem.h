#pragma once
// Row for a player who has received a share of a red envelope.
#include "layouts/Page_TakeOrSendMoney.h"
#include "protocol/social/RedPacket.h"

class SolAlreadyGetItem : public layout::SolAlreadyGetItem<> {
public:
  void SetAlreadyGetItem(const CLS_RedPacketMember& member, bool best);
};
