#pragma once
// Screen of the red envelopes, in which players give ingots to their clan. One tab lists the clan's envelopes, the other the
// player's own. The first entry of the player's list creates a new envelope.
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
