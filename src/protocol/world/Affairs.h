#pragma once
// Military affairs: tasks on which the player sends generals for some time. After their return, he can claim an award.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_Affairs {
  std::int32_t AffairsIndex{};
  std::int32_t configid{};  // id of the task's row in the table ConfigAffairs
  std::int32_t State{};     // 0: not started, 1: in progress, 2: award is claimable, 3: award was claimed
  DateTime StartTime;
  DateTime EndTime;
  std::vector<std::int32_t> ListJob;      // for each general to send: the troop type that shortens the task most
  std::vector<std::int64_t> ListWarrior;  // ids of the generals, in the order of ListJob
};

struct C2G_Affairs_List : EmptyMessage<8500> {};

struct G2C_Affairs_List {
  static constexpr EProtocolId ProtocolId{8501};
  std::vector<CLS_Affairs> ListAffairs;
};

struct C2G_Affairs_Begin {
  static constexpr EProtocolId ProtocolId{8502};
  std::int32_t AffairsIndex{};
  std::vector<std::int64_t> ListWarrior;
};

struct G2C_Affairs_Begin {
  static constexpr EProtocolId ProtocolId{8503};
  CLS_Affairs AffairsInfo;
};

struct C2G_Affairs_Award {
  static constexpr EProtocolId ProtocolId{8504};
  std::int32_t AffairsIndex{};
};

struct G2C_Affairs_Award {
  static constexpr EProtocolId ProtocolId{8505};
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_Affairs_Notify {
  static constexpr EProtocolId ProtocolId{8506};
  CLS_Affairs AffairsInfo;
};

struct C2G_Affairs_Cancel {
  static constexpr EProtocolId ProtocolId{8507};
  std::int32_t AffairsIndex{};
};

struct G2C_Affairs_Cancel {
  static constexpr EProtocolId ProtocolId{8508};
  CLS_Affairs AffairsInfo;
};
