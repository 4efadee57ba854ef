#pragma once
// A look into a red envelope: who gave it, and who has got how much.
#include "features/social/redpackets/SolAlreadyGetItem.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

class EnvelopeView : public UIBase {
public:
  void show(const CLS_RedPacket& packet, std::optional<std::int32_t> gained, std::string_view whyNothing = "");

private:
  Image Img_PlayerThisIcon{this, "Img_PlayerThisIcon"};
  Text Txt_PlayerThisName{this, "Txt_PlayerThisName"}, Txt_RedEnvelopeInst{this, "Txt_RedEnvelopeInst"};
  Tran Tran_ImgMoneyIcon{this, "Tran_ImgMoneyIcon"};
  Text Txt_ThisGetMoneyNum{this, "Tran_ImgMoneyIcon/Txt_ThisGetMoneyNum"}, Txt_Nothing{this, "Txt_Nothing"};
  Text Txt_MoneyGetSurplus{this, "Txt_MoneyGetSurplus"}, Txt_SurplusTimeTiming{this, "Txt_SurplusTimeTiming"};
  Tran Tran_AlreadyGetItemPar{this, "Tran_AlreadyGetItemPar"};
  RowTemplate<SolAlreadyGetItem> Sol_AlreadyGetItem{this, "Sol_AlreadyGetItem"};
  ScrollList<SolAlreadyGetItem> rows{*this, Tran_AlreadyGetItemPar, Sol_AlreadyGetItem};

  std::vector<CLS_RedPacketMember> AlreadyGetDataList;
  int bestIndex = -1;
  Ref<Com_Time> _comTime;

  void showTime(int seconds);
};
