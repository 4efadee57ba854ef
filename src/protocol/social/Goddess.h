#pragma once
// The clan's goddess: a member whom the clan's leader has chosen. Donations raise her level. The leader can place her in a city
// of the clan. If the clan loses this city, she is captured.
#include "protocol/message.h"
#include "protocol/social/Guild.h"

struct CLS_GoddessArmy {
  std::int32_t index{};  // the goddess's guards are numbered from 0
  DateTime ReviveTime;
};

struct CLS_GoddessDonate {
  std::string PlayerName;
  std::int32_t Donate{};
};

struct CLS_GoddessInfo {
  std::int64_t PlayerId{};  // player id of the goddess; 0: the clan has no goddess
  std::string PlayerName;
  std::int32_t Advance{};  // grade of the goddess; her row in the table ConfigGoddess has the id Advance * 100 + Level
  std::int32_t Level{};
  std::int32_t Exp{};
  std::int32_t CityId{};
  bool bCaptive{};
  std::int64_t OtherId{};
  std::string OtherName;
  DateTime FreeTime;                      // when a captive goddess is released
  std::vector<CLS_GoddessArmy> ArmyInfo;  // the goddess's defeated guards
};

struct C2G_Goddess_Seniority : EmptyMessage<6450> {};

struct G2C_Goddess_Seniority {
  static constexpr EProtocolId ProtocolId{6451};
  std::vector<CLS_GuildMbsInfo> Info;
};

struct C2G_Goddess_GetInfo : EmptyMessage<6452> {};

struct G2C_Goddess_GetInfo {
  static constexpr EProtocolId ProtocolId{6453};
  CLS_GoddessInfo Info;
  std::vector<CLS_GoddessDonate> DonateInfo;
  OrderedMap<std::int32_t, std::int32_t> DictDonate;
};

struct C2G_Goddess_Choose {
  static constexpr EProtocolId ProtocolId{6454};
  std::int64_t PlayerId{};
};

struct G2C_Goddess_Choose {
  static constexpr EProtocolId ProtocolId{6455};
  CLS_GoddessInfo Info;
};

struct C2G_Goddess_Donate {
  static constexpr EProtocolId ProtocolId{6456};
  std::int32_t DonateId{};
};

struct G2C_Goddess_Donate {
  static constexpr EProtocolId ProtocolId{6457};
  std::int32_t Advance{};
  std::int32_t Level{};
  std::int32_t Exp{};
  std::vector<CLS_GoddessDonate> DonateInfo;
  OrderedMap<std::int32_t, std::int32_t> DictDonate;
};

struct C2G_Goddess_Save {
  static constexpr EProtocolId ProtocolId{6458};
  std::int32_t DonateId{};
};

struct G2C_Goddess_Save {
  static constexpr EProtocolId ProtocolId{6459};
  CLS_GoddessInfo Info;
  std::vector<CLS_GoddessDonate> DonateInfo;
  OrderedMap<std::int32_t, std::int32_t> DictDonate;
};

struct C2G_Goddess_Defend {
  static constexpr EProtocolId ProtocolId{6460};
  std::int32_t CityId{};
};

struct G2C_Goddess_Defend {
  static constexpr EProtocolId ProtocolId{6461};
  std::int32_t CityId{};
};
