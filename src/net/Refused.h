#pragma once
// Event: the server has refused a request. Screens that wait for the answer can listen to this event:
//
//   listen([this](const Refused& refused) { if (refused.of<G2C_Sign_Info>()) close(); });
//
// The client first repeats a refused read request or battle result. It sends this event only if the server refuses again.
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
