#pragma once
// Red envelope in a list, or the entry that creates a new one.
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
