#pragma once
// isForOtherChoice() finds answers that don't belong to the tab or item that the player has chosen. If the server refuses the
// data of his new choice, background refreshes (net/ScreenRequests.h) still repeat the request for the previous one.
#include <type_traits>

#include "net/current_request.h"

// True if a background refresh has repeated a request with another value than `chosen` in this field. The screen should then
// ignore the answer:
//
//   if (isForOtherChoice(&C2G_Bank_Top::WarZoneID, zone())) return;
template <class Request, class Field>
bool isForOtherChoice(Field Request::* field, const std::type_identity_t<Field>& chosen) {
  const auto request = currentRequest<Request>();
  return isBackgroundRefresh() && request && (*request).*field != chosen;
}
