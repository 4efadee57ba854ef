#pragma once
// What the server was asked for, while its answer or its refusal is handled, also by the screens that listen:
//
//   listen([this](const G2C_Player_SpeedupBuy& bought) {
//     if (const auto buying = asked<C2G_Player_SpeedupBuy>()) use(buying->Id);
//   });
//
// None where the server tells something by itself, or was asked for something else.
#include <cstddef>
#include <optional>
#include <span>

#include "protocol/message.h"

namespace detail {
std::span<const std::byte> askedFor();  // empty: nothing
}

// Whether open screens only look again by themselves (AwaitedRequests::lookAgain): nobody has asked to go anywhere. They show
// what the answer tells, and the player stays where he is.
bool looksAgain();

template <class Request>
std::optional<Request> asked() {
  const auto request = detail::askedFor();
  if (request.empty() || decodeHeader(request).ProtocolId != Request::ProtocolId) return {};
  return Codec<Request>::decode(request).body;
}
