#pragma once
// Friends: lists, requests, gifts of stamina, blocking. Each answer has the id of its request + 1.
#include "protocol/core/ItemRecords.h"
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
  bool bRecom{};  // a recommended player who was already asked
  DateTime LastTime;
};

struct C2G_Friend_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_LIST;
};

struct G2C_Friend_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_LIST;
  std::vector<CLS_FriendInfo> ListItem;
  std::int32_t FriendInviteDaily{};
  std::int32_t FriendInviteAll{};
  std::vector<std::int32_t> FriendInviteListAward;  // claimed
};

struct C2G_Friend_ListApply {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_LISTAPPLY;
};

struct G2C_Friend_ListApply {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_LISTAPPLY;
  std::vector<CLS_FriendInfo> ListItem;
};

struct C2G_Friend_ListRecommend {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_LISTRECOMMEND;
};

struct G2C_Friend_ListRecommend {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_LISTRECOMMEND;
  std::vector<CLS_FriendInfo> ListItem;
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

struct C2G_Friend_Add {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_ADD;
  bool bAgree{};  // false refuses
  bool bAll{};    // all requests; Uid is 0 then
  std::int64_t Uid{};
};

struct G2C_Friend_Add {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_ADD;
};

struct C2G_Friend_Remove {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_REMOVE;
  std::int64_t Uid{};
};

struct G2C_Friend_Remove {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_REMOVE;
};

struct C2G_Friend_Give {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_GIVE;
  bool bAll{};  // to all friends; Uid is 0 then
  std::int64_t Uid{};
};

struct G2C_Friend_Give {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_GIVE;
  std::int32_t total{};
};

struct C2G_Friend_Receive {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_RECEIVE;
  bool bAll{};  // from all friends; Uid is 0 then
  std::int64_t Uid{};
};

struct G2C_Friend_Receive {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_RECEIVE;
  std::int32_t total{};
};

struct C2G_Friend_Screen {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_SCREEN;
  std::int64_t Uid{};
  bool bScreen{};  // blocked
};

struct G2C_Friend_Screen {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_SCREEN;
  std::int64_t Uid{};
  bool bScreen{};
};

struct C2G_Friend_Open {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_OPEN;
};

struct G2C_Friend_Open {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_OPEN;
};

struct C2G_Friend_Invite {
  static constexpr auto ProtocolId = EProtocolId::C2G_FRIEND_INVITE;
};

struct G2C_Friend_Invite {
  static constexpr auto ProtocolId = EProtocolId::G2C_FRIEND_INVITE;
  std::vector<CLS_AwardItem> ListAward;
};
