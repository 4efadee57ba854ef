#pragma once
// Friends: lists, requests, gifts of stamina, blocking. Each answer has the id of its request + 1.
#include "protocol/message.h"

struct CLS_FriendInfo {
  std::int64_t Uid{};
  std::int32_t HeadIndex{};  // 0 shows the male lord, all others the female
  std::string Name;
  std::int32_t Level{};
  std::int32_t VipLevel{};
  std::string Signature;
  std::int32_t GiveState{};  // 1 a gift of theirs waits, 2 one can be given, 3 neither
  bool bOnline{};
  bool bRecom{};            // a recommended player who was already asked
  std::int64_t LastTime{};  // ticks on the server's clock
};

struct C2G_Friend_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_LIST;
};

struct G2C_Friend_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_LIST;
  std::vector<CLS_FriendInfo> ListItem;
  std::int32_t FriendInviteDaily{};
  std::int32_t FriendInviteAll{};
  std::vector<std::int32_t> FriendInviteListAward;
};

struct C2G_Friend_Apply {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_APPLY;
  std::int64_t Uid{};
};

struct G2C_Friend_Apply {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_APPLY;
  std::int64_t Uid{};
  bool bFriend{};  // false: the request waits for an answer
};
