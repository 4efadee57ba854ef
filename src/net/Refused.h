#pragma once
// An event: the server has refused a request. Screens that wait for the answer can listen to it:
//
//   listen([this](const Refused& refused) { if (refused.of<G2C_Sign_Info>()) close(); });
//
// A refused read request is first repeated once. This event is sent only if the server refuses it again.
#include "protocol/EProtocolResult.h"
#include "protocol/ids.h"

struct Refused {
  EProtocolId answer{};  // the answer to the refused request
  EProtocolResult result{};

  template <class... Answers>
  bool of() const {
    return ((answer == Answers::ProtocolId) || ...);
  }
};
