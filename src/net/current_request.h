#pragma once
// What the server was asked for, while its answer or its refusal is handled, also by the screens that listen:
//
//   listen([this](const G2C_Player_SpeedupBuy& bought) {
//     if (const auto buying = currentRequest<C2G_Player_SpeedupBuy>()) use(buying->Id);
//   });
//
// None where the server tells something by itself, or was asked for something else.
#include <cstddef>
#include <optional>
#include <span>
#include <string_view>

#include "protocol/message.h"

namespace detail {
std::span<const std::byte> currentRequestBody();  // empty: nothing
}

// True while an answer to a background refresh is handled (net/ScreenRequests.h). UIManager then opens no screen, and lists,
// panels and windows stay as they are, so few screens have to check it themselves.
bool isBackgroundRefresh();

// Notes that this screen, which the current answer opens, shows it: background refreshes repeat its request for it.
void setCurrentRequestScreen(std::string_view screen);

template <class Request>
std::optional<Request> currentRequest() {
  const auto request = detail::currentRequestBody();
  if (request.empty() || decodeHeader(request).ProtocolId != Request::ProtocolId) return {};
  return Codec<Request>::decode(request).body;
}
