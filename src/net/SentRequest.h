#pragma once
// A request that was sent to the game server, with the screen that sent it and other circumstances.
#include <cstdint>
#include <string>
#include <vector>

#include "net/AnswerTo.h"
#include "protocol/ids.h"

struct SentRequest {
  EProtocolId id{};
  std::vector<std::uint8_t> body{};
  RequestKind kind{};
  double time = 0;            // sending time, in game time; the same for all requests of one background refresh
  std::string screen{};       // the full screen or dialog that sent the request; empty: the scene
  bool isBackground = false;  // sent by a background refresh, so the request doesn't lock the UI or open screens
  bool isSilent = false;      // a refusal isn't shown to the player
  bool isRepeated = false;    // the server has refused this request before
  bool isOutdated = false;    // the player has sent a newer request of this type, so this request's answer is ignored
};
