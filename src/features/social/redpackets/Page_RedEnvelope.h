#pragma once
// The red envelopes of the clan, and the player's own. The first of these hands out a new one.
#include "features/social/RedEnvelopeData.h"
#include "ui/ScrollList.h"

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

class Page_RedEnvelope : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { RedEnvelopeData::Instance().OpenRedEnvelopeBigUi = false; }

private:
  Image Img_Mask{this, "Img_Mask"};
  Tran Tran_Title{this, "Tran_Window/Tran_Title"};
  Button Btn_CloseUi{this, "Tran_Window/Btn_CloseUi"};
  Toggle Tog_UnionRedEnvelope{this, "Tran_Window/Tran_Tabs/Tog_UnionRedEnvelope"}, Tog_ThisRedEnvelope{this, "Tran_Window/Tran_Tabs/Tog_ThisRedEnvelope"};
  Tran Tran_GetRedEnvelopePar{this, "Tran_Window/Tran_GetRedEnvelopePar"};
  RowTemplate<SolGetRedEnvelopeItem> Sol_GetRedEnvelopeItem{this, "Tran_Window/Sol_GetRedEnvelopeItem"};
  ScrollList<SolGetRedEnvelopeItem> rows{*this, Tran_GetRedEnvelopePar, Sol_GetRedEnvelopeItem, {.ConstraintCount = 4}};

  void redraw();
};
