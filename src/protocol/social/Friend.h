#pragma once
// Friends: lists, requests, gifts of stamina, and blocked players.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_FriendInfo {
  std::int64_t Uid{};
  std::int32_t HeadIndex{};  // 0: male portrait, otherwise female
  std::string Name;
  std::int32_t Level{};
  std::int32_t VipLevel{};
  std::string Signature;
  std::int32_t GiveState{};  // gift of stamina; 1: can be claimed, 2: can be sent to this friend, 3: neither
  bool bOnline{};
  bool bRecom{};  // a friend request was sent to this player, but he hasn't accepted it yet
  DateTime LastTime;
};

struct C2G_Friend_List : EmptyMessage<1500> {};

struct G2C_Friend_List {
  static constexpr EProtocolId ProtocolId{1501};
  std::vector<CLS_FriendInfo> ListItem;
  std::int32_t FriendInviteDaily{};
  std::int32_t FriendInviteAll{};
  std::vector<std::int32_t> FriendInviteListAward;  // ids of claimed awards for inviting friends
};

struct C2G_Friend_ListApply : EmptyMessage<1502> {};

struct G2C_Friend_ListApply {
  static constexpr EProtocolId ProtocolId{1503};
  std::vector<CLS_FriendInfo> ListItem;
};

struct C2G_Friend_ListRecommend : EmptyMessage<1504> {};

struct G2C_Friend_ListRecommend {
  static constexpr EProtocolId ProtocolId{1505};
  std::vector<CLS_FriendInfo> ListItem;
};

struct C2G_Friend_Apply {
  static constexpr EProtocolId ProtocolId{1506};
  std::int64_t Uid{};
};

struct G2C_Friend_Apply {
  static constexpr EProtocolId ProtocolId{1507};
  std::int64_t Uid{};
  bool bFriend{};  // true: the players are friends now; false: the other player must accept first
};

struct C2G_Friend_Add {
  static constexpr EProtocolId ProtocolId{1508};
  bool bAgree{};  // true accepts the friend request, false refuses it
  bool bAll{};    // accepts or refuses all friend requests; Uid is then 0
  std::int64_t Uid{};
};

struct G2C_Friend_Add : EmptyMessage<1509> {};

struct C2G_Friend_Remove {
  static constexpr EProtocolId ProtocolId{1510};
  std::int64_t Uid{};
};

struct G2C_Friend_Remove : EmptyMessage<1511> {};

struct C2G_Friend_Give {
  static constexpr EProtocolId ProtocolId{1512};
  bool bAll{};  // sends stamina to all friends; Uid is then 0
  std::int64_t Uid{};
};

struct G2C_Friend_Give {
  static constexpr EProtocolId ProtocolId{1513};
  std::int32_t total{};
};

struct C2G_Friend_Receive {
  static constexpr EProtocolId ProtocolId{1514};
  bool bAll{};  // claims the stamina from all friends; Uid is then 0
  std::int64_t Uid{};
};

struct G2C_Friend_Receive {
  static constexpr EProtocolId ProtocolId{1515};
  std::int32_t total{};
};

struct C2G_Friend_Screen {
  static constexpr EProtocolId ProtocolId{1516};
  std::int64_t Uid{};
  bool bScreen{};  // true blocks the player, false unblocks him
};

struct G2C_Friend_Screen {
  static constexpr EProtocolId ProtocolId{1517};
  std::int64_t Uid{};
  bool bScreen{};
};

struct C2G_Friend_Open : EmptyMessage<1518> {};

struct G2C_Friend_Open : EmptyMessage<1519> {};

struct C2G_Friend_Invite : EmptyMessage<1520> {};

struct G2C_Friend_Invite {
  static constexpr EProtocolId ProtocolId{1521};
  std::vector<CLS_AwardItem> ListAward;
};
