#pragma once
// A message is a plain struct: its id, then its fields in the order of the wire. The header travels beside it.
//
//   struct C2G_Friend_Apply {
//     static constexpr EProtocolId ProtocolId{1506};
//     std::int64_t Uid{};
//   };
//   struct C2G_Friend_List : Bare<1500> {};  // without fields
//
// The build makes it known to the codec. An answer has the id behind its request's, and a module's ids stand together; the
// program ends at its start where two messages share one.
#include <cstddef>
#include <cstdint>
#include <span>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "protocol/ids.h"

class NetBitStream;

inline constexpr std::int64_t clientPin =
    7402986135220;  // in the header of every login request: the servers let no other client in

template <int Id>
struct Bare {
  static constexpr auto ProtocolId = EProtocolId(Id);
};

struct MessageHeader {
  EProtocolId ProtocolId{};
  EProtocolResult Result{};
  std::int64_t Pin{};
  std::int64_t Puid{};
  std::string Shuttle;  // a free text that the server sends back with the answer

  bool Success() const { return Result == EProtocolResult{}; }
};

template <class Message>
struct Received {
  MessageHeader header;
  Message body;
};

// Defined in protocol/codec.h, which only the modules' source files include.
template <class Message>
struct Codec {
  static NetBitStream encode(const Message& message, MessageHeader header = {});  // a whole frame, ready to be sent
  static Received<Message> decode(std::span<const std::byte> body);
  static const bool known;
};

MessageHeader decodeHeader(std::span<const std::byte> body);

// What can be done with a message whose class isn't known where it is handled.
struct MessageType {
  EProtocolId id;
  std::string name;  // in capitals
  NetBitStream (*encodeEmpty)(const MessageHeader& header);
  void (*check)(std::span<const std::byte> body);  // parses and drops it; throws WireError
};

const std::vector<MessageType>& messageTypes();
const MessageType* messageType(EProtocolId id);
