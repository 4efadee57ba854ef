#pragma once
// Entry in the list of red envelopes, which are players' gifts of ingots to their clan. Shows an envelope, or opens the form for
// a new envelope.
#include "layouts/Page_RedEnvelope.h"
#include "stores/RedEnvelopeData.h"

class SolGetRedEnvelopeItem : public layout::SolGetRedEnvelopeItem<> {
public:
  void SetRedEnvelopeItem(RedEnvelopeData::Envelope envelope, bool sends);
  void ClickRedPackButton();

private:
  RedEnvelopeData::Envelope RedEnvelopeInfo;
  bool SendRedEnvelope = false;

  void show(bool closed, const char* caption);
};
