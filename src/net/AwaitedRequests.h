#pragma once
// What the game server was asked for and hasn't answered. A lost connection takes the answers along: after the next login what
// may be asked twice is asked again. So is what gives something, under the number that it has: servers that sign their answers
// remember them, and the player sees what he got. The rest may or may not have happened: he is told so. The screens that are open
// ask anew for what they show. The result of a battle is also kept on the device: the end of the game doesn't lose it. The row of
// the answer says which is which (net/AnswerTo.h).
#include <cstdint>
#include <optional>
#include <vector>

#include "app/Singleton.h"
#include "net/SentRequest.h"
#include "protocol/NetBitStream.h"
#include "protocol/ids.h"

class AwaitedRequests : public Singleton<AwaitedRequests> {
public:
  // Called before the message is sent, because it may get a number.
  void add(NetBitStream& message, SentRequest request, EProtocolId answer, const AnswerTo& to);
  void failsSilently();                                      // the latest request: its refusal isn't shown
  std::optional<SentRequest> answered(EProtocolId answer);   // the request, which is removed
  bool isAsked(EProtocolId request) const;                   // by the player, who waits for the answer
  void remembers(std::int64_t server) { server_ = server; }  // which one answers here, if it remembers what it has given
  bool askAgain(const SentRequest& refused);                 // what may be asked twice, once: there is nothing else to go on with
  void onNewLink();                                          // what was asked for before won't be answered on it
  void resume();                                             // the player is back, and knows what he owns
  bool idle() const { return awaited_.empty(); }
  void forget() { awaited_.clear(); }  // the player has left; his last battle waits for him

private:
  friend Singleton;
  AwaitedRequests() = default;

  struct Awaited {
    SentRequest request;
    EProtocolId answer;
    std::function<void()> leadOn;  // where it stays open whether it has happened
    bool lost = false;
    std::int64_t server = 0;  // that remembers it
  };
  std::vector<Awaited> awaited_;  // in the order in which they were sent

  std::int64_t server_ = 0;  // 0: none that remembers

  static void keep(const Awaited& result);
  void recall();
};
