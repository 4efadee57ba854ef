#pragma once
// Simulates a fault of the network or the servers, such as a message that is sent late or not at all.
#include <string_view>

#include "protocol/EProtocolResult.h"
#include "protocol/ids.h"

struct Fault {
  enum class Kind {
    Drop,     // closes the connection instead of sending the message
    Half,     // closes the connection in the middle of the message
    Silent,   // doesn't send the message
    Delay,    // delays the message and all later ones
    Trickle,  // sends the message byte by byte
    Garbage,  // replaces the message's content with random bytes
    Endless,  // replaces the message's length by a far too large number
    // Refuses a request: answers it with a result code instead of executing it. The field `message` is then the type of the
    // answer.
    Refuse,
    Evict,  // at once sends an empty message of the type `message` to all online players, and closes their connections
    Away,   // closes all connections, including new ones
    Back,   // ends all faults
  };
  Kind kind{};
  EProtocolId message{};  // the fault affects messages of this type; UNKNOWN_TYPE: of any type
  int times = 1;
  int passes = 0;                                  // number of messages that are sent correctly before the fault begins
  double seconds = 2;                              // duration of Delay
  EProtocolResult result = EProtocolResult::失败;  // result code of Refuse

  // Parses texts such as "half", "drop G2C_INFO_GETALL", "delay 1101 x3 5s" (three messages, 5 seconds each),
  // "refuse G2C_LOGIN_PLAYERLOGIN =23" (result code 23) or "refuse +1" (refuses only the second request).
  // Throws std::invalid_argument if the text isn't valid.
  static Fault parse(std::string_view text);
};
