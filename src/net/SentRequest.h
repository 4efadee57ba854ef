#pragma once
// A request to the game server, and data that the client needs when the answer arrives.
#include <cstdint>
#include <string>
#include <vector>

#include "app/GameSceneManager.h"
#include "net/AnswerTo.h"
#include "protocol/ids.h"

struct SentRequest {
  EProtocolId id{};
  std::vector<std::uint8_t> body{};
  RequestKind kind{};
  double time = 0;       // engine().time() when first sent; all requests of one background refresh have the same time
  std::string screen{};  // name of the screen that uses the answer; empty if the scene uses it
  GameSceneManager::SceneType scene{};  // the scene in which the request was sent
  bool isBackground = false;            // the request doesn't lock the UI, and its answer opens no screens
  bool isSilent = false;                // a refusal isn't shown to the player
  bool isRepeated = false;              // the server has refused this request before
};
