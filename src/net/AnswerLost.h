#pragma once
// The connection broke before an answer came, so the request may or may not have been carried out. It is an event:
// UIBase::onCarriedOut() then empties the form that sent the request.
#include "protocol/ids.h"

struct AnswerLost {
  EProtocolId answer{};  // the one that didn't come
};
