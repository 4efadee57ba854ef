#pragma once
// A request that was sent to the game server, and why.
#include <cstdint>
#include <string>
#include <vector>

#include "net/AnswerTo.h"
#include "protocol/ids.h"

struct SentRequest {
  EProtocolId id{};
  std::vector<std::uint8_t> body{};
  RequestKind kind{};
  double time = 0;            // in game time. All requests of one background refresh have the same
  std::string screen{};       // the full screen or dialog that sent it; empty: the scene
  bool isBackground = false;  // sent by a background refresh: it doesn't lock the UI or open screens
  bool isSilent = false;      // a refusal isn't shown to the player
  bool isRepeated = false;    // it was refused before
  bool isOutdated = false;    // the player has sent the same kind of request since, so its answer is ignored
};
