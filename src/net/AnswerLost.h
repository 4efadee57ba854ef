#pragma once
// Event: the connection broke before this answer arrived, so nobody knows whether the server has carried out the request.
// Forms that use UIBase::onCarriedOut() are then emptied, so that a second tap doesn't pay again.
#include "protocol/ids.h"

struct AnswerLost {
  EProtocolId answer{};  // id of the answer that didn't arrive
};
