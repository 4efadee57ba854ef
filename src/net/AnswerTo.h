#pragma once
// What the row of an answer (net/Handlers.h) says of its request: that decides what becomes of it when it is refused, or when a
// lost connection takes its answer along.
#include <functional>

#include "protocol/ids.h"

enum class RequestKind {
  Unsaid,               // as the next one; each row of the game's own says more
  Acts,                 // it may or may not have happened: never repeated, and the player is told so
  Gives,                // as above; a server that remembers what it has given tells that once more
  Reads,                // may be asked twice: open screens look again after midnight and lost answers
  ReadsWithoutRefresh,  // may be asked twice, but open screens keep what they have
  EndsBattle,           // told until it is answered, even by a later run: the server takes each result once, and refuses it later
  RecoveredBySender,    // its sender tells it again, or looks where things stand
  LogsIn,               // goes out before the player is in the game, and anew with each login
};

struct AnswerTo {
  EProtocolId request{};            // none for what nobody asks for
  bool locks = true;                // the interface, until the answer comes
  std::function<void()> refused{};  // leads on after a failure,
  std::function<void()> lost{};     // and where nobody knows whether it has happened
  RequestKind kind{};
};
