/*
 * Defines the requests for the state, start and speeding up of recruiting, and their answers. Each
 * answer repeats the barracks id and carries a CLS_RecruitInfo.
 */
#pragma once
// Training soldiers in the barracks. In all messages, Id is the id of the barracks (ConfigBuildingPlayer::Id).
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct C2G_Recruit_Info {
  static constexpr EProtocolId ProtocolId{2328};
  std::int32_t Id{};
};

struct G2C_Recruit_Info {
  static constexpr EProtocolId ProtocolId{2329};
  std::int32_t Id{};
  CLS_RecruitInfo RecruitInfo;
};

struct C2G_Recruit_Start {
  static constexpr EProtocolId ProtocolId{2330};
  std::int32_t Id{};
  std::int32_t Count{};
};

struct G2C_Recruit_Start {
  static constexpr EProtocolId ProtocolId{2331};
  std::int32_t Id{};
  std::int32_t Count{};
  CLS_RecruitInfo RecruitInfo;
};

struct G2C_Recruit_NotifyComplete {
  // Not the answer to a request: 2331 already answers 2330. The barracks are identified by the
  // building record, as there is no Id field.
  static constexpr EProtocolId ProtocolId{2332};
  CLS_BuildingPlayerInfo Building;
};

struct C2G_Recruit_Speedup {
  static constexpr EProtocolId ProtocolId{2337};
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t Type{};
  // A different enum from ESpeedup in Speedup.h, which names the kind of work.
  ESpeedupType SpeedupType{};
};

struct G2C_Recruit_Speedup {
  static constexpr EProtocolId ProtocolId{2338};
  std::int32_t Id{};
  CLS_RecruitInfo RecruitInfo;
};
