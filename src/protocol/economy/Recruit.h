#pragma once
// Training soldiers. Requests name a barracks by its place in the city.
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct C2G_Recruit_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_RECRUIT_INFO;
  std::int32_t Id{};
};

struct G2C_Recruit_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_RECRUIT_INFO;
  std::int32_t Id{};
  CLS_RecruitInfo RecruitInfo;
};

struct C2G_Recruit_Start {
  static constexpr auto ProtocolId = EProtocolId::C2G_RECRUIT_START;
  std::int32_t Id{};
  std::int32_t Count{};
};

struct G2C_Recruit_Start {
  static constexpr auto ProtocolId = EProtocolId::G2C_RECRUIT_START;
  std::int32_t Id{};
  std::int32_t Count{};
  CLS_RecruitInfo RecruitInfo;
};

struct G2C_Recruit_NotifyComplete {
  static constexpr auto ProtocolId = EProtocolId::G2C_RECRUIT_NOTIFYCOMPLETE;
  CLS_BuildingPlayerInfo Building;
};

struct C2G_Recruit_Speedup {
  static constexpr auto ProtocolId = EProtocolId::C2G_RECRUIT_SPEEDUP;
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t Type{};
  ESpeedupType SpeedupType{};
};

struct G2C_Recruit_Speedup {
  static constexpr auto ProtocolId = EProtocolId::G2C_RECRUIT_SPEEDUP;
  std::int32_t Id{};
  CLS_RecruitInfo RecruitInfo;
};
