#pragma once
// The red envelopes of the clan, and the player's own. The first of these hands out a new one.
#include "features/social/redpackets/SolGetRedEnvelopeItem.h"
#include "layouts/Page_RedEnvelope.h"
#include "ui/ScrollList.h"

class Page_RedEnvelope : public layout::Page_RedEnvelope<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { RedEnvelopeData::Instance().OpenRedEnvelopeBigUi = false; }

private:
  ScrollList<SolGetRedEnvelopeItem> rows{*this, Tran_GetRedEnvelopePar, Sol_GetRedEnvelopeItem, {.ConstraintCount = 4}};

  void redraw();
};
