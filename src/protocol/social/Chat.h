#pragma once
// Chat lines and private conversations.
#include "protocol/message.h"

enum class EChatChannel { 世界 = 0, 势力 = 1, 私聊 = 2 };

struct CLS_ChatPlayerBase {
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};
  bool bRed{};  // has lines not seen yet
};

struct CLS_ChatMsg {
  DateTime ChatTime;
  std::int16_t Channel{};  // EChatChannel
  CLS_ChatPlayerBase SenderInfo;
  std::string Text;
};

struct CLS_ChatList {
  CLS_ChatPlayerBase Info;
  std::vector<CLS_ChatMsg> ListChatMsgs;
};

struct C2G_Chat_Send {
  static constexpr auto ProtocolId = EProtocolId::C2G_CHAT_SEND;
  std::int16_t Channel{};  // EChatChannel
  std::string Text;
  std::int64_t Uid{};  // the partner of a private line
};

struct G2C_Chat_Send {
  static constexpr auto ProtocolId = EProtocolId::G2C_CHAT_SEND;
};

struct G2C_Chat_Receive {
  static constexpr auto ProtocolId = EProtocolId::G2C_CHAT_RECEIVE;
  std::vector<CLS_ChatMsg> ListChatMsgs;
};

struct C2G_Chat_GetPrivateChat {
  static constexpr auto ProtocolId = EProtocolId::C2G_CHAT_GETPRIVATECHAT;
};

struct G2C_Chat_GetPrivateChat {
  static constexpr auto ProtocolId = EProtocolId::G2C_CHAT_GETPRIVATECHAT;
  OrderedMap<std::int64_t, CLS_ChatList> DictChatInfo;  // by the partner's player id
};

struct C2G_Chat_Remove {
  static constexpr auto ProtocolId = EProtocolId::C2G_CHAT_REMOVE;
  std::int64_t Uid{};
};

struct G2C_Chat_Remove {
  static constexpr auto ProtocolId = EProtocolId::G2C_CHAT_REMOVE;
  std::int64_t Uid{};
};
