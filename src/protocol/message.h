#pragma once
// A network message is a plain struct: its id, then its fields in the order in which they are sent. The header isn't part of it.
//
//   struct C2G_Friend_Apply {
//     static constexpr EProtocolId ProtocolId{1506};
//     std::int64_t Uid{};
//   };
//   struct C2G_Friend_List : EmptyMessage<1500> {};  // a message without fields
//
// The build registers each struct with the codec. The id of an answer is usually the id of the request plus 1. If two messages
// have the same id, the program stops at startup.
#include <cstddef>
#include <cstdint>
#include <span>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "protocol/ids.h"

class NetBitStream;

// Value of MessageHeader::Pin in login requests.
inline constexpr std::int64_t clientPin = 7402986135220;

// If a server can repeat its recent answers, it says so in MessageHeader::Pin of its answers: the upper half is this mark, the
// lower half a number that changes when the server loses the stored answers. Other servers may write any other number.
inline constexpr std::int32_t repeatsAnswersMark = 0x52C7A3E9;
constexpr bool repeatsAnswers(std::int64_t pin) { return pin >> 32 == repeatsAnswersMark; }

template <int Id>
struct EmptyMessage {
  static constexpr auto ProtocolId = EProtocolId(Id);
};

struct MessageHeader {
  EProtocolId ProtocolId{};
  EProtocolResult Result{};
  std::int64_t Pin{};
  std::int64_t Puid{};
  std::string Shuttle;  // in an answer: text that replaces {0} in the error message

  bool Success() const { return Result == EProtocolResult{}; }
};

template <class Message>
struct Received {
  MessageHeader header;
  Message body;
};

// Encodes and decodes one type of message. The functions are defined in protocol/codec.h.
template <class Message>
struct Codec {
  static NetBitStream encode(const Message& message, MessageHeader header = {});  // returns a complete frame
  static Received<Message> decode(std::span<const std::byte> body);
  static const bool isRegistered;
};

MessageHeader decodeHeader(std::span<const std::byte> body);

// Data about one type of message, for code that only knows the message's id.
struct MessageType {
  EProtocolId id;
  std::string name;  // in capitals
  NetBitStream (*encodeEmpty)(const MessageHeader& header);
  void (*check)(std::span<const std::byte> body);  // throws WireError if the body can't be decoded
};

const std::vector<MessageType>& messageTypes();
const MessageType* messageType(EProtocolId id);
