#pragma once
// Data types shared by the chat service, its wrapper and the screens.
#include <cstdint>
#include <string>
#include <vector>

#include "protocol/social/Chat.h"

enum class EChatRoomType { WORLD = 0, GUILDE = 1, PRIAVATE = 2 };

struct PopChatData {  // the room and the partner that the chat screen shows first
  EChatRoomType eRoom = EChatRoomType::WORLD;
  CLS_ChatPlayerBase ChoosePlayer;  // the partner of a private chat, if any
};

// The sender of a message. These fields are sent with the message, as JSON with the same names.
struct ChatParam {
  std::string sendID, name;
  std::int32_t headIndex = 0;
};

struct ChatMessage {
  enum class Kind { Private = 1, Room = 2 };
  enum class Body { Text = 1, Voice = 5 };

  Kind kind = Kind::Room;
  Body body = Body::Text;
  std::string sender, receiver;  // a player's chat id, or a room's name
  std::uint64_t reqID = 0;       // id of the message
  std::int64_t time = 0;         // seconds since 1970
  bool read = false;
  std::string text, param;  // `param`: the sender's ChatParam
  int duration = 0;         // length of a voice message in seconds
};

struct ChatPlayerInfo {  // a private conversation
  std::int64_t Puid = 0;
  std::string Name;
  std::int32_t HeadIndex = 0;
  bool bRed = false;                  // true if there are unread messages
  std::vector<ChatMessage> messages;  // oldest first
};

struct ChatMessageState {  // result of sending a message
  std::uint64_t reqID = 0;
  int code = 0;  // 0: the message has arrived
};
