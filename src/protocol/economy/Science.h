/*
 * Defines messages to list, start, query, cancel and speed up research. Apart from the list, a
 * request names one subject and its answer returns the whole CLS_ScienceInfo for it.
 */
#pragma once
// Research in the academy. In all requests, Id is the research subject (CLS_ScienceInfo::ScienceType).
#include "protocol/economy/BuildingRecords.h"
#include "protocol/message.h"

struct C2G_Science_List : EmptyMessage<2318> {};

struct G2C_Science_List {
  static constexpr EProtocolId ProtocolId{2319};
  OrderedMap<std::int32_t, CLS_ScienceInfo> DictScience;
};

struct C2G_Science_Learn {
  static constexpr EProtocolId ProtocolId{2320};
  std::int32_t Id{};
};

struct G2C_Science_Learn {
  static constexpr EProtocolId ProtocolId{2321};
  CLS_ScienceInfo Info;
};

struct C2G_Science_Info {
  static constexpr EProtocolId ProtocolId{2322};
  std::int32_t Id{};
};

struct G2C_Science_Info {
  static constexpr EProtocolId ProtocolId{2323};
  CLS_ScienceInfo Info;
};

struct C2G_Science_Cancel {
  static constexpr EProtocolId ProtocolId{2324};
  std::int32_t Id{};
};

struct G2C_Science_Cancel {
  static constexpr EProtocolId ProtocolId{2325};
  CLS_ScienceInfo Info;
};

// Sent when a research project is finished.
struct G2C_Science_Notify {
  // Follows the cancel answer 2325 but answers no request, so the rule "request plus 1" doesn't
  // apply here.
  static constexpr EProtocolId ProtocolId{2326};
  CLS_ScienceInfo ScienceInfo;
};

struct C2G_Science_Fast {
  // Continues after the ids in Recruit.h, which end at 2338. An id that is used twice stops the
  // program at startup.
  static constexpr EProtocolId ProtocolId{2339};
  std::int32_t Id{};
  ESpeedupType SpeedupType{};
};

struct G2C_Science_Fast {
  static constexpr EProtocolId ProtocolId{2340};
  CLS_ScienceInfo Info;
};
