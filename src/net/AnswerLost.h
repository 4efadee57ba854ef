#pragma once
// An event: the connection broke before this answer arrived, so nobody knows whether the server has carried out the request.
// UIBase::onCarriedOut() then empties the form that sent the request.
#include "protocol/ids.h"

struct AnswerLost {
  EProtocolId answer{};  // the answer that is missing
};
