#pragma once
// Chat messages: to all players of the server, to the player's clan, or to one player.
#include "protocol/message.h"

enum class EChatChannel { 世界 = 0, 势力 = 1, 私聊 = 2 };

struct CLS_ChatPlayerBase {
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};
  bool bRed{};  // there are unread messages from this player
};

struct CLS_ChatMsg {
  DateTime ChatTime;
  std::int16_t Channel{};  // to all players, to the clan or to one player (EChatChannel)
  CLS_ChatPlayerBase SenderInfo;
  std::string Text;
};

struct CLS_ChatList {
  CLS_ChatPlayerBase Info;
  std::vector<CLS_ChatMsg> ListChatMsgs;
};

struct C2G_Chat_Send {
  static constexpr EProtocolId ProtocolId{1400};
  std::int16_t Channel{};  // to all players, to the clan or to one player (EChatChannel)
  std::string Text;
  std::int64_t Uid{};  // in private chat, the receiver's player id
};

struct G2C_Chat_Send : EmptyMessage<1401> {};

struct G2C_Chat_Receive {
  static constexpr EProtocolId ProtocolId{1402};
  std::vector<CLS_ChatMsg> ListChatMsgs;
};

struct C2G_Chat_GetPrivateChat : EmptyMessage<1403> {};

struct G2C_Chat_GetPrivateChat {
  static constexpr EProtocolId ProtocolId{1404};
  OrderedMap<std::int64_t, CLS_ChatList> DictChatInfo;  // private chats, keyed by the other player's id
};

struct C2G_Chat_Remove {
  static constexpr EProtocolId ProtocolId{1405};
  std::int64_t Uid{};
};

struct G2C_Chat_Remove {
  static constexpr EProtocolId ProtocolId{1406};
  std::int64_t Uid{};
};
