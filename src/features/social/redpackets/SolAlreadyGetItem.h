#pragma once
// Somebody who has got a share of a red envelope.
#include "protocol/social/RedPacket.h"
#include "ui/UIBase.h"

class SolAlreadyGetItem : public UIBase {
public:
  void SetAlreadyGetItem(const CLS_RedPacketMember& member, bool best);

private:
  Image Img_PlayerIcon{this, "Img_PlayerIcon"};
  Text Txt_PlayerName{this, "Txt_PlayerName"}, Txt_PlayerGetMoneyNum{this, "Txt_PlayerGetMoneyNum"};
  Tran Tran_Best{this, "Tran_Best"};  // the luckiest
};
