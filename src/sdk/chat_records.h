#pragma once
// Data types for the chat: messages, their senders, and private conversations.
#include <cstdint>
#include <string>
#include <vector>

#include "protocol/social/Chat.h"

enum class EChatRoomType { WORLD = 0, GUILDE = 1, PRIAVATE = 2 };

struct PopChatData {  // the room or private chat that the chat screen opens
  EChatRoomType eRoom = EChatRoomType::WORLD;
  CLS_ChatPlayerBase ChoosePlayer;  // the other player in a private chat; ignored for rooms
};

// Data about a message's sender. It is sent with the message, as JSON.
struct ChatParam {
  std::string sendID, name;
  std::int32_t headIndex = 0;
};

struct ChatMessage {
  enum class Kind { Private = 1, Room = 2 };
  enum class Body { Text = 1, Voice = 5 };

  Kind kind = Kind::Room;
  Body body = Body::Text;
  std::string sender, receiver;  // chat ids of players; `receiver` can also be a room's name
  std::uint64_t reqID = 0;       // id of the message
  std::int64_t time = 0;         // seconds since 1970, by the service's clock
  bool read = false;
  std::string text, param;  // `param`: the sender's ChatParam as JSON
  int duration = 0;         // length of a voice message in seconds
};

struct ChatPlayerInfo {  // a private conversation with the player `Puid`
  std::int64_t Puid = 0;
  std::string Name;
  std::int32_t HeadIndex = 0;
  bool bRed = false;                  // true if there are unread messages
  std::vector<ChatMessage> messages;  // oldest first
};

struct ChatMessageState {  // result of sending a message
  std::uint64_t reqID = 0;
  int code = 0;           // 0: success; for other values, see ChatService::Code
  std::int64_t time = 0;  // when the service received the message, in seconds since 1970; 0 if it didn't
};
