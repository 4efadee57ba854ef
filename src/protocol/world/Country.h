/*
 * Defines the records and messages through which the client reads and changes the state of a
 * country. Requests (C2G) and replies (G2C) form pairs, and the id of a reply is that of its
 * request plus 1. The replies to setting a corps, buying and claiming a target carry the same
 * record or map as the matching info reply, so the new state arrives without a second request.
 */
#pragma once
// The player's country: its manifesto, policy, corps (clans that the king has appointed), shop and targets.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"
#include "protocol/world/King.h"

// The values start at 1, so a value-initialized state (0) matches none of these names.
enum class ECountryTargetState { 未开启 = 1, 未完成 = 2, 已完成 = 3, 已领取 = 4 };

struct CLS_CountryInfoBase {
  std::int32_t CountryId{};
  std::string Manifesto;
  std::int32_t OfficialId{};  // the player's official rank in the country (ConfigCountryOfficial::Id); 0: none
  CLS_CountInfo CityCount;
};

struct CLS_CountryInfoPolicy {
  std::int32_t PolicyId{};  // ConfigCountryPolicy::Id; 0: no policy
  DateTime DtPolicyStart;
  DateTime DtPolicyEnd;
};

// Combines the king's records from King.h with the country's own. The corps, shop counts and
// target list are not included and have their own requests.
struct CLS_CountryInfo {
  std::int32_t CountryId{};
  CLS_KingInfoTime InfoTime;
  CLS_KingInfoCity InfoCity;
  CLS_CountryInfoBase InfoBase;
  CLS_CountryInfoPolicy InfoPolicy;
  bool CountryTargetCanGet{};  // true if the player can claim the award for a target
};

// GuildUid tells whether the corps is taken, so check it before using the clan's name and leader.
struct CLS_CountryInfoCorpsNode {
  std::int32_t CorpsId{};
  std::int64_t GuildUid{};  // clan that forms this corps; 0: none
  std::string GuildName;
  std::string LeaderName;
  std::int32_t LeaderHeadIndex{};
};

struct CLS_CountryInfoCorps {
  OrderedMap<std::int32_t, CLS_CountryInfoCorpsNode> DictInfo;  // keyed by ConfigCountryCorps::Id
};

struct CLS_CountryInfoGuild {
  std::int64_t GuildUid{};
  std::string GuildName;
  std::string LeaderName;
  std::int32_t Level{};
  std::int32_t CountCity{};
};

struct CLS_CountryTargetInfoNode {
  std::int32_t ConfigId{};
  std::int32_t CountTotal{};
  OrderedMap<std::int32_t, std::int32_t> DictCitySeize;  // not used
  ECountryTargetState State{};
};

// The request has no fields, so its id, the template argument, is all that it states.
struct C2G_Country_Info : EmptyMessage<10300> {};

struct G2C_Country_Info {
  static constexpr EProtocolId ProtocolId{10301};
  CLS_CountryInfo CountryInfo;
};

struct C2G_Country_Manifesto {
  static constexpr EProtocolId ProtocolId{10302};
  std::string Manifesto;
};

struct G2C_Country_Manifesto {
  static constexpr EProtocolId ProtocolId{10303};
  std::string Manifesto;
};

struct C2G_Country_CityCount : EmptyMessage<10304> {};

// Splits the cities into four counts, where CLS_CountryInfoBase has a single CityCount of the same
// type.
struct G2C_Country_CityCount {
  static constexpr EProtocolId ProtocolId{10305};
  CLS_CountInfo CountRoyal;
  CLS_CountInfo CountKing;
  CLS_CountInfo CountMetro;
  CLS_CountInfo CountTown;
};

struct C2G_Country_PolicySet {
  static constexpr EProtocolId ProtocolId{10306};
  std::int32_t ConfigId{};
};

struct G2C_Country_PolicySet {
  static constexpr EProtocolId ProtocolId{10307};
  std::int32_t ConfigId{};
  // Also holds the start and end of the policy, which the request does not contain.
  CLS_CountryInfoPolicy InfoPolicy;
};

struct C2G_Country_CorpsInfo : EmptyMessage<10310> {};

struct G2C_Country_CorpsInfo {
  static constexpr EProtocolId ProtocolId{10311};
  CLS_CountryInfoCorps InfoCorps;
};

struct C2G_Country_CorpsListGuild : EmptyMessage<10313> {};

struct G2C_Country_CorpsListGuild {
  static constexpr EProtocolId ProtocolId{10314};
  OrderedMap<std::int64_t, CLS_CountryInfoGuild> DictGuild;  // keyed by clan id
};

// Pairs one corps with one clan, so filling several corps takes several requests.
struct C2G_Country_CorpsSet {
  static constexpr EProtocolId ProtocolId{10315};
  std::int32_t CorpsId{};
  std::int64_t GuildUid{};
};

struct G2C_Country_CorpsSet {
  static constexpr EProtocolId ProtocolId{10316};
  std::int32_t CorpsId{};
  std::int64_t GuildUid{};
  CLS_CountryInfoCorps InfoCorps;
};

struct C2G_Country_ShopInfo : EmptyMessage<10317> {};

struct G2C_Country_ShopInfo {
  static constexpr EProtocolId ProtocolId{10318};
  OrderedMap<std::int32_t, std::int32_t> DictBuyCount;  // number of the player's purchases today, keyed by ConfigCountryShop::Id
};

// Names a row of the shop but no quantity.
struct C2G_Country_ShopBuy {
  static constexpr EProtocolId ProtocolId{10319};
  std::int32_t ConfigId{};
};

struct G2C_Country_ShopBuy {
  static constexpr EProtocolId ProtocolId{10320};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  // Keyed as in G2C_Country_ShopInfo: an entry 3 -> 2 means that the player has bought row 3 twice
  // today.
  OrderedMap<std::int32_t, std::int32_t> DictBuyCount;
};

struct C2G_Country_TargetInfo : EmptyMessage<10322> {};

struct G2C_Country_TargetInfo {
  static constexpr EProtocolId ProtocolId{10323};
  OrderedMap<std::int32_t, CLS_CountryTargetInfoNode> DictTarget;
};

struct C2G_Country_TargetGet {
  static constexpr EProtocolId ProtocolId{10324};
  std::int32_t ConfigId{};
};

// DictTarget has the same type as in G2C_Country_TargetInfo, so one handler can process both.
struct G2C_Country_TargetGet {
  static constexpr EProtocolId ProtocolId{10325};
  std::int32_t ConfigId{};
  std::vector<CLS_AwardItem> ListAward;
  OrderedMap<std::int32_t, CLS_CountryTargetInfoNode> DictTarget;
};

// Does not say which box is meant, so the server has to find that out from the player's own state.
struct C2G_Country_MeritBoxGet : EmptyMessage<10326> {};

struct G2C_Country_MeritBoxGet {
  static constexpr EProtocolId ProtocolId{10327};
  std::vector<CLS_AwardItem> ListAward;
};
