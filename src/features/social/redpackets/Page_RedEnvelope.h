#pragma once
// Screen of the red envelopes, which are gifts of ingots from players to their clan. One tab lists the clan's envelopes.
// The other tab lists the player's own envelopes. Its first entry opens the form for a new envelope.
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
