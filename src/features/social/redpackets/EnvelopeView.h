#pragma once
// Shows a red envelope, which is a player's gift of ingots to his clan. Lists the clan members who have taken a share.
#include "features/social/redpackets/SolAlreadyGetItem.h"
#include "layouts/Page_TakeOrSendMoney.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

class EnvelopeView : public layout::EnvelopeView<> {
public:
  void show(const CLS_RedPacket& packet, std::optional<std::int32_t> gained, std::string_view whyNothing = "");

private:
  ScrollList<SolAlreadyGetItem> rows{*this, Tran_AlreadyGetItemPar, Sol_AlreadyGetItem};

  std::vector<CLS_RedPacketMember> AlreadyGetDataList;
  int bestIndex = -1;
  Ref<Com_Time> _comTime;

  void showTime(int seconds);
};
