#pragma once
// Describes the request that belongs to an answer: what happens if the server refuses the request, or if the connection breaks
// before the answer arrives. The tables of handlers contain these descriptions (net/Handlers.h).
#include <functional>

#include "protocol/ids.h"

enum class RequestKind {
  Unstated,         // treated like Acts
  Acts,             // changes something
  Marks,            // like Acts, but the back key doesn't wait for the answer: for marks (a general's lock) and testers' commands
  Gives,            // gives awards: like Acts, but sent again if the answer is lost and the server remembers its answers
  GivesUnanswered,  // like Gives, but some servers never answer, so the player isn't told if the answer is lost
  Reads,            // only reads data; background refreshes (net/ScreenRequests.h) repeat the request
  ReadsWithoutRefresh,  // can safely be repeated, but background refreshes don't repeat it
  EndsBattle,           // reports a battle: also repeated after a logout or restart; the server accepts each result once
  RecoveredBySender,    // if the answer is lost, the sending code repeats the request or reads the current state
  LogsIn,               // logs in, or creates or deletes the lord
  Pings,                // asks for the server's time
};

// Describes how the client treats the requests of one kind.
struct RequestRules {
  bool isReading = false;     // if the screen that needs the data has closed, the answer opens no other screen
  bool isRepeated = false;    // sent again if the answer is lost, and once after a refusal
  bool isRemembered = false;  // sent again if the answer is lost and the server remembers its answers
  bool isChange = false;      // if the answer is lost, the player is told so. Then, and after a refusal, open screens refresh.
  bool hasResult = false;     // a screen waits for the result, so the back key doesn't close it before the answer arrives
  bool needsLogin = true;     // sent only when the login is finished
};

constexpr RequestRules rulesOf(RequestKind kind) {
  using enum RequestKind;
  switch (kind) {
    case Unstated:
    case Acts: return {.isChange = true, .hasResult = true};
    case Gives: return {.isRemembered = true, .isChange = true, .hasResult = true};
    case GivesUnanswered: return {.isRemembered = true};
    case Marks: return {.isChange = true};
    case Reads:
    case ReadsWithoutRefresh: return {.isReading = true, .isRepeated = true};
    case EndsBattle: return {.isRepeated = true, .hasResult = true};
    case RecoveredBySender: return {};
    case LogsIn: return {.hasResult = true, .needsLogin = false};
    case Pings: return {.isReading = true, .needsLogin = false};
  }
  return {};
}

struct AnswerTo {
  EProtocolId request{};            // UNKNOWN_TYPE if the server sends the message without a request
  bool locks = true;                // locks the UI until the answer arrives
  std::function<void()> refused{};  // runs after a refusal
  std::function<void()> lost{};     // runs after reconnecting, if it's unknown whether the request was carried out
  RequestKind kind{};
};
