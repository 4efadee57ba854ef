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
#include "engine/date_time.h"
#include "net/ShownAnswers.h"
#include "protocol/NetBitStream.h"
#include "protocol/ids.h"

class AwaitedRequests : public Singleton<AwaitedRequests> {
public:
  // Before it is sent: it may get a number.
  void add(NetBitStream& request, EProtocolId answer, const AnswerTo& to, bool isUnasked = false);
  void staysQuiet();                                                  // the latest: nobody waits for a no
  std::optional<ShownAnswers::Request> answered(EProtocolId answer);  // what was asked for
  void remembers(std::int64_t server) { server_ = server; }           // which one answers here, if it remembers what it has given
  bool askAgain(const ShownAnswers::Request& refused);  // what may be asked twice, once: there is nothing else to go on with
  void linkIsNew();                                     // what was asked for before won't be answered on it
  void resume();                                        // the player is back, and knows what he owns
  void lookAgain();                                     // open screens ask anew for what they show
  void lookSoon();                                      // once the servers have settled it: something has ended, or is taken
  void watchDay();                                      // once a frame, while he is in the game
  bool idle() const { return awaited_.empty(); }
  void forget() { awaited_.clear(); }  // the player has left; his last battle waits for him

private:
  friend Singleton;
  AwaitedRequests() = default;

  struct Awaited {
    ShownAnswers::Request request;
    EProtocolId answer;
    std::function<void()> leadOn;  // where it stays open whether it has happened
    bool lost = false;
    std::int64_t server = 0;  // that remembers it
  };
  std::vector<Awaited> awaited_;  // in the order in which they were sent

  std::int64_t server_ = 0;  // 0: none that remembers
  Scope looking_;
  double looked_ = -100;  // when they last looked for that
  DateTime day_{0};

  static void keep(const Awaited& result);
  void recall();
  void repeat(const ShownAnswers::Request& request);
};
