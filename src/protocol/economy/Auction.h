#pragma once
// The trading house: players offer items, equipment and generals to each other.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class EAuctionLogItemType { Item = 0, Equip = 1, Warrior = 2 };

enum class EAuctionLogType { Sell = 0, Buy = 1 };

struct CLS_AuctionInfoBase {
  std::int64_t Id{};
  std::int64_t Puid{};
  std::string Name;
  std::int64_t Price{};  // of one unit
  bool Review{};         // not for sale yet
  DateTime DtExpire;
  TimeSpan TsRemainder;
};

struct CLS_AuctionInfoItem {
  CLS_AuctionInfoBase AuctionInfoBase;
  CLS_ItemInfo ItemInfo;
};

struct CLS_AuctionInfoEquip {
  CLS_AuctionInfoBase AuctionInfoBase;
  CLS_EquipInfo EquipInfo;
};

struct CLS_AuctionInfoWarrior {
  CLS_AuctionInfoBase AuctionInfoBase;
  CLS_WarriorInfo WarriorInfo;
};

struct CLS_AuctionLog {
  std::int16_t AuctionLogItemType{};  // EAuctionLogItemType
  std::int32_t ConfigId{};
  std::int32_t Count{};
  std::string PlayerName;
  std::int64_t Price{};  // of one unit
};

struct C2G_Auction_ListItem {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_LISTITEM;
  std::int32_t Order{};      // 0 the cheapest first, 1 the dearest
  std::int32_t SubType{};    // EGoodsType
  std::int32_t PageIndex{};  // from 1
};

struct G2C_Auction_ListItem {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_LISTITEM;
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
  std::int32_t TotalCount{};  // on all pages
  OrderedMap<std::int64_t, CLS_AuctionInfoItem> DictItem;
};

struct C2G_Auction_SellItem {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_SELLITEM;
  CLS_ItemInfo ItemInfo;
  std::int64_t Price{};
};

struct G2C_Auction_SellItem {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_SELLITEM;
  CLS_AuctionInfoItem AuctionInfoItem;
  CLS_ItemInfo ItemInfo;
};

struct C2G_Auction_ReturnItem {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_RETURNITEM;
  std::int64_t Id{};
};

struct G2C_Auction_ReturnItem {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_RETURNITEM;
  CLS_ItemInfo ItemInfo;
};

struct C2G_Auction_BuyItem {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_BUYITEM;
  std::int64_t Id{};
};

struct G2C_Auction_BuyItem {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_BUYITEM;
  CLS_ItemInfo ItemInfo;
};

struct C2G_Auction_ListEquip {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_LISTEQUIP;
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
};

struct G2C_Auction_ListEquip {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_LISTEQUIP;
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
  std::int32_t TotalCount{};
  OrderedMap<std::int64_t, CLS_AuctionInfoEquip> DictEquip;
};

struct C2G_Auction_SellEquip {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_SELLEQUIP;
  std::int64_t EquipId{};
  std::int64_t Price{};
};

struct G2C_Auction_SellEquip {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_SELLEQUIP;
  CLS_AuctionInfoEquip AuctionInfoEquip;
};

struct C2G_Auction_ReturnEquip {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_RETURNEQUIP;
  std::int64_t Id{};
};

struct G2C_Auction_ReturnEquip {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_RETURNEQUIP;
  CLS_EquipInfo EquipInfo;
};

struct C2G_Auction_BuyEquip {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_BUYEQUIP;
  std::int64_t Id{};
};

struct G2C_Auction_BuyEquip {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_BUYEQUIP;
  CLS_EquipInfo EquipInfo;
};

struct C2G_Auction_ListWarrior {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_LISTWARRIOR;
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
};

struct G2C_Auction_ListWarrior {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_LISTWARRIOR;
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
  std::int32_t TotalCount{};
  OrderedMap<std::int64_t, CLS_AuctionInfoWarrior> DictWarrior;
};

struct C2G_Auction_SellWarrior {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_SELLWARRIOR;
  std::int64_t WarriorId{};
  std::int64_t Price{};
};

struct G2C_Auction_SellWarrior {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_SELLWARRIOR;
  CLS_AuctionInfoWarrior AuctionInfoWarrior;
};

struct C2G_Auction_ReturnWarrior {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_RETURNWARRIOR;
  std::int64_t Id{};
};

struct G2C_Auction_ReturnWarrior {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_RETURNWARRIOR;
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Auction_BuyWarrior {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_BUYWARRIOR;
  std::int64_t Id{};
};

struct G2C_Auction_BuyWarrior {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_BUYWARRIOR;
  CLS_WarriorInfo WarriorInfo;
};

// The player's own offers.
struct C2G_Auction_Onsale {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_ONSALE;
};

struct G2C_Auction_Onsale {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_ONSALE;
  OrderedMap<std::int64_t, CLS_AuctionInfoItem> DictItem;
  OrderedMap<std::int64_t, CLS_AuctionInfoEquip> DictEquip;
  OrderedMap<std::int64_t, CLS_AuctionInfoWarrior> DictWarrior;
};

struct C2G_Auction_Search {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_SEARCH;
  std::string SearchKey;
};

struct G2C_Auction_Search {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_SEARCH;
  OrderedMap<std::int64_t, CLS_AuctionInfoItem> DictItem;
  OrderedMap<std::int64_t, CLS_AuctionInfoEquip> DictEquip;
  OrderedMap<std::int64_t, CLS_AuctionInfoWarrior> DictWarrior;
};

struct C2G_Auction_GetLog {
  static constexpr auto ProtocolId = EProtocolId::C2G_AUCTION_GETLOG;
  std::int32_t AuctionLogType{};  // EAuctionLogType
};

struct G2C_Auction_GetLog {
  static constexpr auto ProtocolId = EProtocolId::G2C_AUCTION_GETLOG;
  std::int32_t AuctionLogType{};
  std::vector<CLS_AuctionLog> ListAuctionLog;
};
