#pragma once
// Event: the server has refused a request. Screens that wait for the answer can listen to this event:
//
//   listen([this](const Refused& refused) { if (refused.of<G2C_Sign_Info>()) close(); });
//
// A refused read request or battle result is first sent again. In this case, the event follows only after a second refusal.
#include "protocol/EProtocolResult.h"
#include "protocol/ids.h"

struct Refused {
  EProtocolId answer{};  // id of the answer to the refused request
  EProtocolResult result{};

  template <class... Answers>
  bool of() const {
    return ((answer == Answers::ProtocolId) || ...);
  }
};
