#pragma once
// Describes the request that belongs to an answer: what happens if the server refuses the request, or if the connection breaks
// before the answer arrives. The tables of handlers contain these descriptions (net/Handlers.h).
#include <functional>

#include "protocol/ids.h"

enum class RequestKind {
  Unstated,             // treated like Acts
  Acts,                 // changes something: never repeated, and the player is told if the answer is lost
  Gives,                // gives awards: like Acts, but sent again if the answer is lost and the server remembers its answers
  Reads,                // only reads data: sent again if the answer is lost, and by background refreshes (net/ScreenRequests.h)
  ReadsWithoutRefresh,  // can safely be repeated, but background refreshes don't repeat it
  EndsBattle,           // reports a battle: repeated until answered, even after a restart; the server accepts each result once
  RecoveredBySender,    // if the answer is lost, the sending code repeats the request or reads the current state
  LogsIn,               // can be sent before the login is finished
};

constexpr bool isReading(RequestKind kind) { return kind == RequestKind::Reads || kind == RequestKind::ReadsWithoutRefresh; }

struct AnswerTo {
  EProtocolId request{};            // UNKNOWN_TYPE if the server sends the message without a request
  bool locks = true;                // locks the UI until the answer arrives
  std::function<void()> refused{};  // runs after a refusal
  std::function<void()> lost{};     // runs after reconnecting, if it's unknown whether the request was carried out
  RequestKind kind{};
};
