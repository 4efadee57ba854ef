#pragma once
// A red envelope in their list, or the one that hands out a new one.
#include "stores/RedEnvelopeData.h"
#include "ui/UIBase.h"

class SolGetRedEnvelopeItem : public UIBase {
public:
  void SetRedEnvelopeItem(RedEnvelopeData::Envelope envelope, bool sends);
  void ClickRedPackButton();

  Button Btn_RedEnvelope{this, "Btn_RedEnvelope"};

private:
  Tran Tran_TakeRedEnvelopeShow{this, "Tran_TakeRedEnvelopeShow"};
  Image Img_GetRedEnvelopeIcon{this, "Tran_TakeRedEnvelopeShow/Img_GetRedEnvelopeIcon"};
  Text Txt_SendRedPlayerName{this, "Tran_TakeRedEnvelopeShow/Txt_SendRedPlayerName"};
  Text Txt_RedEnvelope{this, "Btn_RedEnvelope/Txt_RedEnvelope"};

  RedEnvelopeData::Envelope RedEnvelopeInfo;
  bool SendRedEnvelope = false;

  void show(bool closed, const char* caption);
};
