/*
 * Defines the offers, the log entries and the messages with which client and server trade. Items,
 * equipment and generals have the same four exchanges: list a page of offers, sell, take back and
 * buy. A C2G request is answered by the G2C message of the same name, whose id is one higher, such
 * as 3201 and 3202. The own offers, the search and the log come last and cover the three kinds of
 * goods together.
 */
#pragma once
// The trading house, where players sell items, equipment and generals to each other.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class EAuctionLogItemType { Item = 0, Equip = 1, Warrior = 2 };

// The log messages carry this as a plain std::int32_t. A scoped enum doesn't convert by itself, so
// comparisons need a cast.
enum class EAuctionLogType { Sell = 0, Buy = 1 };

// Shared part of the three offer records below. They hold it as a member and don't inherit from
// it, so the price of an offer is AuctionInfoBase.Price.
struct CLS_AuctionInfoBase {
  std::int64_t Id{};
  std::int64_t Puid{};
  std::string Name;
  std::int64_t Price{};  // price of one unit
  bool Review{};         // the offer is still under review, so nobody can buy it yet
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

// The total of an entry is Price * Count: 3 units at a price of 20 make 60. Price has 64 bits, so
// the product is calculated in 64 bits too.
struct CLS_AuctionLog {
  std::int16_t AuctionLogItemType{};  // item, equipment or general (EAuctionLogItemType)
  std::int32_t ConfigId{};
  std::int32_t Count{};
  std::string PlayerName;
  std::int64_t Price{};  // price of one unit
};

// The number of pages is TotalCount divided by this, rounded up: 250 offers fill pages 1 and 2 and
// leave 50 for page 3.
inline constexpr std::int32_t offersPerPage = 100;  // maximum number of offers in a G2C_Auction_ListItem, …Equip or …Warrior

struct C2G_Auction_ListItem {
  static constexpr EProtocolId ProtocolId{3201};
  std::int32_t Order{};      // 0: cheapest first, 1: most expensive first
  std::int32_t SubType{};    // type of goods, such as weapons (EGoodsType)
  std::int32_t PageIndex{};  // starts at 1
};

// Repeats the order, type and page of the request, so the receiver can tell which list the offers
// belong to.
struct G2C_Auction_ListItem {
  static constexpr EProtocolId ProtocolId{3202};
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
  std::int32_t TotalCount{};  // number of offers on all pages
  OrderedMap<std::int64_t, CLS_AuctionInfoItem> DictItem;
};

// Takes a whole item record, whereas equipment and generals are offered by id.
struct C2G_Auction_SellItem {
  static constexpr EProtocolId ProtocolId{3203};
  CLS_ItemInfo ItemInfo;
  std::int64_t Price{};
};

// Contains two item records: the one inside AuctionInfoItem belongs to the offer, and ItemInfo is
// separate from it. Don't mix them up.
struct G2C_Auction_SellItem {
  static constexpr EProtocolId ProtocolId{3204};
  CLS_AuctionInfoItem AuctionInfoItem;
  CLS_ItemInfo ItemInfo;
};

struct C2G_Auction_ReturnItem {
  static constexpr EProtocolId ProtocolId{3205};
  std::int64_t Id{};
};

struct G2C_Auction_ReturnItem {
  static constexpr EProtocolId ProtocolId{3206};
  CLS_ItemInfo ItemInfo;
};

// Has no count, so a buyer can't ask for a part of an offer.
struct C2G_Auction_BuyItem {
  static constexpr EProtocolId ProtocolId{3207};
  std::int64_t Id{};
};

struct G2C_Auction_BuyItem {
  static constexpr EProtocolId ProtocolId{3208};
  CLS_ItemInfo ItemInfo;
};

// Same fields as C2G_Auction_ListItem. It is a type of its own because ProtocolId is a static
// member, so one type can have only one id.
struct C2G_Auction_ListEquip {
  static constexpr EProtocolId ProtocolId{3210};
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
};

struct G2C_Auction_ListEquip {
  static constexpr EProtocolId ProtocolId{3211};
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
  std::int32_t TotalCount{};
  OrderedMap<std::int64_t, CLS_AuctionInfoEquip> DictEquip;
};

struct C2G_Auction_SellEquip {
  static constexpr EProtocolId ProtocolId{3212};
  std::int64_t EquipId{};
  std::int64_t Price{};
};

struct G2C_Auction_SellEquip {
  static constexpr EProtocolId ProtocolId{3213};
  CLS_AuctionInfoEquip AuctionInfoEquip;
};

struct C2G_Auction_ReturnEquip {
  static constexpr EProtocolId ProtocolId{3214};
  std::int64_t Id{};
};

struct G2C_Auction_ReturnEquip {
  static constexpr EProtocolId ProtocolId{3215};
  CLS_EquipInfo EquipInfo;
};

struct C2G_Auction_BuyEquip {
  static constexpr EProtocolId ProtocolId{3216};
  std::int64_t Id{};
};

struct G2C_Auction_BuyEquip {
  static constexpr EProtocolId ProtocolId{3217};
  CLS_EquipInfo EquipInfo;
};

struct C2G_Auction_ListWarrior {
  static constexpr EProtocolId ProtocolId{3219};
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
};

struct G2C_Auction_ListWarrior {
  static constexpr EProtocolId ProtocolId{3220};
  std::int32_t Order{};
  std::int32_t SubType{};
  std::int32_t PageIndex{};
  std::int32_t TotalCount{};
  OrderedMap<std::int64_t, CLS_AuctionInfoWarrior> DictWarrior;
};

struct C2G_Auction_SellWarrior {
  static constexpr EProtocolId ProtocolId{3221};
  std::int64_t WarriorId{};
  std::int64_t Price{};
};

struct G2C_Auction_SellWarrior {
  static constexpr EProtocolId ProtocolId{3222};
  CLS_AuctionInfoWarrior AuctionInfoWarrior;
};

struct C2G_Auction_ReturnWarrior {
  static constexpr EProtocolId ProtocolId{3223};
  std::int64_t Id{};
};

struct G2C_Auction_ReturnWarrior {
  static constexpr EProtocolId ProtocolId{3224};
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Auction_BuyWarrior {
  static constexpr EProtocolId ProtocolId{3225};
  std::int64_t Id{};
};

struct G2C_Auction_BuyWarrior {
  static constexpr EProtocolId ProtocolId{3226};
  CLS_WarriorInfo WarriorInfo;
};

// Requests the goods that the player himself offers.
struct C2G_Auction_Onsale : EmptyMessage<3227> {};

// Has neither a page nor a total count, unlike the lists above.
struct G2C_Auction_Onsale {
  static constexpr EProtocolId ProtocolId{3228};
  OrderedMap<std::int64_t, CLS_AuctionInfoItem> DictItem;
  OrderedMap<std::int64_t, CLS_AuctionInfoEquip> DictEquip;
  OrderedMap<std::int64_t, CLS_AuctionInfoWarrior> DictWarrior;
};

// Names no kind of goods, so the reply has a map for each of the three.
struct C2G_Auction_Search {
  static constexpr EProtocolId ProtocolId{3229};
  std::string SearchKey;
};

struct G2C_Auction_Search {
  static constexpr EProtocolId ProtocolId{3230};
  OrderedMap<std::int64_t, CLS_AuctionInfoItem> DictItem;
  OrderedMap<std::int64_t, CLS_AuctionInfoEquip> DictEquip;
  OrderedMap<std::int64_t, CLS_AuctionInfoWarrior> DictWarrior;
};

// The default 0 is EAuctionLogType::Sell, so a request that doesn't set the field asks for sales.
struct C2G_Auction_GetLog {
  static constexpr EProtocolId ProtocolId{3232};
  std::int32_t AuctionLogType{};  // log of sales or log of purchases (EAuctionLogType)
};

struct G2C_Auction_GetLog {
  static constexpr EProtocolId ProtocolId{3233};
  // The entries themselves don't tell sales from purchases, so this field is needed to interpret
  // them.
  std::int32_t AuctionLogType{};
  std::vector<CLS_AuctionLog> ListAuctionLog;
};
