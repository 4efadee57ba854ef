#pragma once
// Research. Requests name a science by its ScienceType.
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct C2G_Science_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_SCIENCE_LIST;
};

struct G2C_Science_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_SCIENCE_LIST;
  OrderedMap<std::int32_t, CLS_ScienceInfo> DictScience;
};

struct C2G_Science_Learn {
  static constexpr auto ProtocolId = EProtocolId::C2G_SCIENCE_LEARN;
  std::int32_t Id{};
};

struct G2C_Science_Learn {
  static constexpr auto ProtocolId = EProtocolId::G2C_SCIENCE_LEARN;
  CLS_ScienceInfo Info;
};

struct C2G_Science_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_SCIENCE_INFO;
  std::int32_t Id{};
};

struct G2C_Science_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_SCIENCE_INFO;
  CLS_ScienceInfo Info;
};

struct C2G_Science_Cancel {
  static constexpr auto ProtocolId = EProtocolId::C2G_SCIENCE_CANCEL;
  std::int32_t Id{};
};

struct G2C_Science_Cancel {
  static constexpr auto ProtocolId = EProtocolId::G2C_SCIENCE_CANCEL;
  CLS_ScienceInfo Info;
};

// Sent when a research ends.
struct G2C_Science_Notify {
  static constexpr auto ProtocolId = EProtocolId::G2C_SCIENCE_NOTIFY;
  CLS_ScienceInfo ScienceInfo;
};

struct C2G_Science_Fast {
  static constexpr auto ProtocolId = EProtocolId::C2G_SCIENCE_FAST;
  std::int32_t Id{};
  ESpeedupType SpeedupType{};
};

struct G2C_Science_Fast {
  static constexpr auto ProtocolId = EProtocolId::G2C_SCIENCE_FAST;
  CLS_ScienceInfo Info;
};
