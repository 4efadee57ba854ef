#pragma once
// Salaries that a clan's leader pays to the members from the clan's gold.
#include "protocol/message.h"
#include "protocol/social/Guild.h"

struct CLS_GuildSalaryMbsInfo {
  CLS_PubPlayerBase PubPlayerBase;
  std::int32_t ContributionWeekLast{};
  std::int32_t ContributionWeekThis{};
};

struct CLS_GuildSalaryCityInfo {
  std::int32_t Uid{};  // city id
  std::int64_t LeaderPuid{};
  std::string LeaderName;
  std::int64_t Prosperity{};
  std::int32_t RevenueDay{};  // gold that the city yields per day; the clan receives the sum once a week
};

struct C2G_GuildSalary_ListMbs : EmptyMessage<6400> {};

struct G2C_GuildSalary_ListMbs {
  static constexpr EProtocolId ProtocolId{6401};
  DateTime DtAutoBalance;  // when the clan next gets gold from its cities
  std::vector<CLS_GuildSalaryMbsInfo> ListMember;
};

struct C2G_GuildSalary_Pay {
  static constexpr EProtocolId ProtocolId{6402};
  OrderedMap<std::int64_t, std::int32_t> DictPay;  // gold for each member, keyed by player id
};

struct G2C_GuildSalary_Pay {
  static constexpr EProtocolId ProtocolId{6403};
  OrderedMap<std::int64_t, std::int32_t> DictPay;
};

struct C2G_GuildSalary_ListCity : EmptyMessage<6405> {};

struct G2C_GuildSalary_ListCity {
  static constexpr EProtocolId ProtocolId{6406};
  std::vector<CLS_GuildSalaryCityInfo> ListCity;
};
