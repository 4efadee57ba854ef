#pragma once
// currentRequest() returns the request whose answer or refusal is being handled. Screens that listen to the answer can use it:
//
//   listen([this](const G2C_Player_SpeedupBuy& bought) {
//     if (const auto buying = currentRequest<C2G_Player_SpeedupBuy>()) use(buying->Id);
//   });
//
// Returns nothing if the server sent the message without a request, or if the request is of another type.
#include <cstddef>
#include <optional>
#include <span>
#include <string_view>

#include "protocol/message.h"

namespace detail {
std::span<const std::byte> currentRequestBody();  // empty if there is no current request
}

// True while the answer to a background refresh (net/ScreenRequests.h) is handled. Few screens need to check this, because
// UIManager, ScrollList and Panels already do.
bool isBackgroundRefresh();

// Call it when the current message opens `screen`, or one of its panels. Then the screen's next requests lock the UI, even if the
// server has sent the message without a request. If it answers a request of the kind Reads (net/AnswerTo.h), this request is sent
// again when the screen is refreshed in the background.
void setCurrentRequestScreen(std::string_view screen);

template <class Request>
std::optional<Request> currentRequest() {
  const auto request = detail::currentRequestBody();
  if (request.empty() || decodeHeader(request).ProtocolId != Request::ProtocolId) return {};
  return Codec<Request>::decode(request).body;
}
