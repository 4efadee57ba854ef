#pragma once
// What the game server was asked for and hasn't answered. A lost connection takes the answers along: after the next login what
// may be asked twice is asked again. The rest may or may not have happened: the player is told so, and the screens that are open
// ask anew for what they show. The result of a battle is also kept on the device: the end of the game doesn't lose it. Which is
// which says the row of the answer (net/AnswerTo.h).
#include <cstdint>
#include <optional>
#include <vector>

#include "app/Singleton.h"
#include "net/ShownAnswers.h"
#include "protocol/NetBitStream.h"
#include "protocol/ids.h"

class AwaitedRequests : public Singleton<AwaitedRequests> {
public:
  void add(const NetBitStream& request, EProtocolId answer, const AnswerTo& to);
  std::optional<ShownAnswers::Request> answered(EProtocolId answer);  // what was asked for
  bool askAgain(const ShownAnswers::Request& refused);  // what may be asked twice, once: there is nothing else to go on with
  void linkIsNew();                                     // what was asked for before won't be answered on it
  void resume();                                        // the player is back, and knows what he owns
  void forget() { awaited_.clear(); }                   // the player has left; his last battle waits for him

private:
  friend Singleton;
  AwaitedRequests() = default;

  struct Awaited {
    ShownAnswers::Request request;
    EProtocolId answer;
    std::function<void()> leadOn;  // where it stays open whether it has happened
    bool lost = false;
  };
  std::vector<Awaited> awaited_;  // in the order in which they were sent

  static void keep(const Awaited& result);
  void recall();
  void repeat(const ShownAnswers::Request& request);
};
