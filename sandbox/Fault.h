#pragma once
// What a bad network or a broken server does in place of sending a message as it should.
#include <string_view>

#include "protocol/EProtocolResult.h"
#include "protocol/ids.h"

struct Fault {
  enum class Kind {
    Drop,     // closes the connection instead
    Half,     // closes it in the middle of the message
    Silent,   // doesn't send it
    Delay,    // sends it, and all that follows, late
    Trickle,  // sends it byte by byte
    Garbage,  // sends as many random bytes
    Endless,  // announces more bytes than any message has
    Refuse,   // says no instead, for the reason that a result code gives, and does nothing of what was asked; without a message:
              // to whatever is asked next
    Evict,    // sends it now, to everybody in the game, and closes their connections
    Away,     // closes all connections now, and every new one at once
    Back,     // all of this is over
  };
  Kind kind{};
  EProtocolId message{};  // the one that it befalls; UNKNOWN_TYPE: whichever comes next
  int times = 1;
  int passes = 0;                                  // so many get through first
  double seconds = 2;                              // of a delay
  EProtocolResult result = EProtocolResult::失败;  // of a refusal

  // "half", "drop G2C_INFO_GETALL", "delay 1101 x3 5s", "refuse G2C_LOGIN_PLAYERLOGIN =23",
  // "refuse +1". Throws std::invalid_argument in words
  // that help.
  static Fault parse(std::string_view text);
};
