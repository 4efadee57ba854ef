#pragma once
// The clan goddess: chosen among the members, raised by donations, defended in one of the clan's cities.
#include "protocol/message.h"
#include "protocol/social/Guild.h"

struct CLS_GoddessArmy {
  std::int32_t index{};  // keeper, from 0
  DateTime ReviveTime;
};

struct CLS_GoddessDonate {
  std::string PlayerName;
  std::int32_t Donate{};
};

struct CLS_GoddessInfo {
  std::int64_t PlayerId{};  // 0: no goddess, -1: shown to nobody
  std::string PlayerName;
  std::int32_t Advance{};  // stage; her design row is Advance * 100 + Level
  std::int32_t Level{};
  std::int32_t Exp{};
  std::int32_t CityId{};
  bool bCaptive{};
  std::int64_t OtherId{};
  std::string OtherName;
  DateTime FreeTime;                      // when a captive goddess goes free
  std::vector<CLS_GoddessArmy> ArmyInfo;  // keepers that are out of action
};

struct C2G_Goddess_Seniority {
  static constexpr auto ProtocolId = EProtocolId::C2G_GODDESS_SENIORITY;
};

struct G2C_Goddess_Seniority {
  static constexpr auto ProtocolId = EProtocolId::G2C_GODDESS_SENIORITY;
  std::vector<CLS_GuildMbsInfo> Info;
};

struct C2G_Goddess_GetInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_GODDESS_GETINFO;
};

struct G2C_Goddess_GetInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_GODDESS_GETINFO;
  CLS_GoddessInfo Info;
  std::vector<CLS_GoddessDonate> DonateInfo;
  OrderedMap<std::int32_t, std::int32_t> DictDonate;
};

struct C2G_Goddess_Choose {
  static constexpr auto ProtocolId = EProtocolId::C2G_GODDESS_CHOOSE;
  std::int64_t PlayerId{};
};

struct G2C_Goddess_Choose {
  static constexpr auto ProtocolId = EProtocolId::G2C_GODDESS_CHOOSE;
  CLS_GoddessInfo Info;
};

struct C2G_Goddess_Donate {
  static constexpr auto ProtocolId = EProtocolId::C2G_GODDESS_DONATE;
  std::int32_t DonateId{};
};

struct G2C_Goddess_Donate {
  static constexpr auto ProtocolId = EProtocolId::G2C_GODDESS_DONATE;
  std::int32_t Advance{};
  std::int32_t Level{};
  std::int32_t Exp{};
  std::vector<CLS_GoddessDonate> DonateInfo;
  OrderedMap<std::int32_t, std::int32_t> DictDonate;
};

struct C2G_Goddess_Save {
  static constexpr auto ProtocolId = EProtocolId::C2G_GODDESS_SAVE;
  std::int32_t DonateId{};
};

struct G2C_Goddess_Save {
  static constexpr auto ProtocolId = EProtocolId::G2C_GODDESS_SAVE;
  CLS_GoddessInfo Info;
  std::vector<CLS_GoddessDonate> DonateInfo;
  OrderedMap<std::int32_t, std::int32_t> DictDonate;
};

struct C2G_Goddess_Defend {
  static constexpr auto ProtocolId = EProtocolId::C2G_GODDESS_DEFEND;
  std::int32_t CityId{};
};

struct G2C_Goddess_Defend {
  static constexpr auto ProtocolId = EProtocolId::G2C_GODDESS_DEFEND;
  std::int32_t CityId{};
};
