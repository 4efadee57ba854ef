#pragma once
// Event: the connection broke before an answer arrived, so the client doesn't know whether the server has carried out the
// request. Forms that use UIBase::onCarriedOut() are then cleared or closed, so that the player doesn't pay twice by mistake.
#include "protocol/ids.h"

struct AnswerLost {
  EProtocolId answer{};  // id of the answer that didn't arrive
};
