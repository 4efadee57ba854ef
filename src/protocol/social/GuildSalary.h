#pragma once
// Salaries that a clan's leader pays out of the clan's gold.
#include "protocol/message.h"
#include "protocol/social/Guild.h"

struct CLS_GuildSalaryMbsInfo {
  CLS_PubPlayerBase PubPlayerBase;
  std::int32_t ContributionWeekLast{};
  std::int32_t ContributionWeekThis{};
};

struct CLS_GuildSalaryCityInfo {
  std::int32_t Uid{};  // city
  std::int64_t LeaderPuid{};
  std::string LeaderName;
  std::int64_t Prosperity{};
  std::int32_t RevenueDay{};  // gold for the clan
};

struct C2G_GuildSalary_ListMbs {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILDSALARY_LISTMBS;
};

struct G2C_GuildSalary_ListMbs {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILDSALARY_LISTMBS;
  DateTime DtAutoBalance;  // when the cities' revenue is settled
  std::vector<CLS_GuildSalaryMbsInfo> ListMember;
};

struct C2G_GuildSalary_Pay {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILDSALARY_PAY;
  OrderedMap<std::int64_t, std::int32_t> DictPay;  // gold by player
};

struct G2C_GuildSalary_Pay {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILDSALARY_PAY;
  OrderedMap<std::int64_t, std::int32_t> DictPay;
};

struct C2G_GuildSalary_ListCity {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILDSALARY_LISTCITY;
};

struct G2C_GuildSalary_ListCity {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILDSALARY_LISTCITY;
  std::vector<CLS_GuildSalaryCityInfo> ListCity;
};
