#pragma once
// The red envelopes of the clan, and the player's own. The first of these hands out a new one.
#include "features/social/redpackets/SolGetRedEnvelopeItem.h"
#include "ui/ScrollList.h"

class Page_RedEnvelope : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { RedEnvelopeData::Instance().OpenRedEnvelopeBigUi = false; }

private:
  Image Img_Mask{this, "Img_Mask"};
  Tran Tran_Title{this, "Tran_Window/Tran_Title"};
  Button Btn_CloseUi{this, "Tran_Window/Btn_CloseUi"};
  Toggle Tog_UnionRedEnvelope{this, "Tran_Window/Tran_Tabs/Tog_UnionRedEnvelope"},
      Tog_ThisRedEnvelope{this, "Tran_Window/Tran_Tabs/Tog_ThisRedEnvelope"};
  Text Txt_Empty{this, "Tran_Window/Txt_Empty"};
  Tran Tran_GetRedEnvelopePar{this, "Tran_Window/Tran_GetRedEnvelopePar"};
  RowTemplate<SolGetRedEnvelopeItem> Sol_GetRedEnvelopeItem{this, "Tran_Window/Sol_GetRedEnvelopeItem"};
  ScrollList<SolGetRedEnvelopeItem> rows{*this, Tran_GetRedEnvelopePar, Sol_GetRedEnvelopeItem, {.ConstraintCount = 4}};

  void redraw();
};
