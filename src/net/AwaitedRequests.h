#pragma once
// Keeps the requests that the game server hasn't answered. If the connection breaks, their answers are lost. What happens after
// the next login depends on the kind of the request (RequestKind in net/AnswerTo.h):
// - Read requests are sent again. If the server doesn't answer them either, they count as refused.
// - Requests that give something are sent again if the server remembers its answers. Such a server repeats the answer and gives
//   nothing twice.
// - The result of a battle is sent again. If the server doesn't answer it either, it stays stored on the device, and is sent once
//   more when the player logs in after a logout or restart. The next result that the client reports for this lord replaces it.
// - For most other changes, the player is told that the result is unknown, and open screens refresh.
#include <cstdint>
#include <map>
#include <optional>
#include <span>
#include <string_view>
#include <vector>

#include "app/Singleton.h"
#include "net/SentRequest.h"
#include "protocol/NetBitStream.h"
#include "protocol/ids.h"

class AwaitedRequests : public Singleton<AwaitedRequests> {
public:
  // Adds a request that waits for its answer. Call this before sending, because add() can change the message's header.
  void add(NetBitStream& message, SentRequest request, EProtocolId answer, const AnswerTo& to);
  void hideRefusal();  // the player will not see a refusal of the latest request
  // If a screen has closed in the frame in which it sent a request, for example to open another map, the request belongs to the
  // screen below. Call this function in each frame, before answers are handled.
  void passOn();
  // Removes and returns the request that this answer belongs to: the oldest one, or an equal one for which the player waits.
  std::optional<SentRequest> answered(EProtocolId answer);
  bool isAwaited(EProtocolId request) const;  // true if the player waits for the answer; ignores background refreshes
  bool isPlayerWaiting() const;               // true if the player waits for any answer
  // True if the client has just sent the same request in the background, or if the player waits behind a different background
  // request of this type. If that request's answer is lost, the answer to another request would otherwise reach the player.
  bool isUpdating(std::span<const std::byte> request) const;
  bool isResultAwaited(std::string_view screen) const;  // true if this screen waits for a change's result, such as a purchase
  bool isResultAwaited() const;                         // true if any screen waits for a change's result
  bool hasNewResult() const;  // true if a change's result has just arrived, so the player hasn't seen it yet
  void setRememberingServer(std::int64_t server) { server_ = server; }  // `server`: see repeatsAnswers() in protocol/message.h
  bool repeatRefused(const SentRequest& refused);  // sends a refused read request or battle result again; false if not sent
  void markLost();                                 // marks all requests as lost: the old connection can't answer them
  void resume();                                   // handles lost requests; call it when a login has loaded the player's data
  bool idle() const { return awaited_.empty(); }
  // Call it at logout. A battle result stays stored on the device.
  void forget() { awaited_.clear(), timeouts_.clear(), hasRecalled_ = false, server_ = 0; }

  void countTimeout(EProtocolId answer) { ++timeouts_[answer]; }  // call it if the player has waited too long for this answer
  // Returns true after two timeouts, until such an answer arrives or a new change of this type is sent.
  bool isGivenUp(EProtocolId answer) const;

private:
  friend Singleton;
  AwaitedRequests() = default;

  struct Awaited {
    SentRequest request;
    EProtocolId answer;
    std::function<void()> onFailure;  // runs if it's unknown whether the request was carried out
    bool lost = false, isNew = true;  // isNew: sent since the last call of passOn()
    std::int64_t server = 0;          // id of the server that can repeat the answer; 0: none
    bool isReplacement = false;       // when the player sent this, a different background request of this type was still waiting
  };
  std::vector<Awaited> awaited_;  // in sending order
  double resultAt_ = -100;        // engine().unscaledTime() when the latest result of a change arrived
  bool hasRecalled_ = false;      // true if recall() has run since the login

  std::int64_t server_ = 0;  // id of the connected server if it can repeat old answers; otherwise 0

  // Number of timeouts since the server last sent this answer, or since a new change of this type was sent.
  std::map<EProtocolId, int> timeouts_;

  static void keep(const Awaited& result);
  void recall();
};
