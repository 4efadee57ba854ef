#pragma once
// The server said no. Whoever waits for an answer hears of it as of any message:
//
//   listen([this](const Refused& refused) { if (refused.of<G2C_Sign_Info>()) close(); });
//
// What only reads has been asked for once more by then.
#include "protocol/EProtocolResult.h"
#include "protocol/ids.h"

struct Refused {
  EProtocolId answer{};  // the one that didn't come
  EProtocolResult result{};

  template <class... Answers>
  bool of() const {
    return ((answer == Answers::ProtocolId) || ...);
  }
};
